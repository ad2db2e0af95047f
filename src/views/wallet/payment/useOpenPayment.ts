import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { logFailure } from '@/helpers/logFailure';
import {
  closePayment,
  type OpenPayment,
  type PaymentBook,
  readOpenPayment,
  wasMade,
} from './payOnce';

const PAUSE_MS = 5000;
/** A request whose connection broke may still reach the service within this time. */
const ON_ITS_WAY_MS = 4000;
/** No phone tries to deliver a request for longer than this. */
const LONGEST_MS = 120_000;

/**
 * Until when a request may still arrive that had not at the first look. While there is no connection, the
 * phone repeats it at ever longer intervals, also after the app has given up: the next time may come as
 * long after the connection is back as it was away.
 */
const lastArrival = (sentAt: number, firstLook: number): number =>
  Math.max(firstLook + ON_ITS_WAY_MS, Math.min(2 * firstLook - sentAt, sentAt + LONGEST_MS));

const logLook = (error: unknown) => logFailure('looking for a payment', error);

interface Listener<Order> {
  /** A payment is left from before: the app was closed, or the page left, before it was settled. */
  onFound: (open: OpenPayment<Order>) => void;
  onSettled: (isMade: boolean, payment: OpenPayment<Order>) => void;
  /** Only for a look that the user has asked for. */
  onFailure: (error: unknown) => void;
}

/**
 * Finds out whether a payment was made whose answer never came. It looks in the history every few
 * seconds while the page is open.
 */
export function useOpenPayment<Order>(
  book: PaymentBook<Order>,
  { onFound, onSettled, onFailure }: Listener<Order>,
) {
  const [open, setOpen] = useState<OpenPayment<Order> | null>(null);
  const isFocused = useIsFocused();
  const { busy: isLooking, start } = useTask();
  /** When the first look began that did not find the payment. */
  const missingSince = useRef<number>(null);

  const settle = async (payment: OpenPayment<Order>) => {
    const began = Date.now();
    const isMade = await wasMade(book, payment);
    missingSince.current ??= began;
    if (!isMade && began < lastArrival(payment.sentAt, missingSince.current)) return;
    await closePayment(book);
    setOpen(null);
    onSettled(isMade, payment);
  };

  /** Only one look runs at a time. A late one could otherwise settle the payment a second time. */
  const watch = (payment: OpenPayment<Order>) => {
    missingSince.current = null;
    setOpen(payment);
    start(() => settle(payment).catch(logLook));
  };

  const resume = useEffectEvent(async () => {
    const left = await readOpenPayment(book);
    if (!left) return;
    onFound(left);
    watch(left);
  });
  useEffect(() => {
    resume().catch((error) => logFailure('reading a payment', error));
  }, []);

  const look = (report: (error: unknown) => void) => {
    if (open) start(() => settle(open).catch(report));
  };
  useInterval(() => look(logLook), open && isFocused ? PAUSE_MS : null);

  return { isOpen: open !== null, isLooking, watch, look: () => look(onFailure) };
}
