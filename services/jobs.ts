import { JOB_DURATION_MS, type Job } from './server/job';
import type { ServiceState } from './state';
import { addressJobs } from './tokenizing/addresses';
import { tokenizingJobs } from './tokenizing/requests';
import { trelpingJobs } from './trelping/trelpings';

/** Where the requests that users wait for are stored, and how to find them there. */
const SOURCES = [
  ['trelpings', trelpingJobs],
  ['addresses', addressJobs],
  ['tokenRequests', tokenizingJobs],
] as const;

/** All requests that users still wait for. */
export const pendingJobs = (state: ServiceState): Job[] =>
  SOURCES.flatMap(([, jobsIn]) => jobsIn(state));

const dueAt = ({ since }: Job) => since + JOB_DURATION_MS;

const firstDue = new WeakMap<object, number>();

/**
 * Whether any job is due. Stored data is never changed in place, so each source is gone through only
 * once after every change to it, not at every request.
 */
export const areJobsDue = (stored: ServiceState, now: number): boolean =>
  SOURCES.some(([name, jobsIn]) => {
    const source = stored[name];
    const first = firstDue.get(source) ?? Math.min(...jobsIn(stored).map(dueAt));
    firstDue.set(source, first);
    return now >= first;
  });

/** Runs the jobs whose time has come, or all of them. */
export function runDueJobs(state: ServiceState, now: number, all = false): void {
  for (const job of pendingJobs(state)) {
    if (all || now >= dueAt(job)) job.run(now);
  }
}
