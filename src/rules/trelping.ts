import type { TrelpingState, UserRecord } from '@/api/contract/records';
import { ONE_DAY_TIMESTAMP, ONE_WEEK_TIMESTAMP } from '@/config/generalConstants';

/** How many of the latest Trelpings the phone downloads when it has none. */
export const TRELPING_DOWNLOAD = 9;

/** A Trelping is for verified users. Each of them has a class. */
export const mayRequestTrelping = ({
  verified,
  class: level,
}: Pick<UserRecord, 'verified' | 'class'>): boolean => Boolean(verified || level);

/**
 * From when the user can request the next one, in ms. After a failed one that is sooner. Undefined while
 * the last one is under way.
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
