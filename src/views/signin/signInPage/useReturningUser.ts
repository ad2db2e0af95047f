import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { UserRecord } from '@/api/contract/records';
import { forgetPendingRequests } from '@/api/http';
import { inTime } from '@/helpers/inTime';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch, useAppSelector } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { loadSignIn } from './loadSignIn';

/** A sign-in by the key file. */
interface Attempt {
  /** Whether it may still open the app. */
  wanted: boolean;
  ended: Promise<void>;
}

/** How long a sign-in by hand waits for one by the key file. */
const PATIENCE_MS = 3000;

/**
 * The user whose session has ended. Whenever the sign-in page comes into focus, the key file signs them
 * in again.
 */
export function useReturningUser() {
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const [last, setLast] = useState<Partial<UserRecord>>(account);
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
    /** Makes room for somebody else. What this phone has stored stays until they have signed in. */
    forget() {
      forgetPendingRequests();
      setLast({});
      dispatch(accountActions.removeAccount());
    },
    /** For a sign-in by hand: of two at once, the later one would end the session of the other. */
    async giveWay() {
      if (!attempt.current) return;
      attempt.current.wanted = false;
      await inTime(attempt.current.ended, PATIENCE_MS).catch(forgetPendingRequests);
    },
  };
}
