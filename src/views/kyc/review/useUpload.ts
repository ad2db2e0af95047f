import { isSessionOver } from '@/api/failures';
import { accepted } from '@/api/http';
import { kycApi } from '@/api/kycApi';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import { useTranslation } from '@/locales/useTranslation';
import { isPhotoStored } from '@/platform/pictureFiles';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { updateUser } from '@/store/user/storedUser';
import { useSession } from '@/store/useSession';
import { KYC_STEPS, SHOTS } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';
import { uploadFailure } from './uploadFailure';

/**
 * Gives the function that sends all photos. If that fails, they stay on the page, and the same press
 * sends them again. If the phone has deleted one of them, the user takes them anew.
 */
export function useUpload(sides: 1 | 2, { next, run }: KycFlow): () => void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const { imgAction, imgSelfie, imgFront, imgBack } = useAppSelector(({ kyc }) => kyc);

  const sendKycUpload = async () => {
    if (!imgAction || !imgSelfie || !imgFront) return;
    const otpKey = await makeOtpKey(userId);
    if (!otpKey) return showMessage(dispatch, 'otp-warning');
    const back = sides === 2 ? imgBack : undefined;
    const photos = { action: imgAction, selfie: imgSelfie, front: imgFront, back };
    if (!Object.values(photos).every((photo) => !photo || isPhotoStored(photo))) {
      next(SHOTS.action.first);
      showMessage(dispatch, 'Err_upload_image');
      return;
    }
    try {
      accepted(await kycApi.requestKycUpload({ userId, token, otpKey, photos }));
    } catch (error) {
      if (isSessionOver(error)) showRequestError(dispatch, error);
      else showMessage(dispatch, uploadFailure(t, error));
      return;
    }
    // From now on the home page shows that the user waits.
    await updateUser(dispatch, userId, { isKycDirect: 1 });
    next(KYC_STEPS.submitted);
  };
  return () => run(sendKycUpload);
}
