import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelOrder } from '@/api/cancelOrder';
import { isSessionOver } from '@/api/failures';
import type { Keyed } from '@/api/idempotencyKey';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { logFailure } from '@/helpers/logFailure';
import { clearPendingPayment, type PaymentAdapter, readPendingPayment } from './payOnce';

const POLL_MS = 5000;

interface Listener<Order> {
  /** A payment is still pending from before: the user had closed the app or left the page. */
  onFound: (pending: Keyed<Order>) => void;
  /** If the payment isn't made by now, it never will be. */
  onSettled: (isMade: boolean, payment: Keyed<Order>) => void;
  /** For a check that the user has started, and once the session has ended: then no other check can tell. */
  onFailure: (error: unknown) => void;
}

/** Asks the services, while the page is open, until they have told whether a pending payment was made. */
export function usePendingPayment<Order>(
  adapter: PaymentAdapter<Order>,
  { onFound, onSettled, onFailure }: Listener<Order>,
) {
  const [pending, setPending] = useState<Keyed<Order> | null>(null);
  const isFocused = useIsFocused();
  const { busy: isChecking, start } = useTask();
  const [hasEnded, setHasEnded] = useState(false);
  const isLeft = useRef(false);

  const settle = async (payment: Keyed<Order>) => {
    const { isMade } = await cancelOrder(adapter.session, payment.idempotencyKey);
    // The payment stays pending, so that the user is told when the page opens again.
    if (isLeft.current) return;
    await clearPendingPayment(adapter, payment);
    setPending(null);
    onSettled(isMade, payment);
  };

  const resume = useEffectEvent(async () => {
    const left = await readPendingPayment(adapter);
    if (!left) return;
    onFound(left);
    setPending(left);
  });
  useEffect(() => {
    resume().catch((error) => logFailure('reading a payment', error));
    return () => {
      isLeft.current = true;
    };
  }, []);

  /** Takes what `payOnce` gives, and tells whether the payment is made. If no answer came, `onSettled` will tell. */
  const pay = async (sent: Promise<Keyed<Order> | null>): Promise<boolean> => {
    const unanswered = await sent;
    if (unanswered) setPending(unanswered);
    return !unanswered;
  };

  /** Only one check runs at a time. A late one could otherwise settle the payment a second time. */
  const check = (report: (error: unknown) => void) => {
    if (pending) start(() => settle(pending).catch(report));
  };
  const checkByItself = () =>
    check((error) => {
      logFailure('checking a pending payment', error);
      if (!isSessionOver(error)) return;
      setHasEnded(true);
      onFailure(error);
    });
  const checkAtOnce = useEffectEvent(checkByItself);
  // Not before the form has taken over what `onFound` gave it: `onSettled` belongs to what the form holds.
  useEffect(() => {
    if (pending) checkAtOnce();
  }, [pending]);
  useInterval(checkByItself, pending && isFocused && !hasEnded ? POLL_MS : null);

  return { isPending: pending !== null, isChecking, pay, check: () => check(onFailure) };
}
