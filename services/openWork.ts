import { WORK_MS, type Work } from './server/work';
import type { ServiceState } from './state';
import { addressWork } from './tokenizing/addresses';
import { tokenWork } from './tokenizing/requests';
import { trelpingWork } from './trelping/trelpings';

/** All that users wait for. */
export const openWork = (books: ServiceState): Work[] => [
  ...trelpingWork(books),
  ...addressWork(books),
  ...tokenWork(books),
];

/** Carries out what is due, or all that users wait for. */
export function carryOutDue(books: ServiceState, now: number, all = false): void {
  for (const { since, carryOut } of openWork(books)) {
    if (all || now >= since + WORK_MS) carryOut(now);
  }
}
