import { useEffect, useEffectEvent } from 'react';
import { isSessionOver } from '@/api/failures';
import { listenToOrders, useOpenOrder } from '@/api/orders';
import { notMadeText } from '@/api/orderText';
import type { OpenOrder, OrderKind, Orders, Outcome } from '@/api/orderTypes';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { useIsVisible } from './useIsVisible';

interface OrderPage<Kind extends OrderKind> {
  /** If the order `isUnanswered`, its answer comes late and has old balances. So the page asks for them anew. */
  onMade: (order: OpenOrder<Kind>, answer: Orders[Kind]['answer'] | undefined) => void;
  /** The order isn't made. The page tells of the error, if it gets one. Otherwise the user is told without it. */
  onRefused: (order: OpenOrder<Kind>, error?: unknown) => void;
  /** Nobody can tell for now what has become of the order. */
  onUnanswered?: (order: OpenOrder<Kind>) => void;
  /** Shows an order again that the user has left open. */
  restore?: (details: Orders[Kind]['details']) => void;
}

/** For a page that places orders of one kind. It hears of each, also of one that it was closed over. */
export function useOrder<Kind extends OrderKind>(kind: Kind, page: OrderPage<Kind>) {
  const dispatch = useAppDispatch();
  const open = useOpenOrder(kind);
  const isVisible = useIsVisible();

  const hear = useEffectEvent((order: OpenOrder<Kind>, outcome: Outcome<Kind>): boolean => {
    const { isMade, answer, error } = outcome;
    // The end of the session is told in the same way on every page.
    if (isMade === undefined && isSessionOver(error)) return false;
    if (isMade) page.onMade(order, answer);
    else if (isMade === false) page.onRefused(order, isVisible ? error : undefined);
    else page.onUnanswered?.(order);
    if (isVisible && isMade === false && !error) showMessage(dispatch, notMadeText());
    return isVisible;
  });
  useEffect(() => listenToOrders(kind, (...news) => hear(...news)), [kind]);

  const isUnanswered = open?.isUnanswered === true;
  const restore = useEffectEvent(() => open && page.restore?.(open.details));
  useEffect(() => {
    if (isUnanswered) restore();
  }, [isUnanswered]);

  return { isUnderWay: open !== undefined && !isUnanswered, isUnanswered };
}
