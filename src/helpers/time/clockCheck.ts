import { isOwnAnswer } from '@/api/contract/httpAnswer';
import { CLOCK_TOLERANCE, TIME_SOURCE_URLS } from '@/config/appConfig';
import { keyValueStore } from '../storage/keyValueStore';
import { followServiceDate } from './serviceClock';
import { abortOnTimeout, withTimeout } from './timeout';

/** After so long without an answer, the next source is asked too. */
const TURN_MS = 8_000;

/** The time in ms. Browsers may hide the `Date` header, so the body has the time too. */
async function timeOf(answer: Response): Promise<number> {
  const said: unknown = await answer.json();
  // A router that answers in place of the source may have a wrong clock, and the app would close.
  if (!isOwnAnswer(said)) throw new Error('Somebody else has answered');
  const time = Date.parse(answer.headers.get('date') ?? '') || Number(Reflect.get(said, 'data'));
  if (!time) throw new Error('The time source gives no time');
  return time;
}

interface Reading {
  time: number;
  askedAt: number;
}

const askTime = (url: string, ms: number): Promise<Reading> =>
  abortOnTimeout(ms, async (signal) => {
    const askedAt = Date.now();
    const answer = await fetch(url, { signal, cache: 'no-store' });
    if (answer.status !== 200 && answer.status !== 401) throw new Error(`Status ${answer.status}`);
    return { time: await timeOf(answer), askedAt };
  });

/** Asks one source after the other. On a slow line, an earlier one may still be the first that answers. */
async function firstReading([url, ...others]: readonly string[]): Promise<Reading | undefined> {
  if (!url) return undefined;
  const own = askTime(url, TURN_MS * (1 + others.length)).catch(() => undefined);
  const early = await withTimeout(own, TURN_MS).catch(() => undefined);
  if (early) return early;
  const next = firstReading(others);
  // If the first of the two to end has failed, the other one decides.
  return (await Promise.race([own, next])) ?? (await own) ?? next;
}

/**
 * Checks the phone's clock. `success` true means that it is WRONG: more than five minutes away from the first
 * time source that answers. Undefined if none does, since then nobody knows.
 */
export async function fetchDateTimeSync(
  serverTimeStorageKey: string | undefined,
): Promise<{ success: boolean } | undefined> {
  if (!serverTimeStorageKey) return undefined;
  const reading = await firstReading(TIME_SOURCE_URLS);
  if (!reading) return undefined;
  const { time, askedAt } = reading;
  followServiceDate(time, askedAt);
  // The phone may have slept between the question and the answer.
  const differs = time < askedAt - CLOCK_TOLERANCE || time > Date.now() + CLOCK_TOLERANCE;
  // The check has its result, even if the time can't be stored for later use.
  keyValueStore.set(serverTimeStorageKey, String(time)).catch(() => {});
  return { success: differs };
}
