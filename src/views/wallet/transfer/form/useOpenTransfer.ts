import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { logFailure } from '@/helpers/logFailure';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { closeTransfer, type OpenTransfer, readOpenTransfer, wasMade } from './sendTransfer';

const PAUSE_MS = 5000;
/** A request whose connection broke may still reach the service within this time. */
const ON_ITS_WAY_MS = 4000;

const logLook = (error: unknown) => logFailure('looking for a transfer', error);

interface Listener {
  /** A transfer is left from before: the app was closed, or the page left, before it was settled. */
  onFound: (open: OpenTransfer) => void;
  onSettled: (isMade: boolean) => void;
  /** Only for a look that the user has asked for. */
  onFailure: (error: unknown) => void;
}

/**
 * Finds out whether a transfer was made whose answer never came. It looks in the history every few
 * seconds while the page is open.
 */
export function useOpenTransfer(wallet: Wallet, { onFound, onSettled, onFailure }: Listener) {
  const [open, setOpen] = useState<OpenTransfer | null>(null);
  const isFocused = useIsFocused();
  const { busy: isLooking, start } = useTask();
  /** When the first look began that did not find the transfer. */
  const missingSince = useRef<number>(null);

  const settle = async (transfer: OpenTransfer) => {
    const began = Date.now();
    const isMade = await wasMade(wallet, transfer);
    missingSince.current ??= began;
    if (!isMade && began - missingSince.current < ON_ITS_WAY_MS) return;
    await closeTransfer(wallet);
    setOpen(null);
    onSettled(isMade);
  };

  /** Only one look runs at a time. A late one could otherwise settle the transfer a second time. */
  const watch = (transfer: OpenTransfer) => {
    missingSince.current = null;
    setOpen(transfer);
    start(() => settle(transfer).catch(logLook));
  };

  const resume = useEffectEvent(async () => {
    const left = await readOpenTransfer(wallet);
    if (!left) return;
    onFound(left);
    watch(left);
  });
  useEffect(() => {
    resume().catch((error) => logFailure('reading a transfer', error));
  }, []);

  const look = (report: (error: unknown) => void) => {
    if (open) start(() => settle(open).catch(report));
  };
  useInterval(() => look(logLook), open && isFocused ? PAUSE_MS : null);

  return { isOpen: open !== null, isLooking, watch, look: () => look(onFailure) };
}
