/*
 * Leads from the wish for the full history to its download. `open` shows the question if the
 * download is offered; agreeing closes it and hands the request to `run`. Nothing here catches a
 * failed download, so that is up to the caller's `run`.
 */
import { useState } from 'react';
import { transferApi } from '@/api/transferApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { colors } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { showMessage } from '@/helpers/feedback';
import { replaceWholeHistory } from '@/helpers/historySync';
import { getLocalBoolean } from '@/helpers/storageService';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import type { Wallet } from '@/views/wallet/transfer/useWallet';

const NOT_OFFERED = 'The full history is not available at the moment.';

/** Downloads the whole history, which costs a fee. `run` gets the request when the user agrees. */
export function useFullHistory(
  { kind, session, schemas }: Wallet,
  run: (task: () => Promise<void>) => void,
) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isConfirmVisible, setIsConfirmVisible] = useState(false);

  // A coin without the guard is offered at once. For a guarded one, the flag stored on the phone
  // decides.
  const open = async () => {
    const isOffered =
      !kind.isHistoryGuarded || (await getLocalBoolean(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY));
    if (isOffered) setIsConfirmVisible(true);
    else showMessage(dispatch, NOT_OFFERED, colors.danger);
  };

  // The stored history is replaced only once the rows have come, so a failed request leaves it as
  // it was.
  const download = async (password: string) => {
    const rows = await transferApi[kind.name].fullHistory(session, password);
    await replaceWholeHistory(kind.index, schemas, rows);
  };

  const question = {
    isVisible: isConfirmVisible,
    title: t('history'),
    message: t('contentLoadTs').replace(KOVA_SIGN, kind.sign),
    asksPassword: kind.isHistoryGuarded,
    cancel: { text: t('No'), onPress: () => setIsConfirmVisible(false) },
    confirm: {
      text: t('Yes'),
      // The question closes first; the password goes straight into the request and is not kept in
      // state here.
      onPress: (password: string) => {
        setIsConfirmVisible(false);
        run(() => download(password));
      },
    },
  };
  return { open, question };
}
