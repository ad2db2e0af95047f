import type { ServiceState } from '../state';

/** A scheduled job: something that the services carry out when its time has come. */
export interface Job {
  /** No two jobs that wait have the same one. */
  name: string;
  due: number;
  run(state: ServiceState, now: number): void;
}

/** How long users wait for what they have requested. */
export const JOB_DURATION_MS = 30_000;
