import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { answerOf, failureText, isInputRefused, isSessionOver } from '@/api/failures';
import { EndedSessionError } from '@/api/http';
import { logFailure } from '@/helpers/logFailure';
import { retryDelay } from '@/helpers/time/retryDelay';
import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useIsVisible } from './useIsVisible';

const POLL_MS = 10_000;
/** Who looks at another page for a moment waits for the same answer afterwards. */
const RECENT_MS = 5000;

/** What a page can say of something that only a service knows. */
export interface Knowledge {
  /** Whether there has been an answer. */
  isKnown: boolean;
  /** Why the last request has failed, for the user to read. Until one succeeds, the answer may be old. */
  failure?: string;
}

export interface Fetched<Answer> extends Knowledge {
  /** The last answer. Undefined until there is one, which is something else than none or 0. */
  answer: Answer | undefined;
  /** Asks now. The caller tells the user of a failure. */
  refresh: () => Promise<Answer>;
  /** The answer that is under way or has come, or else a new one. */
  current: () => Promise<Answer>;
  /** For what the page knows without a request, such as the balance after a payment. */
  set: (answer: Answer) => void;
}

interface Options<Answer> {
  /** Called with each answer that counts. */
  keep?: (answer: Answer) => void;
  /** Whether this answer is about to change. The page then asks every ten seconds. */
  changesSoon?: (answer: Answer) => boolean;
  /** Tells why the page can't be complete yet. Otherwise a toast does. */
  tell?: (error: unknown) => void;
}

type Subject = string | object | undefined;

interface Last<Answer> {
  isKnown: boolean;
  subject?: Subject;
  answer?: Answer;
  failure?: string;
  /** After how many ms the page asks again by itself. */
  repeatsIn?: number;
}

interface Request<Answer> {
  subject: Subject;
  askedAt: number;
  answer: Promise<Answer>;
  isOver: boolean;
}

const NOTHING = { isKnown: false } as const;

/** Whether it is still under way, and so young that another one would bring nothing newer. */
function isRecent(request: Request<unknown> | null, subject: Subject): boolean {
  if (!request || request.isOver || request.subject !== subject) return false;
  return Date.now() - request.askedAt < RECENT_MS;
}

/** Until the newest request is answered, the answer to an earlier one is better than none. */
function withOlder<Answer>(now: Last<Answer>, subject: Subject, answer: Answer): Last<Answer> {
  const isOfUse = now.subject === undefined || (now.subject === subject && !now.isKnown);
  return isOfUse ? { ...now, subject, answer, isKnown: true } : now;
}

/** When to try again after so many failures in a row. Undefined if the next answer would be the same. */
function waitAfter(error: unknown, failures: number): number | undefined {
  if (isInputRefused(error) || isSessionOver(error) || error instanceof EndedSessionError)
    return undefined;
  return retryDelay(failures, answerOf(error) !== undefined);
}

/**
 * Fetches what a page shows, and says whether it is known. It asks each time the user comes to the page, also
 * from another app. After a failure it asks again by itself, so that the page is complete soon after the
 * connection is back. A page that nobody sees asks for nothing.
 *
 * `subject` names what is asked for: another one begins anew, and without one there is no request.
 */
export function useFetched<Answer>(
  subject: Subject,
  ask: () => Promise<Answer>,
  { keep, changesSoon, tell }: Options<Answer> = {},
): Fetched<Answer> {
  const dispatch = useAppDispatch();
  const isWanted = useIsVisible() && subject !== undefined;
  const [last, setLast] = useState<Last<Answer>>(NOTHING);
  const known: Last<Answer> = last.subject === subject ? last : NOTHING;
  /** Only this request counts. The answer to an earlier one may lack what has happened since. */
  const latest = useRef<Request<Answer>>(null);
  /** The request that was under way when the user left the page. */
  const left = useRef<Request<Answer>>(null);
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const failures = useRef(0);

  const take = (answer: Answer) => {
    failures.current = 0;
    const repeatsIn = changesSoon?.(answer) ? POLL_MS : undefined;
    setLast({ subject, answer, isKnown: true, repeatsIn });
    keep?.(answer);
  };
  const refresh = (): Promise<Answer> => {
    clearTimeout(next.current);
    const request = { subject, askedAt: Date.now(), answer: ask(), isOver: false };
    latest.current = request;
    request.answer.then(
      (answer) => {
        request.isOver = true;
        if (latest.current === request) take(answer);
        else setLast((now) => withOlder(now, subject, answer));
      },
      (error) => {
        request.isOver = true;
        if (latest.current !== request) return;
        failures.current += 1;
        const failed = {
          subject,
          failure: messageText(i18n.t, failureText(error)),
          repeatsIn: waitAfter(error, failures.current),
        };
        setLast((now) => ({ ...(now.subject === subject ? now : NOTHING), ...failed }));
      },
    );
    return request.answer;
  };

  const onFailure = useEffectEvent((error: unknown, isRepeated: boolean) => {
    // A phone that wakes up has no network for a moment, and what the page shows from before is still true.
    const isHarmless = known.isKnown && !answerOf(error);
    if (isSessionOver(error)) showRequestError(dispatch, error);
    else if (isRepeated || isHarmless) logFailure('refreshing a page', error);
    else if (tell) tell(error);
    else showRequestError(dispatch, error);
  });
  const askByItself = useEffectEvent((isRepeated: boolean) => {
    const asked = refresh();
    asked.catch((error) => {
      if (latest.current?.answer === asked) onFailure(error, isRepeated);
    });
  });
  useEffect(() => {
    if (!isWanted) return;
    failures.current = 0;
    if (isRecent(left.current, subject)) latest.current = left.current;
    else askByItself(false);
    return () => {
      left.current = latest.current;
      latest.current = null;
    };
  }, [isWanted, subject]);

  useEffect(() => {
    if (!isWanted || !latest.current?.isOver || !last.repeatsIn) return;
    next.current = setTimeout(() => askByItself(true), last.repeatsIn);
    return () => clearTimeout(next.current);
  }, [isWanted, last]);

  const { answer, isKnown, failure } = known;
  return {
    answer,
    isKnown,
    failure,
    refresh,
    current: () => latest.current?.answer.catch(refresh) ?? refresh(),
    set: (changed) => {
      clearTimeout(next.current);
      const answer = Promise.resolve(changed);
      latest.current = { subject, askedAt: Date.now(), answer, isOver: true };
      take(changed);
    },
  };
}
