import { useEffect, useEffectEvent, useState } from 'react';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { DONE_MARK } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import { setItem } from '@/helpers/storage/storageService';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { areKeysLocked } from '@/rules/lockedKeys';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { type BackupMode, backupKeyFile, isBackupDue } from './backupKeyFile';

const storeBackupDone = () =>
  setItem(STORAGE_KEYS.KEY_BACKUP_DONE, DONE_MARK, 'key file backup').catch((error) =>
    logFailure('note the backup', error),
  );

/** What to ask the user now, and what their answers do. */
export function useKeyFileBackup() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.account);
  const [question, setQuestion] = useState<'backup' | 'shared'>();
  const { start } = useTask();

  const look = useEffectEvent(async () => {
    // Nobody needs a copy of keys that sign nobody in.
    if (!areKeysLocked(user) && (await isBackupDue())) setQuestion('backup');
  });
  useEffect(() => {
    look().catch((error) => logFailure('look for a backup', error));
  }, []);

  const backUp = async (mode: BackupMode) => {
    try {
      const wasSheetOpen = await backupKeyFile(mode, user);
      setQuestion(wasSheetOpen ? 'shared' : undefined);
    } catch (error) {
      logFailure('back up the key file', error);
      if (mode === 'share') showMessage(dispatch, generalErrorText(t));
      setQuestion(undefined);
    }
  };

  return {
    question,
    share: () => start(() => backUp('share')),
    later: () => start(() => backUp('save')),
    /** Only the user knows whether they have closed the share sheet without sending the file. */
    answer(isShared: boolean) {
      setQuestion(undefined);
      if (isShared) storeBackupDone();
    },
  };
}
