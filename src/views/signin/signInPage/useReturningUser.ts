import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { UserRecord } from '@/api/contract/records';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch, useAppSelector } from '@/store';
import { loadSignIn } from './loadSignIn';

interface Attempt {
  wanted: boolean;
  ended: Promise<void>;
}

/**
 * The user whom the app still knew when the page opened. Whenever the page comes into focus, the key
 * file signs them in again.
 */
export function useReturningUser() {
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const [last] = useState<Partial<UserRecord>>(account);
  const attempt = useRef<Attempt>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!last.userId) return;
      const current: Attempt = { wanted: true, ended: Promise.resolve() };
      current.ended = loadSignIn()
        .then(({ signInFromKeyFile }) => signInFromKeyFile(dispatch, last, () => current.wanted))
        .catch((error) => logFailure('signing in by the key file', error));
      attempt.current = current;
      return () => {
        current.wanted = false;
      };
    }, [dispatch, last]),
  );

  return {
    lastUserId: last.userId,
    /** For a sign-in by hand: two at once would end each other's session. */
    async giveWay() {
      if (!attempt.current) return;
      attempt.current.wanted = false;
      await attempt.current.ended;
    },
  };
}
