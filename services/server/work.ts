/** Something that a user has asked for and the services carry out later. */
export interface Work {
  /** When they began. */
  since: number;
  carryOut(now: number): void;
}

/** How long it takes to carry something out. */
export const WORK_MS = 30_000;
