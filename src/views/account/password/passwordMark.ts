import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { getLocalBoolean, setLocalBoolean } from '@/helpers/storageService';

const KEY = STORAGE_KEYS.PASSWORD_SET_FLAG;

/**
 * Whether this phone has noted that the account has a password. It is read at each visit, or once a
 * change that is still on its way has ended, since that can set the first password.
 */
export function usePasswordMark(isChanging = false): boolean {
  const isFocused = useIsFocused();
  const [isSet, setIsSet] = useState(false);
  useEffect(() => {
    if (!isFocused || isChanging) return;
    let isWanted = true;
    getLocalBoolean(KEY, 'password form').then(
      (flag) => isWanted && setIsSet(flag),
      (error) => logFailure('reading the password mark', error),
    );
    return () => {
      isWanted = false;
    };
  }, [isFocused, isChanging]);
  return isSet;
}

/** Never rejects: the password is changed by then, even if the phone fails to note it. */
export const markPassword = (): Promise<void> =>
  setLocalBoolean(KEY, true, 'password form').catch((error) =>
    logFailure('keeping the password mark', error),
  );
