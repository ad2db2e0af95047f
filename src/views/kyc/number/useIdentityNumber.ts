import { kycApi } from '@/api/kycApi';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import { typedDigits } from '@/helpers/typedAmount';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { KYC_STEPS } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';

const IDENTITY_NUMBER = /^\w{2,20}$/;

/** The number as the service wants it, or null. */
const phoneNumber = (typed: string): number | null => Number(typedDigits(typed)) || null;

/** Gives the functions that send the identity number, or the choice of a passport instead. */
export function useIdentityNumber({ next, run }: KycFlow) {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();

  const send = async (typed?: { specialKey: string; phone: string }) => {
    const otpKey = await makeOtpKey(userId);
    if (!otpKey) return showMessage(dispatch, 'otp-warning');
    if (typed && !IDENTITY_NUMBER.test(typed.specialKey)) {
      return showMessage(dispatch, 'This is no valid identity number.');
    }
    const proven = { userId, token, otpKey };
    try {
      await kycApi.sendIdentityNumber(
        typed
          ? { ...proven, ...typed, phone: phoneNumber(typed.phone), isPassport: false }
          : { ...proven, isPassport: true },
      );
    } catch (error) {
      return showRequestError(dispatch, error);
    }
    next(KYC_STEPS.statusCheck);
  };
  return {
    sendNumber: (specialKey: string, phone: string) => run(() => send({ specialKey, phone })),
    choosePassport: () => run(() => send()),
  };
}
