import { useEffect, useEffectEvent, useState } from 'react';
import { isSessionOver } from '@/api/failures';
import { startOrders } from '@/api/orders';
import { outcomeText } from '@/api/orderText';
import type { OpenOrder, Outcome } from '@/api/orderTypes';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { hidePopup, showPopup } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useIsSignedIn, useSession } from '@/store/useSession';

/** While a user is signed in, asks for the orders that are open, and tells what has become of them on any page. */
export function useOrderNews(): void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const { userId, token } = useSession();
  const popup = useAppSelector((state) => state.popup);
  /** After a start several outcomes may come at once. They stay until the user has confirmed them. */
  const [news, setNews] = useState('');

  const tell = useEffectEvent((order: OpenOrder, outcome: Outcome) => {
    if (isSessionOver(outcome.error)) showRequestError(dispatch, outcome.error);
    if (outcome.isMade === undefined) return;
    const text = outcomeText(order, outcome);
    setNews((former) => (former ? `${former}\n\n${text}` : text));
    // The player's balances may have changed more than once since.
    if (outcome.isMade) dispatch(gameActions.getUser({ userId, token, getItemData: 1 }));
  });
  useEffect(() => {
    if (!isSignedIn) return;
    const stop = startOrders({ userId, token }, (...order) => tell(...order));
    return () => {
      stop();
      setNews('');
    };
  }, [isSignedIn, userId, token]);

  // There is one popup in the app: news wait until the user has read another, and come again if one took their place.
  const isFree = !popup.visible || (popup.message !== '' && news.startsWith(popup.message));
  const show = useEffectEvent(() => {
    const onPress = () => {
      setNews('');
      hidePopup(dispatch);
    };
    showPopup(dispatch, {
      title: t('Notice'),
      message: news,
      buttons: { confirm: { text: t('Ok'), onPress } },
    });
  });
  useEffect(() => {
    if (news && isFree) show();
  }, [news, isFree]);
}
