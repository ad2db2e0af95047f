import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { isSessionOver } from '@/api/failures';
import { startOrders } from '@/api/orders';
import { outcomeText } from '@/api/orderText';
import type { OpenOrder, Outcome } from '@/api/orderTypes';
import { useTranslation } from '@/locales/useTranslation';
import { type RootState, useAppDispatch } from '@/store';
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
  const store = useStore<RootState>();
  const told = useRef('');

  const tell = useEffectEvent((order: OpenOrder, outcome: Outcome) => {
    if (isSessionOver(outcome.error)) showRequestError(dispatch, outcome.error);
    if (outcome.isMade === undefined) return;
    // After a start several may come at once, and all have to be read.
    const { visible, message } = store.getState().popup;
    const unread = visible && message === told.current ? [message] : [];
    told.current = [...unread, outcomeText(order, outcome)].join('\n\n');
    const ok = { text: t('Ok'), onPress: () => hidePopup(dispatch) };
    showPopup(dispatch, { title: t('Notice'), message: told.current, buttons: { confirm: ok } });
    // The player's balances may have changed more than once since.
    if (outcome.isMade) dispatch(gameActions.getUser({ userId, token, getItemData: 1 }));
  });
  useEffect(
    () => (isSignedIn ? startOrders({ userId, token }, (...news) => tell(...news)) : undefined),
    [isSignedIn, userId, token],
  );
}
