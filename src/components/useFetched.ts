import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { answerOf, failureText, isRefusal } from '@/api/failures';
import { logFailure } from '@/helpers/logFailure';
import { retryDelay } from '@/helpers/time/retryDelay';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useIsVisible } from './useIsVisible';

/** The user looks at the page and waits, so its retries are never further apart than this. */
const MAX_DELAY_MS = 15_000;

export interface Fetched<Answer> {
  /** The last answer. Undefined until there is one, which is something else than none or 0. */
  answer: Answer | undefined;
  /** Whether there has been an answer. */
  isKnown: boolean;
  /** Why the last request has failed, for the user to read. Until one succeeds, the answer may be old. */
  failure: string | undefined;
  /** Asks now. The caller tells the user of a failure. */
  refresh: () => Promise<Answer>;
  /** The answer that is under way or has come, or else a new one. */
  current: () => Promise<Answer>;
  /** For what the page knows without a request, such as the balance after a payment. */
  set: (answer: Answer) => void;
}

interface Last<Answer> extends Pick<Fetched<Answer>, 'isKnown'> {
  subject?: string;
  answer?: Answer;
  failure?: { text: string; canRetry: boolean };
}

const NOTHING = { isKnown: false } as const;

const isSessionOver = (error: unknown) => answerOf(error)?.status === 401;

/**
 * Fetches what a page shows, and says whether it is known. It asks each time the user comes to the page, also
 * from another app. After a failure it asks again by itself, so that the page is complete soon after the
 * connection is back. A page that nobody sees asks for nothing.
 *
 * `subject` names what is asked for: another one begins anew, and without one there is no request. `keep` is
 * called with each answer that counts.
 */
export function useFetched<Answer>(
  subject: string | undefined,
  ask: () => Promise<Answer>,
  keep?: (answer: Answer) => void,
): Fetched<Answer> {
  const dispatch = useAppDispatch();
  const isWanted = useIsVisible() && subject !== undefined;
  const [last, setLast] = useState<Last<Answer>>(NOTHING);
  const known: Last<Answer> = last.subject === subject ? last : NOTHING;
  /** Only this request counts. The answer to an earlier one may lack what has happened since. */
  const latest = useRef<Promise<Answer>>(null);
  const failures = useRef(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const take = (answer: Answer) => {
    failures.current = 0;
    setLast({ subject, answer, isKnown: true });
    keep?.(answer);
  };
  const refresh = (): Promise<Answer> => {
    clearTimeout(retry.current);
    const asked = ask();
    latest.current = asked;
    asked.then(
      (answer) => {
        if (latest.current === asked) take(answer);
      },
      (error) => {
        if (latest.current !== asked) return;
        failures.current += 1;
        const canRetry = !isRefusal(error) && !isSessionOver(error);
        setLast({ ...known, subject, failure: { text: failureText(error), canRetry } });
      },
    );
    return asked;
  };

  const askByItself = useEffectEvent((isRetry: boolean) => {
    const asked = refresh();
    asked.catch((error) => {
      if (latest.current !== asked) return;
      // One toast is enough, and none is needed while the page has an answer from before.
      const isKnownToUser = isRetry || known.isKnown;
      if (isKnownToUser && !isSessionOver(error)) logFailure('refreshing a page', error);
      else showRequestError(dispatch, error);
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each subject has answers of its own.
  useEffect(() => {
    if (!isWanted) return;
    failures.current = 0;
    askByItself(false);
    return () => {
      latest.current = null;
    };
  }, [isWanted, subject]);

  const { answer, isKnown, failure } = known;
  useEffect(() => {
    if (!isWanted || !failure?.canRetry) return;
    const delay = Math.min(retryDelay(failures.current), MAX_DELAY_MS);
    retry.current = setTimeout(() => askByItself(true), delay);
    return () => clearTimeout(retry.current);
  }, [isWanted, failure]);

  return {
    answer,
    isKnown,
    failure: failure?.text,
    refresh,
    current: () => latest.current?.catch(refresh) ?? refresh(),
    set: (changed) => {
      clearTimeout(retry.current);
      latest.current = Promise.resolve(changed);
      take(changed);
    },
  };
}
