import { type RefObject, useEffect, useRef } from 'react';
import { NO_CAMERA } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import type { CameraHandle } from '@/platform/camera';
import { compressPhoto } from '@/platform/photoEditing';
import type { TakenPhoto } from '@/platform/pictureFiles';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { kycActions } from '@/store/slices/kyc';
import { SHOTS, type ShotName } from '../flow/kycSteps';
import type { KycFlow } from '../flow/useKycFlow';
import { neededQuality } from './photoSize';

const SAVERS = {
  imgAction: kycActions.saveImageAction,
  imgSelfie: kycActions.saveImageSelfie,
  imgFront: kycActions.saveImageFront,
  imgBack: kycActions.saveImageBack,
};

async function takePhoto(camera: CameraHandle | null, shot: ShotName): Promise<TakenPhoto> {
  if (!camera) throw new Error(NO_CAMERA);
  const photo = await camera.takePhoto();
  // The small print on a card has to stay readable.
  const isCard = shot === 'cardFront' || shot === 'cardBack';
  const quality = isCard ? undefined : neededQuality(photo.base64);
  return quality ? compressPhoto(photo, quality) : photo;
}

/** Gives the function that takes the photo, keeps it and goes on. */
export function useCapture(
  camera: RefObject<CameraHandle | null>,
  shot: ShotName,
  { next, run }: KycFlow,
): () => void {
  const dispatch = useAppDispatch();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return () =>
    run(async () => {
      try {
        const photo = await takePhoto(camera.current, shot);
        // The user may have left the page meanwhile. Then the photo isn't used.
        if (!isOpen.current) return;
        dispatch(SAVERS[SHOTS[shot].photo](photo));
        next();
      } catch (error) {
        logFailure('taking a photo', error);
        showMessage(dispatch, 'error_take_picture');
      }
    });
}
