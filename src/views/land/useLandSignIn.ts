import { useEffect, useEffectEvent } from 'react';
import type { SignInReply } from '@/api/contract/landRecords';
import { landApi } from '@/api/landApi';
import { isLandReplyRejected } from '@/api/landReplies';
import { realmCreateWithMode, useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions, RELOGIN_ACTION } from '@/store/slices/orbisfeld';

/**
 * Signs the user in to the land service when the map opens. The service says what the user can spend,
 * and whether they have a land type to choose.
 */
export function useLandSignIn(): void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const { ORBISFELD_COUPON: coupons } = useSchemaNames();
  const hasOldFailure = useAppSelector(
    ({ orbisfeld }) =>
      orbisfeld.ACTION === RELOGIN_ACTION || orbisfeld.NOTIFICATION === t('check_network'),
  );

  const tell = (notice: string) => dispatch(landMapActions.setNotification(notice));

  const takeOver = async ({ data, purchaseRecord }: SignInReply) => {
    if (!data) return;
    dispatch(landMapActions.setUser(data));
    // They may still be open from the last visit, also if the type was recorded and the answer lost.
    dispatch(landMapActions.removePopup({ names: ['selectTypePopup', 'selectTypeConfirmPopup'] }));
    if (data.selectTypeEnabled && !data.selectTypeDone) {
      dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
    }
    // A new phone doesn't have the coupons, nor does one whose user has won another.
    if (purchaseRecord) await realmCreateWithMode(coupons, purchaseRecord, 'update', 'coupons');
  };
  const signIn = useEffectEvent(async () => {
    // The user left before the map could tell of an earlier failure. By now it may be over.
    if (hasOldFailure) dispatch(landMapActions.setNotification({ NOTIFICATION: '', ACTION: '' }));
    try {
      const { userId = '', token = '' } = account;
      const reply = await landApi.signInLand({ mainnetId: userId, token });
      if (reply.success) await takeOver(reply);
      else if (isLandReplyRejected(reply)) {
        dispatch(landMapActions.setAction(RELOGIN_ACTION));
        tell(t('The_login_session_has_expired'));
      } else tell(t('Undefined_Errors'));
    } catch (error) {
      logFailure('signing in to the land service', error);
      tell(t('check_network'));
    }
  });
  useEffect(() => {
    signIn();
  }, []);
}
