import { CLOCK_TOLERANCE, TIME_SOURCE_URLS } from '@/config/appConfig';
import { keyValueStore } from '../storage/keyValueStore';
import { followServiceDate } from './serviceClock';
import { abortOnTimeout } from './timeout';

/** The start waits this long for one source before it asks the next. */
const TIMEOUT_MS = 8_000;

/** The time in ms. Browsers may hide the `Date` header, so the body has the time too. */
async function timeOf(answer: Response): Promise<number> {
  const header = Date.parse(answer.headers.get('date') ?? '');
  if (header) return header;
  const body: { data?: unknown } = await answer.json();
  const time = Number(body.data);
  if (!time) throw new Error('The time source gives no time');
  return time;
}

const askTime = (url: string): Promise<number> =>
  abortOnTimeout(TIMEOUT_MS, async (signal) => {
    const answer = await fetch(url, { signal, cache: 'no-store' });
    if (answer.status !== 200 && answer.status !== 401) throw new Error(`Status ${answer.status}`);
    return timeOf(answer);
  });

/**
 * Checks the phone's clock. `success` true means that it is WRONG: more than five minutes away from the first
 * time source that answers. Undefined if none does, since then nobody knows.
 */
export async function fetchDateTimeSync(
  serverTimeStorageKey: string | undefined,
): Promise<{ success: boolean } | undefined> {
  if (!serverTimeStorageKey) return undefined;
  for (const url of TIME_SOURCE_URLS) {
    const askedAt = Date.now();
    try {
      const time = await askTime(url);
      followServiceDate(time, askedAt);
      // The phone may have slept between the question and the answer.
      const differs = time < askedAt - CLOCK_TOLERANCE || time > Date.now() + CLOCK_TOLERANCE;
      // The check has its result, even if the time can't be stored for later use.
      keyValueStore.set(serverTimeStorageKey, String(time)).catch(() => {});
      return { success: differs };
    } catch {
      // No usable answer: ask the next source.
    }
  }
  return undefined;
}
