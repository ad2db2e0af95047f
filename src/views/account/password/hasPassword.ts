import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { getLocalBoolean, setLocalBoolean } from '@/helpers/storage/storageService';

const KEY = STORAGE_KEYS.PASSWORD_SET_FLAG;

/**
 * Whether the account has a password, as far as this phone knows. It is read at each visit, and again after
 * a change that is still pending, since that can set the first password.
 */
export function useHasPassword(isChanging = false): boolean {
  const isFocused = useIsFocused();
  const [isSet, setIsSet] = useState(false);
  useEffect(() => {
    if (!isFocused || isChanging) return;
    let isWanted = true;
    getLocalBoolean(KEY, 'password form').then(
      (flag) => isWanted && setIsSet(flag),
      (error) => logFailure('reading whether there is a password', error),
    );
    return () => {
      isWanted = false;
    };
  }, [isFocused, isChanging]);
  return isSet;
}

/** Never rejects: the password is set by then, even if the phone fails to store that. */
export const storeHasPassword = (): Promise<void> =>
  setLocalBoolean(KEY, true, 'password form').catch((error) =>
    logFailure('storing that there is a password', error),
  );
