import type { BalanceKind } from '@/api/balanceApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetLast, realmUpsert } from '@/database/realmStore';
import type { UserSchemaNames } from '@/database/useSchemaNames';
import { formatNumber } from '@/helpers/numbers';
import { getItem, setItem } from '@/helpers/storage/storageService';

/** As the list shows them, such as `1,234`. */
export type Balances = Partial<Record<BalanceKind, string>>;

export const balanceText = (balance: number): string => String(formatNumber(balance));

/** A stored balance as a number. */
export const balanceOf = (text: string): number => Number(text.replaceAll(',', ''));

type BalanceSchema = UserSchemaNames['ALLCOIN_SCHEMA'];

/** The balances that the phone knows from earlier refreshes. */
export async function loadCachedBalances(schema: BalanceSchema): Promise<Balances> {
  const bKova = await getItem(STORAGE_KEYS.BKOVA_BALANCE);
  return { ...(await realmGetLast(schema)), ...(bKova && { bKova }) };
}

/** The balance of bKova has an entry of its own, which the exchange reads too. */
export async function storeBalance(
  schema: BalanceSchema,
  kind: BalanceKind,
  balance: number,
): Promise<void> {
  const text = balanceText(balance);
  if (kind === 'bKova') await setItem(STORAGE_KEYS.BKOVA_BALANCE, text);
  else await realmUpsert(schema, { id: 1, [kind]: text });
}
