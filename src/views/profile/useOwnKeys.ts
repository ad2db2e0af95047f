import { type NavigationProp, useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { useTask } from '@/components/useTask';
import { KEY_PAGE_REISSUE_TYPE, type Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { colors } from '@/config/theme';
import { storeKeys } from '@/helpers/keys/privateKey';
import { logFailure } from '@/helpers/logFailure';
import { readFileText } from '@/helpers/storage/fileSystem';
import { getItem } from '@/helpers/storage/storageService';
import { useTranslation } from '@/locales/useTranslation';
import { copyText } from '@/platform/clipboard';
import { pickDocument } from '@/platform/documentPicker';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { finishReissue } from '@/views/account/keys/reissueKeys';
import { isKeyFileName, openKeyFile } from './openKeyFile';

const { USER_PRIVATE_KEY } = STORAGE_KEYS;

/** Phones don't know the type of key files, so all files have to be offered. */
const ANY_FILE = ['*/*'];

/** Copies the user's keys, and brings a lost private key back from the key file. */
export function useOwnKeys(navigation: Pick<NavigationProp<Routes>, 'navigate'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ account }) => account);
  /** Unset until the phone has been asked. The key itself is read only when it is copied. */
  const [hasPrivateKey, setHasPrivateKey] = useState<boolean>();
  const { start } = useTask();

  const look = async () => setHasPrivateKey((await getItem(USER_PRIVATE_KEY)) !== null);

  const load = async () => {
    try {
      await look();
      const data = await finishReissue(dispatch, user);
      await look();
      // Whoever isn't told would get new keys once more, and pay again.
      const title = t('Certificate_update');
      if (data) navigation.navigate('KeyDisplay', { title, type: KEY_PAGE_REISSUE_TYPE, data });
    } catch (error) {
      logFailure('looking for the keys', error);
    }
  };
  const loadNow = useEffectEvent(load);
  useFocusEffect(
    useCallback(() => {
      loadNow();
    }, []),
  );

  const copy = async (read: () => Promise<string>) => {
    try {
      await copyText(await read());
      showMessage(dispatch, 'Copied', colors.text);
    } catch (error) {
      logFailure('copying a value', error);
      showMessage(dispatch, 'error');
    }
  };

  const importFile = async () => {
    try {
      const picked = await pickDocument(ANY_FILE);
      if (!picked) return;
      // A film, for example, may be larger than the phone's memory.
      const text = (isKeyFileName(picked.name) && (await readFileText(picked.address))) || '';
      const keys = openKeyFile({ name: picked.name, text }, user);
      if (typeof keys === 'string') {
        showMessage(dispatch, keys);
        return;
      }
      await storeKeys(keys);
      setHasPrivateKey(true);
      navigation.navigate('KeyDisplay', { title: t('Read_Certificate'), data: keys });
    } catch (error) {
      logFailure('importing a key file', error);
      showMessage(dispatch, 'Read_file_not_success');
    }
  };

  return {
    hasPrivateKey,
    load,
    importCertificate: () => start(importFile),
    copyPublicKey: () => copy(async () => user.publicKey ?? ''),
    copyPrivateKey: () => copy(async () => (await getItem(USER_PRIVATE_KEY)) ?? ''),
    copyShownValue: () => copy(async () => user.userId ?? ''),
  };
}
