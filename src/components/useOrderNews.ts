import { useEffect, useEffectEvent, useState } from 'react';
import { isSessionOver } from '@/api/failures';
import { startOrders } from '@/api/orders';
import { isOfGame, outcomeText } from '@/api/orderText';
import type { OpenOrder, Outcome } from '@/api/orderTypes';
import { DOUBLE_PRESS_MS } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { hidePopup, showMessage, showPopup } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useIsSignedIn, useSession } from '@/store/useSession';

interface News {
  text: string;
  /** When it came, by a clock that nobody can set. */
  at: number;
}

/** While a user is signed in, asks for the orders that are open, and tells what has become of them on any page. */
export function useOrderNews(): void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const { userId, token } = useSession();
  const popup = useAppSelector((state) => state.popup);
  /** After a start several outcomes may come at once. They stay until the user has confirmed them. */
  const [news, setNews] = useState<readonly News[]>([]);

  const tell = useEffectEvent((order: OpenOrder, outcome: Outcome) => {
    if (isSessionOver(outcome.error)) showRequestError(dispatch, outcome.error);
    if (outcome.isMade === undefined) return;
    const text = outcomeText(order, outcome);
    if (!outcome.isMade && isOfGame(order)) return showMessage(dispatch, text);
    setNews((former) => [...former, { text, at: performance.now() }]);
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
  const message = news.map(({ text }) => text).join('\n\n');
  const isFree = !popup.visible || (popup.message !== '' && message.startsWith(popup.message));
  const show = useEffectEvent(() => {
    const onPress = () => {
      // The press wasn't meant for what has just come to the others in the window.
      const momentAgo = performance.now() - DOUBLE_PRESS_MS;
      setNews((now) => now.filter(({ at }, place) => place > 0 && at > momentAgo));
      hidePopup(dispatch);
    };
    showPopup(dispatch, {
      title: t('Notice'),
      message,
      buttons: { confirm: { text: t('Ok'), onPress } },
    });
  });
  useEffect(() => {
    if (news.length > 0 && isFree) show();
  }, [news, isFree]);
}
