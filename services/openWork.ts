import { WORK_MS, type Work } from './server/work';
import type { ServiceState } from './state';
import { addressWork } from './tokenizing/addresses';
import { tokenWork } from './tokenizing/requests';
import { trelpingWork } from './trelping/trelpings';

/** Where what users wait for is stored, and how to find it there. */
const SOURCES = [
  ['trelpings', trelpingWork],
  ['addresses', addressWork],
  ['tokenRequests', tokenWork],
] as const;

/** All that users wait for. */
export const openWork = (books: ServiceState): Work[] =>
  SOURCES.flatMap(([, workIn]) => workIn(books));

const dueAt = ({ since }: Work) => since + WORK_MS;

const firstDue = new WeakMap<object, number>();

/**
 * Whether anything is due. Stored data is never changed in place, so each source is gone through only
 * once after every change to it, not at every request.
 */
export const isWorkDue = (stored: ServiceState, now: number): boolean =>
  SOURCES.some(([name, workIn]) => {
    const source = stored[name];
    const first = firstDue.get(source) ?? Math.min(...workIn(stored).map(dueAt));
    firstDue.set(source, first);
    return now >= first;
  });

/** Carries out what is due, or all that users wait for. */
export function carryOutDue(books: ServiceState, now: number, all = false): void {
  for (const work of openWork(books)) {
    if (all || now >= dueAt(work)) work.carryOut(now);
  }
}
