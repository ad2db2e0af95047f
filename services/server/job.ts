/** Something that a user has requested and the services carry out later. */
export interface Job {
  /** When it began. */
  since: number;
  run(now: number): void;
}

/** How long a job takes. */
export const JOB_DURATION_MS = 30_000;
