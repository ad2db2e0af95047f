import { api } from '@/api';
import type { UserRecord } from '@/api/contract/records';
import { accepted } from '@/api/http';
import { kycApi } from '@/api/kycApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { DONE_MARK } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import { getItem, removeItem, setItem } from '@/helpers/storage/storageService';
import { i18n } from '@/locales/i18n';
import diamond from '@/static/kycAction/imgDiamond.png';
import type { AppDispatch } from '@/store';
import { hidePopup, showPopup } from '@/store/feedback';
import { storeAccountInfo } from '@/store/user/profile';

const { OPEN_WITHDRAWAL } = STORAGE_KEYS;

function congratulate(dispatch: AppDispatch): void {
  showPopup(dispatch, {
    waits: true,
    title: i18n.t('congratulation'),
    icon: diamond,
    message: i18n.t('verification.verified'),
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
    waits: true,
    title: t('Notice'),
    message: t('verification.refused'),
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

/** A phone without room for the mark still lets the user take the photos back. */
const marked = (change: Promise<void>) =>
  change.catch((error) => logFailure('marking a withdrawal', error));

/** Takes the photos back. If the answer is lost, they aren't told as refused, also after a restart. */
export async function withdrawPhotos(userId: string, token: string): Promise<void> {
  await marked(setItem(OPEN_WITHDRAWAL, DONE_MARK));
  await kycApi.postKycDirectWithdraw(userId, token);
  await marked(removeItem(OPEN_WITHDRAWAL));
}

/** Fetches the result of the identity verification. If there is one, it shows it and gives true. */
export async function showVerificationResult(
  dispatch: AppDispatch,
  { userId, token, isWaiting, openVerification }: Applicant,
): Promise<boolean> {
  const { data } = accepted(await api.fetchAccountInfo(userId, token));
  const isWithdrawn = (await getItem(OPEN_WITHDRAWAL)) !== null;
  const isDecided = data.profile.isKycDirect !== 1 && isWaiting();
  if (isDecided) await storeAccountInfo(dispatch, userId, data, undefined);
  // Not before, since another request for the result may be on its way.
  if (isWithdrawn) await marked(removeItem(OPEN_WITHDRAWAL));
  if (!isDecided) return false;
  if (data.standing.verified) congratulate(dispatch);
  else if (!isWithdrawn) offerNewPhotos(dispatch, openVerification);
  return true;
}
