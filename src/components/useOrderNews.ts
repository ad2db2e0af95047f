import { useEffect, useEffectEvent, useState } from 'react';
import { isSessionOver } from '@/api/failures';
import { startOrders } from '@/api/orders';
import { isOfGame, outcomeText } from '@/api/orderText';
import type { OpenOrder, Outcome } from '@/api/orderTypes';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { hidePopup, showMessage, showPopup } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useIsSignedIn, useSession } from '@/store/useSession';

/** While a user is signed in, asks for the orders that are open, and tells what has become of them on any page. */
export function useOrderNews(): void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const { userId, token } = useSession();
  /** After a start several outcomes may come at once. Each stays until the user has confirmed it. */
  const [news, setNews] = useState<readonly string[]>([]);

  const tell = useEffectEvent((order: OpenOrder, outcome: Outcome) => {
    if (isSessionOver(outcome.error)) showRequestError(dispatch, outcome.error);
    if (outcome.isMade === undefined) return;
    const text = outcomeText(order, outcome);
    if (!outcome.isMade && isOfGame(order)) return showMessage(dispatch, text);
    setNews((former) => [...former, text]);
    if (!outcome.isMade) return;
    // The balances may have changed more than once since.
    dispatch(gameActions.getUser({ userId, token, getItemData: 1 }));
    dispatch(gameActions.getL2Infor({ userId, token }));
    dispatch(walletActions.refreshHistory());
  });
  useEffect(() => {
    if (!isSignedIn) return;
    const stop = startOrders({ userId, token }, (...order) => tell(...order));
    return () => {
      stop();
      setNews([]);
    };
  }, [isSignedIn, userId, token]);

  // There is one popup in the app: news wait until the user has read another, and come again if one took their place.
  const isFree = useAppSelector((state) => !state.popup.visible);
  const show = useEffectEvent(() => {
    const onPress = () => {
      // Others may have come while the user was reading these.
      setNews((now) => now.slice(news.length));
      hidePopup(dispatch);
    };
    showPopup(dispatch, {
      title: t('Notice'),
      message: news.join('\n\n'),
      buttons: { confirm: { text: t('Ok'), onPress } },
    });
  });
  useEffect(() => {
    if (news.length > 0 && isFree) show();
  }, [news, isFree]);
}
