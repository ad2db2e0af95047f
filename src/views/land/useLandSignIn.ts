import { useEffect, useEffectEvent, useState } from 'react';
import type { SignInReply } from '@/api/contract/landRecords';
import { landApi } from '@/api/landApi';
import { isLandReplyRejected } from '@/api/landReplies';
import { useInterval } from '@/components/useInterval';
import { NO_REASON, RELOGIN_ACTION } from '@/config/textConstants';
import { useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { storeLandUser } from './storeLandUser';

const RETRY_MS = 15_000;

/**
 * Signs the user in to the land service when the map opens. The service says what the user can spend,
 * and whether they have a land type to choose. Without an answer the balance would stay at 0, so the
 * map retries.
 */
export function useLandSignIn(): void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const schemas = useSchemaNames();
  const hasOldFailure = useAppSelector(
    ({ orbisfeld }) =>
      orbisfeld.ACTION === RELOGIN_ACTION || orbisfeld.NOTIFICATION === t('check_network'),
  );
  const [hasNoAnswer, setHasNoAnswer] = useState(false);

  const tell = (notice: string) => dispatch(landMapActions.setNotification(notice));

  const storeReply = async (reply: SignInReply) => {
    const { data } = reply;
    if (!data) return;
    // They may still be open from the last visit, although the user's choice has been recorded since.
    dispatch(landMapActions.removePopup({ names: ['selectTypePopup', 'selectTypeConfirmPopup'] }));
    if (data.selectTypeEnabled && !data.selectTypeDone) {
      dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
    }
    await storeLandUser(reply, schemas, dispatch);
  };
  const signIn = async () => {
    try {
      const { userId = '', token = '' } = account;
      const reply = await landApi.signInLand({ mainnetId: userId, token });
      setHasNoAnswer(false);
      if (reply.success) await storeReply(reply);
      else if (isLandReplyRejected(reply)) {
        dispatch(landMapActions.setAction(RELOGIN_ACTION));
        tell(t('The_login_session_has_expired'));
      } else tell(t(NO_REASON));
    } catch (error) {
      logFailure('signing in to the land service', error);
      if (!hasNoAnswer) tell(t('check_network'));
      setHasNoAnswer(true);
    }
  };
  useInterval(signIn, hasNoAnswer ? RETRY_MS : null);

  const begin = useEffectEvent(() => {
    // The user left before the map could tell of an earlier failure. By now it may be over.
    if (hasOldFailure) dispatch(landMapActions.setNotification({ NOTIFICATION: '', ACTION: '' }));
    signIn();
  });
  useEffect(() => begin(), []);
}
