import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { logFailure } from '@/helpers/logFailure';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { closeTransfer, type OpenTransfer, readOpenTransfer, wasMade } from './sendTransfer';

const PAUSE_MS = 5000;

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
  const wasMissing = useRef(false);

  const settle = async (transfer: OpenTransfer) => {
    const isMade = await wasMade(wallet, transfer);
    // The request may still be on its way, so only a second look tells that it was not made.
    if (!isMade && !wasMissing.current) {
      wasMissing.current = true;
      return;
    }
    await closeTransfer(wallet);
    setOpen(null);
    onSettled(isMade);
  };

  const watch = async (transfer: OpenTransfer) => {
    wasMissing.current = false;
    setOpen(transfer);
    await settle(transfer).catch((error) => logFailure('looking for a transfer', error));
  };

  const resume = useEffectEvent(async () => {
    const left = await readOpenTransfer(wallet);
    if (!left) return;
    onFound(left);
    await watch(left);
  });
  useEffect(() => {
    resume().catch((error) => logFailure('reading a transfer', error));
  }, []);

  const look = (report: (error: unknown) => void) => {
    if (open) start(() => settle(open).catch(report));
  };
  useInterval(
    () => look((error) => logFailure('looking for a transfer', error)),
    open && isFocused ? PAUSE_MS : null,
  );

  return { isOpen: open !== null, isLooking, watch, look: () => look(onFailure) };
}
