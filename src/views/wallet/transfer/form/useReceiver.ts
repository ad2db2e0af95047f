import { useEffect, useRef, useState } from 'react';
import { failureText } from '@/api/failures';
import { transferApi } from '@/api/transferApi';
import { colors } from '@/config/theme';
import { isSameUserId, isValidUserIdFormat } from '@/rules/userIdRules';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import type { Wallet } from '@/views/wallet/transfer/useWallet';
import { unverifiedReceiverText } from './unverifiedReceiver';

export const SHORTEST_ID = 5;

/** What the field holds, and how far its check is. Each change of the text makes a new entry. */
interface Entry {
  id: string;
  isChecking?: boolean;
  isChecked?: boolean;
}

const EMPTY: Entry = { id: '' };

/** The receiver's ID, and whether it exists. An answer about an ID that has been changed since is dropped. */
export function useReceiver({ kind, session }: Wallet) {
  const dispatch = useAppDispatch();
  const [entry, setEntry] = useState(EMPTY);
  const latest = useRef(EMPTY);
  const update = (next: Entry) => {
    latest.current = next;
    setEntry(next);
  };
  // Drops an answer that comes after the page has closed.
  useEffect(() => {
    return () => {
      latest.current = EMPTY;
    };
  }, []);

  const check = async () => {
    const { id, isChecking } = latest.current;
    if (isChecking) return;
    const fault = isValidUserIdFormat(id);
    if (fault) return showMessage(dispatch, fault);
    if (isSameUserId(id, session.userId)) return;
    const asked = { id, isChecking: true };
    const settle = (isChecked: boolean, message: string) => {
      if (latest.current !== asked) return;
      update({ id, isChecked });
      showMessage(dispatch, message, isChecked ? colors.action : undefined);
    };
    update(asked);
    try {
      const { success, message } = await transferApi[kind.name].findReceiver(id);
      if (success) settle(true, 'ID_Available');
      else settle(false, message || 'idNotFound');
    } catch (error) {
      // The request has no session, so a failure never means that the user has to sign in again.
      settle(false, unverifiedReceiverText(error) ?? failureText(error));
    }
  };

  return {
    ...entry,
    change: (id: string) => update({ id }),
    /** Shows a receiver whose ID was checked before. */
    restore: (id: string) => update({ id, isChecked: true }),
    check: () => void check(),
  };
}

export type Receiver = ReturnType<typeof useReceiver>;
