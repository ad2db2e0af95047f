import { useEffect, useEffectEvent } from 'react';
import { isSessionOver } from '@/api/failures';
import { listenToOrders, useOpenOrder } from '@/api/orders';
import type { OpenOrder, OrderKind, Orders, Outcome } from '@/api/orderTypes';
import { i18n } from '@/locales/i18n';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { useIsVisible } from './useIsVisible';

interface OrderPage<Kind extends OrderKind> {
  /** A late answer has old balances, so the page asks for them anew. */
  onMade: (
    details: Orders[Kind]['details'],
    answer: Orders[Kind]['answer'] | undefined,
    isLate: boolean,
  ) => void;
  /** The order isn't made. The page tells of the error, if it gets one. Otherwise the user is told without it. */
  onRefused: (error?: unknown) => void;
  /** Nobody can tell for now what has become of the order. */
  onUnanswered?: () => void;
  /** Shows an order again that the user has left open. */
  restore?: (details: Orders[Kind]['details']) => void;
}

/** For a page that places orders of one kind. It hears of each, also of one that it was closed over. */
export function useOrder<Kind extends OrderKind>(kind: Kind, page: OrderPage<Kind>) {
  const dispatch = useAppDispatch();
  const order = useOpenOrder(kind);
  const isVisible = useIsVisible();

  const hear = useEffectEvent(
    ({ details, isUnanswered: isLate }: OpenOrder<Kind>, outcome: Outcome<Kind>): boolean => {
      const { isMade, answer, error } = outcome;
      if (isMade) page.onMade(details, answer, isLate);
      else if (isMade === false) page.onRefused(isVisible ? error : undefined);
      else page.onUnanswered?.();
      // The end of the session is told in the same way on every page.
      if (!isVisible || isSessionOver(error)) return false;
      if (isMade === false && !error) showMessage(dispatch, i18n.t('orders.notMade'));
      return true;
    },
  );
  useEffect(() => listenToOrders(kind, (...news) => hear(...news)), [kind]);

  const isUnanswered = order?.isUnanswered === true;
  const restore = useEffectEvent(() => order && page.restore?.(order.details));
  useEffect(() => {
    if (isUnanswered) restore();
  }, [isUnanswered]);

  return { isUnderWay: order !== undefined && !isUnanswered, isUnanswered };
}
