import type { InvitedEntry } from '@/api/contract/records';

/** Count the invited users of each kind. Without a list the count is 0. */

type Entries = readonly InvitedEntry[] | null | undefined;

const count = (list: Entries, matches: (entry: InvitedEntry) => boolean) =>
  list?.filter(matches).length ?? 0;

export const sumLength = (list: readonly unknown[] | null | undefined): number => list?.length ?? 0;
export const sumKycUser = (list: Entries): number => count(list, (entry) => entry.verified);
export const sumActived = (list: Entries): number => count(list, (entry) => !entry.stopped);
export const sumVerifed = (list: Entries): number =>
  count(list, (entry) => entry.verified && !entry.stopped);
