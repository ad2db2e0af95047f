import { settlementJobs } from './land/earnings';
import type { Job } from './server/job';
import type { ServiceState } from './state';
import { addressJobs } from './tokenizing/addresses';
import { tokenizingJobs } from './tokenizing/requests';
import { trelpingJobs } from './trelping/trelpings';

/** Where the requests that users wait for are stored, and how to find them there. */
const REQUESTS = [
  ['trelpings', trelpingJobs],
  ['addresses', addressJobs],
  ['tokenRequests', tokenizingJobs],
] as const;

/** The same for all that comes due by time. */
const SOURCES = [...REQUESTS, ['lands', settlementJobs]] as const;

/** All requests that users still wait for. */
export const pendingRequests = (state: ServiceState): Job[] =>
  REQUESTS.flatMap(([, jobsIn]) => jobsIn(state));

/** Carries out all that users wait for, before its time. */
export function completeRequests(state: ServiceState, now: number): void {
  for (const job of pendingRequests(state)) job.run(now);
}

const firstDue = new WeakMap<object, number>();

/**
 * Whether any job is due. Stored data is never changed in place, so each source is gone through only
 * once after every change to it, not at every request.
 */
export const areJobsDue = (stored: ServiceState, now: number): boolean =>
  SOURCES.some(([name, jobsIn]) => {
    const source = stored[name];
    const first = firstDue.get(source) ?? Math.min(...jobsIn(stored).map(({ due }) => due));
    firstDue.set(source, first);
    return now >= first;
  });

export function runDueJobs(state: ServiceState, now: number): void {
  for (const job of SOURCES.flatMap(([, jobsIn]) => jobsIn(state))) {
    if (now >= job.due) job.run(now);
  }
}
