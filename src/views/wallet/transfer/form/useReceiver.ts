import { useState } from 'react';
import { transferApi } from '@/api/transferApi';
import { useTask } from '@/components/useTask';
import { colors } from '@/config/theme';
import { showRequestError } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { useAppDispatch } from '@/store';
import type { Wallet } from '@/views/wallet/transfer/useWallet';

const RECEIVER_ID = /^[A-Za-z0-9]{5,20}$/;
export const SHORTEST_ID = 5;

export interface Receiver {
  id: string;
  isChecked: boolean;
  isChecking: boolean;
  change: (id: string) => void;
  check: () => void;
}

/** The receiver's ID. It counts as checked only while the field holds the very ID that was found. */
export function useReceiver({ kind, session }: Wallet): Receiver {
  const dispatch = useAppDispatch();
  const [id, setId] = useState('');
  const [found, setFound] = useState('');
  const { busy: isChecking, start } = useTask();

  const check = async () => {
    if (!RECEIVER_ID.test(id)) {
      showMessage(dispatch, 'Please_Enter_ID_Corectly', colors.danger);
      return;
    }
    if (id === session.userId) return;
    try {
      const { success, message } = await transferApi[kind.name].findReceiver(id);
      if (success) setFound(id);
      if (success) showMessage(dispatch, 'ID_Available', colors.action);
      else showMessage(dispatch, message || 'idNotFound', colors.danger);
    } catch (error) {
      showRequestError(dispatch, error);
    }
  };

  return {
    id,
    isChecked: id !== '' && id === found,
    isChecking,
    change: setId,
    check: () => start(check),
  };
}
