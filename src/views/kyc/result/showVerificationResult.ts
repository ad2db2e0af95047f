import { api } from '@/api';
import type { UserRecord } from '@/api/contract/records';
import { accepted } from '@/api/http';
import { kycApi } from '@/api/kycApi';
import { featureTexts } from '@/locales/featureTexts';
import { i18n } from '@/locales/i18n';
import diamond from '@/static/kycAction/imgDiamond.png';
import type { AppDispatch } from '@/store';
import { hidePopup, showPopup } from '@/store/feedback';
import { storeAccountInfo } from '@/store/user/profile';
import { RESULT_TEXTS } from './resultTexts';

function congratulate(dispatch: AppDispatch): void {
  showPopup(dispatch, {
    title: i18n.t('congratulation'),
    icon: diamond,
    message: featureTexts(RESULT_TEXTS).verified,
    buttons: { confirm: { text: i18n.t('Ok'), onPress: () => hidePopup(dispatch) } },
  });
}

function offerNewPhotos(dispatch: AppDispatch, openVerification: () => void): void {
  const { t } = i18n;
  const begin = () => {
    hidePopup(dispatch);
    openVerification();
  };
  showPopup(dispatch, {
    title: t('Notice'),
    message: featureTexts(RESULT_TEXTS).refused,
    buttons: {
      cancel: { text: t('Later'), onPress: () => hidePopup(dispatch) },
      confirm: { text: t('Re_Register_KYC'), onPress: begin },
    },
  });
}

interface Applicant extends Pick<UserRecord, 'userId' | 'token'> {
  /** False once the user waits no longer, for example because they have taken the photos back. */
  isWaiting: () => boolean;
  openVerification: () => void;
}

/** Who has asked to take the photos back, and has had no answer yet. */
let withdrawnBy: string | undefined;

/** Takes the photos back. If the answer is lost, the closed application isn't told as a refusal. */
export async function withdrawPhotos(userId: string, token: string): Promise<void> {
  withdrawnBy = userId;
  await kycApi.postKycDirectWithdraw(userId, token);
  withdrawnBy = undefined;
}

/** Fetches the result of the identity verification. If there is one, it shows it and gives true. */
export async function showVerificationResult(
  dispatch: AppDispatch,
  { userId, token, isWaiting, openVerification }: Applicant,
): Promise<boolean> {
  const { data } = accepted(await api.fetchAccountInfo(userId, token));
  const isWithdrawn = withdrawnBy === userId;
  withdrawnBy = undefined;
  if (data.profile.isKycDirect === 1 || !isWaiting()) return false;
  await storeAccountInfo(dispatch, userId, data, undefined);
  if (data.standing.verified) congratulate(dispatch);
  else if (!isWithdrawn) offerNewPhotos(dispatch, openVerification);
  return true;
}
