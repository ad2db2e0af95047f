import { useEffect, useEffectEvent } from 'react';
import { landApi } from '@/api/landApi';
import { isLandReplyRejected } from '@/api/landReplies';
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

  const signIn = useEffectEvent(async () => {
    const { userId = '', token = '' } = account;
    const reply = await landApi.signInLand({ mainnetId: userId, token });
    if (reply.success && reply.data) {
      dispatch(landMapActions.setUser(reply.data));
      const { selectTypeEnabled, selectTypeDone } = reply.data;
      if (selectTypeEnabled && !selectTypeDone) {
        // The confirmation may still be open from the last visit.
        dispatch(landMapActions.removePopup({ names: ['selectTypeConfirmPopup'] }));
        dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
      }
    } else if (isLandReplyRejected(reply)) {
      dispatch(landMapActions.setAction(RELOGIN_ACTION));
      dispatch(landMapActions.setNotification(t('The_login_session_has_expired')));
    } else {
      dispatch(landMapActions.setNotification(t('Undefined_Errors')));
    }
  });
  useEffect(() => {
    signIn().catch((error) => {
      logFailure('signing in to the land service', error);
      tellOfFailure();
    });
  }, []);

  const tellOfFailure = useEffectEvent(() => {
    dispatch(landMapActions.setNotification(t('check_network')));
  });
}
