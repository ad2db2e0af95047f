import { CLOCK_TOLERANCE, TIME_SOURCE_URLS } from '@/config/appConfig';
import { keyValueStore } from './keyValueStore';
import { withPatience } from './patience';

/** A source that says nothing must not hold the start-up. */
const PATIENCE_MS = 8_000;

/** The source's time in ms: its `Date` header, which a browser may hide, else the body's `data`. */
async function timeOf(answer: Response): Promise<number> {
  const header = Date.parse(answer.headers.get('date') ?? '');
  if (header) return header;
  const body: { data?: unknown } = await answer.json();
  const time = Number(body.data);
  if (!time) throw new Error('The time source gives no time');
  return time;
}

const askTime = (url: string): Promise<number> =>
  withPatience(PATIENCE_MS, async (signal) => {
    const answer = await fetch(url, { signal, cache: 'no-store' });
    if (answer.status !== 200 && answer.status !== 401) throw new Error(`Status ${answer.status}`);
    return timeOf(answer);
  });

/**
 * Whether the phone's clock is WRONG: `success` means that it differs from the first time source
 * that answers by more than five minutes, or that none answers.
 */
export async function fetchDateTimeSync(
  serverTimeStorageKey: string | undefined,
): Promise<{ success: boolean } | undefined> {
  if (!serverTimeStorageKey) return undefined;
  for (const url of TIME_SOURCE_URLS) {
    try {
      const time = await askTime(url);
      const differs = Math.abs(Date.now() - time) > CLOCK_TOLERANCE;
      // The entry is a note for later; a store that refuses it says nothing about the clock.
      keyValueStore.set(serverTimeStorageKey, String(time)).catch(() => {});
      return { success: differs };
    } catch {
      // The next source decides.
    }
  }
  return { success: true };
}
