import { useEffect, useState } from 'react';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { DONE_MARK } from '@/config/textConstants';
import { hidePopup, showMessage, showPopup } from '@/helpers/feedback';
import { logFailure } from '@/helpers/logFailure';
import { setItem } from '@/helpers/storageService';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { type BackupMode, backupKeyFile, isBackupDue } from './backupKeyFile';

const noteBackup = () =>
  setItem(STORAGE_KEYS.KEY_BACKUP_DONE, DONE_MARK, 'key file backup').catch((error) =>
    logFailure('note the backup', error),
  );

/** Whether to offer the backup now, and what its two buttons do. */
export function useKeyFileBackup() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.account);
  const [isOffered, setIsOffered] = useState(false);
  const { start } = useTask();

  useEffect(() => {
    isBackupDue()
      .then(setIsOffered)
      .catch((error) => logFailure('look for a backup', error));
  }, []);

  /** Only the user knows whether they have closed the share sheet without sending the file. */
  const askIfShared = () => {
    const close = () => hidePopup(dispatch);
    const confirm = () => {
      close();
      noteBackup();
    };
    showPopup(dispatch, {
      title: t('Keystore_backup'),
      message: `${t('registerComplete.title')}?`,
      buttons: {
        isCamelcase: true,
        cancel: { text: t('No'), onPress: close },
        confirm: { text: t('Yes'), onPress: confirm },
      },
    });
  };

  const backUp = async (mode: BackupMode) => {
    try {
      if (await backupKeyFile(mode, user)) askIfShared();
    } catch (error) {
      logFailure('back up the key file', error);
      if (mode === 'share') showMessage(dispatch, generalErrorText(t));
    }
    setIsOffered(false);
  };

  return {
    isOffered,
    share: () => start(() => backUp('share')),
    later: () => start(() => backUp('save')),
  };
}
