import type { HistoryRow } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { serviceNow } from '@/helpers/time/serviceClock';
import { dateKey } from '@/rules/dates';
import { getMaxInfo } from '@/rules/transferLimits';

const { YEAR_TRANSFER_TOTAL, YEAR_OF_TRANSFER_TOTAL } = STORAGE_KEYS;

/** The services count by UTC years too. */
const yearOf = (time: number) => dateKey(time).slice(0, 4);

/**
 * Stores what the user had sent by then since the year began. The answer may come in the next year, for which it must
 * not count, or the phone would refuse to send for a year.
 */
export async function storeYearTotal(
  total: number,
  newest: Pick<HistoryRow, 'created'>,
): Promise<void> {
  await keyValueStore.set(YEAR_TRANSFER_TOTAL, String(total));
  // The row of the fee is a moment later than the transfer.
  await keyValueStore.set(YEAR_OF_TRANSFER_TOTAL, yearOf(newest.created - 1000));
}

/** How much a user of this level can still send this year. */
export async function leftThisYear(level?: number): Promise<number> {
  const isCurrent = (await keyValueStore.get(YEAR_OF_TRANSFER_TOTAL)) === yearOf(serviceNow());
  const total = isCurrent ? Number(await keyValueStore.get(YEAR_TRANSFER_TOTAL)) : 0;
  return Math.max(getMaxInfo(total, level).maxTransfer, 0);
}

/**
 * Puts the amount into the text that tells of the limit. The translations end before it in three ways: within
 * a parenthesis, with a colon, or with the sentence.
 */
export function yearlyLimitText(text: string, amount: string): string {
  const start = text.trimEnd();
  const isOpen = start.search(/[（(][^）)]*$/) >= 0;
  if (isOpen) return `${start} ${amount}${start.includes('（') ? '）' : ')'}`;
  return start.endsWith(':') ? `${start} ${amount}` : `${start} (${amount})`;
}
