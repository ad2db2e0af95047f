import { produce } from 'immer';
import { HOUR_MS } from '@/rules/dates';
import { settlementJobs } from './land/earnings';
import { phoneCodeJobs } from './phone/phoneSignIn';
import type { Job } from './server/job';
import { refusedOrderJobs } from './server/orders';
import type { StateStore } from './server/stateStore';
import type { ServiceState } from './state';
import { addressJobs } from './tokenizing/addresses';
import { tokenizingJobs } from './tokenizing/requests';
import { trelpingJobs } from './trelping/trelpings';

type Store = StateStore<ServiceState>;

/** Where the requests that users wait for are stored, and how to find them there. */
const REQUESTS = [
  ['trelpings', trelpingJobs],
  ['addresses', addressJobs],
  ['tokenRequests', tokenizingJobs],
] as const;

/** The same for all that comes due by time. */
const SOURCES = [
  ...REQUESTS,
  ['lands', settlementJobs],
  ['phoneCodes', phoneCodeJobs],
  ['orders', refusedOrderJobs],
] as const;

/** All requests that users still wait for. */
export const pendingRequests = (state: ServiceState): Job[] =>
  REQUESTS.flatMap(([, jobsIn]) => jobsIn(state));

/**
 * Runs each job by itself, and writes what they have changed to disk at once. One that fails changes nothing, and
 * the others go on. Resolves with those that have failed.
 */
async function runEach(
  store: Store,
  jobsIn: (state: ServiceState) => Job[],
  now: number,
): Promise<Job[]> {
  const { result: failed } = await store.update((draft) => {
    let state = store.read();
    const failed = jobsIn(state).filter((job) => {
      try {
        state = produce(state, (own) => {
          job.run(own, now);
        });
        return false;
      } catch (error) {
        console.error(`The job "${job.name}" has failed:`, error);
        return true;
      }
    });
    Object.assign(draft, state);
    return failed;
  });
  return failed;
}

/** Carries out all that users wait for, before its time. */
export const completeRequests = (store: Store, now: number) => runEach(store, pendingRequests, now);

/** How long a job that has failed waits, at least and at most. */
const MIN_RETRY_MS = 60_000;
const MAX_RETRY_MS = HOUR_MS;

/** Gives a function that runs all jobs that are due. */
export function createJobRunner(store: Store): (now: number) => Promise<void> {
  /** Until when each job that has failed waits, by its name. */
  const retries = new Map<string, number>();
  const dueTime = ({ name, due }: Job) => Math.max(due, retries.get(name) ?? 0);
  let firstDue = new WeakMap<object, number>();

  /**
   * Whether any job is due. Stored data is never changed in place, so each source is gone through only
   * once after every change to it, not at every request.
   */
  const isAnyDue = (state: ServiceState, now: number) =>
    SOURCES.some(([name, jobsIn]) => {
      const source = state[name];
      const first = firstDue.get(source) ?? Math.min(...jobsIn(state).map(dueTime));
      firstDue.set(source, first);
      return now >= first;
    });

  return async (now) => {
    if (!isAnyDue(store.read(), now)) return;
    const dueJobs = (state: ServiceState) =>
      SOURCES.flatMap(([, jobsIn]) => jobsIn(state)).filter((job) => now >= dueTime(job));
    const failed = await runEach(store, dueJobs, now).catch((error) => {
      // The disk is full, for example. Requests that only read are answered all the same.
      console.error('What the due jobs have changed could not be stored:', error);
      return dueJobs(store.read());
    });
    for (const { name, due } of failed) {
      // It waits for as long as it is late already, so the log has ever fewer lines about it.
      const late = Math.min(now - due, MAX_RETRY_MS);
      retries.set(name, now + Math.max(late, MIN_RETRY_MS));
    }
    firstDue = new WeakMap();
  };
}
