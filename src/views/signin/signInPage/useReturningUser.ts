import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { UserRecord } from '@/api/contract/records';
import { cancelPendingRequests } from '@/api/http';
import { logFailure } from '@/helpers/logFailure';
import { withTimeout } from '@/helpers/time/timeout';
import { useAppDispatch, useAppSelector } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { loadSignIn } from './loadSignIn';

/** A sign-in with the key file. */
interface Attempt {
  /** False once the user has left the page or pressed the sign-in button. */
  wanted: boolean;
  ended: Promise<void>;
}

/** The sign-in button waits this long for a sign-in with the key file. */
const TIMEOUT_MS = 3000;

/**
 * The last user, whose session has ended. Each time the sign-in page opens, it tries to sign them
 * in with their key file.
 */
export function useReturningUser() {
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const [last, setLast] = useState<Partial<UserRecord>>(account);
  const [notice, setNotice] = useState<string>();
  const attempt = useRef<Attempt>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!last.userId) return;
      const current: Attempt = { wanted: true, ended: Promise.resolve() };
      current.ended = loadSignIn()
        .then(({ signInFromKeyFile }) => signInFromKeyFile(dispatch, last, () => current.wanted))
        .then(setNotice)
        .catch((error) => logFailure('signing in by the key file', error));
      attempt.current = current;
      return () => {
        current.wanted = false;
      };
    }, [dispatch, last]),
  );

  return {
    lastUserId: last.userId,
    /** Why the key file doesn't sign them in. */
    notice,
    /** Lets somebody else type an ID. The last user's data stays until they have signed in. */
    forget() {
      cancelPendingRequests();
      setLast({});
      setNotice(undefined);
      dispatch(accountActions.removeAccount());
    },
    /**
     * Call this before signing in. It waits for the sign-in with the key file to end, since the later
     * of two sign-ins ends the session of the other.
     */
    async endAttempt() {
      if (!attempt.current) return;
      attempt.current.wanted = false;
      await withTimeout(attempt.current.ended, TIMEOUT_MS).catch(cancelPendingRequests);
    },
  };
}
