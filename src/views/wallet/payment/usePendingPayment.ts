import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { logFailure } from '@/helpers/logFailure';
import { serviceNow } from '@/helpers/time/serviceClock';
import {
  clearPendingPayment,
  isPaymentMade,
  type PaymentAdapter,
  type PendingPayment,
  readPendingPayment,
} from './payOnce';

const POLL_MS = 5000;
/** Within this time, a request whose connection broke may still reach the service. */
const DELIVERY_MS = 4000;
/** No phone tries to deliver a request for longer than this. */
const MAX_DELIVERY_MS = 120_000;

/**
 * Until when a request may still arrive that had not at the first check. While there is no connection, the
 * phone's network retries with exponential backoff, even after the app has given up: once the connection
 * is back, the next retry may take as long as the connection was away.
 */
const lastArrival = (sentAt: number, firstCheck: number): number =>
  Math.max(firstCheck + DELIVERY_MS, Math.min(2 * firstCheck - sentAt, sentAt + MAX_DELIVERY_MS));

const logFailedCheck = (error: unknown) => logFailure('checking a pending payment', error);

interface Listener<Order> {
  /** A payment is still pending from before: the user had closed the app or left the page. */
  onFound: (pending: PendingPayment<Order>) => void;
  onSettled: (isMade: boolean, payment: PendingPayment<Order>) => void;
  /** Only for a check that the user has started. */
  onFailure: (error: unknown) => void;
}

/** Polls the history, while the page is open, until it is known whether a pending payment was made. */
export function usePendingPayment<Order>(
  adapter: PaymentAdapter<Order>,
  { onFound, onSettled, onFailure }: Listener<Order>,
) {
  const [pending, setPending] = useState<PendingPayment<Order> | null>(null);
  const isFocused = useIsFocused();
  const { busy: isChecking, start } = useTask();
  /** When the first check began that did not find the payment. */
  const missingSince = useRef<number>(null);
  /** The last payment of this form, unless it was made. If it is sent again, it has to be the same order. */
  const lastTry = useRef<PendingPayment<Order>>(null);

  const settle = async (payment: PendingPayment<Order>) => {
    const began = serviceNow();
    const isMade = await isPaymentMade(adapter, payment);
    missingSince.current ??= began;
    if (!isMade && began < lastArrival(payment.sentAt, missingSince.current)) return;
    await clearPendingPayment(adapter);
    if (isMade) lastTry.current = null;
    setPending(null);
    onSettled(isMade, payment);
  };

  /** Only one check runs at a time. A late one could otherwise settle the payment a second time. */
  const watch = (payment: PendingPayment<Order>) => {
    missingSince.current = null;
    lastTry.current = payment;
    setPending(payment);
    start(() => settle(payment).catch(logFailedCheck));
  };

  const resume = useEffectEvent(async () => {
    const left = await readPendingPayment(adapter);
    if (!left) return;
    onFound(left);
    watch(left);
  });
  useEffect(() => {
    resume().catch((error) => logFailure('reading a payment', error));
  }, []);

  /** Sends the payment, and tells whether it is made. If no answer comes, `onSettled` will tell. */
  const pay = async (
    send: (lastTry: PendingPayment<Order> | null) => Promise<PendingPayment<Order> | null>,
  ): Promise<boolean> => {
    const unanswered = await send(lastTry.current);
    lastTry.current = null;
    if (unanswered) watch(unanswered);
    return !unanswered;
  };

  const check = (report: (error: unknown) => void) => {
    if (pending) start(() => settle(pending).catch(report));
  };
  useInterval(() => check(logFailedCheck), pending && isFocused ? POLL_MS : null);

  return { isPending: pending !== null, isChecking, pay, check: () => check(onFailure) };
}
