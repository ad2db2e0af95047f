import type { TrelpingState } from '@/api/contract/records';
import { ONE_DAY_TIMESTAMP, ONE_WEEK_TIMESTAMP } from '@/config/generalConstants';

/** How many Trelpings the phone downloads once. */
export const TRELPING_DOWNLOAD = 9;

/**
 * From when the user can ask for the next one, in ms. A failed one can be repeated sooner. Undefined
 * while the last one is under way.
 */
export function nextTrelpingAt({
  trelpingTimestamp,
  errorMemo,
  endTimestamp,
  createdTimestamp,
}: Pick<TrelpingState, 'trelpingTimestamp' | 'errorMemo' | 'endTimestamp' | 'createdTimestamp'>):
  | number
  | undefined {
  if (trelpingTimestamp && !errorMemo) return trelpingTimestamp + ONE_WEEK_TIMESTAMP;
  return endTimestamp ? createdTimestamp + ONE_DAY_TIMESTAMP : undefined;
}
