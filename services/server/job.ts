/** A scheduled job: something that the services carry out when its time has come. */
export interface Job {
  due: number;
  run(now: number): void;
}

/** How long users wait for what they have requested. */
export const JOB_DURATION_MS = 30_000;
