import { useEffect, useEffectEvent } from 'react';
import { isSessionOver } from '@/api/failures';
import { useTimeout } from '@/components/useTimeout';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch, useAppSelector } from '@/store';
import { showRequestError } from '@/store/showError';
import { kycActions } from '@/store/slices/kyc';
import { refreshProfile } from '@/store/user/profile';
import { useSession } from '@/store/useSession';
import { startingStep } from './startingStep';
import type { KycFlow } from './useKycFlow';

/** How long the picture stays after the answer, so that the user can see what is happening. */
const DECISION_MS = 3500;

/** Asks the service how far the user is, and opens the page that fits. */
export function useStatusCheck(isChecking: boolean, { next, leave }: KycFlow): void {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const { getActionKyc: record, actionKycErr } = useAppSelector(({ kyc }) => kyc);

  const ask = useEffectEvent(async () => {
    const otpKey = await makeOtpKey(userId);
    if (otpKey) dispatch(kycActions.getActionKyc({ userId, token, otpKey }));
    else leave('otp-warning');
  });
  useEffect(() => {
    if (isChecking) ask();
  }, [isChecking]);

  /**
   * For a user who can't begin. The answer to their photos may have been lost: the home page then still offers
   * the verification, though the service has the photos.
   */
  const refreshUser = () =>
    refreshProfile(dispatch, { userId, token }, undefined).catch((error) =>
      logFailure('refreshing a user who has applied already', error),
    );

  const goOn = () => {
    if (!record) return;
    const start = startingStep(record);
    if (typeof start === 'number') next(start);
    // The session has ended. A popup says so, and its button opens the sign-in page.
    else if (isSessionOver(actionKycErr)) showRequestError(dispatch, actionKycErr);
    else {
      leave(start);
      if (record.success && !record.allowed) refreshUser();
    }
  };
  useTimeout(goOn, isChecking && record ? DECISION_MS : null);
}
