import type { SessionFields } from '@/api/contract/session';
import type { Settlement } from '@/api/contract/walletRoutes';
import { fetchSettlement } from '@/api/transferApi';
import { realmFindEquals, realmUpsertMany } from '@/database/realmStore';

/** They are the same for both kinds of user. */
const SCHEMA = 'DAYBYDAY_SCHEMA';

async function stored(hash: string): Promise<Settlement | undefined> {
  const [row] = (await realmFindEquals(SCHEMA, hash, 'settlement')) ?? [];
  if (!row) return undefined;
  return {
    amount: row.potaAmount,
    created: row.potaDate,
    rewardAmount: row.potaRewardAmount,
    rewardHash: row.rewardHash,
    feeAmount: row.potafeeAmount,
    feeHash: row.feeHash,
    days: JSON.parse(row.dayByday),
  };
}

/** A settlement with its days, by the hash of its row. It never changes, so it is fetched only once. */
export async function loadSettlement(session: SessionFields, hash: string): Promise<Settlement> {
  const known = await stored(hash);
  if (known) return known;
  const settlement = await fetchSettlement(session, hash);
  const record = {
    potaDate: settlement.created,
    potaAmount: settlement.amount,
    potaRewardAmount: settlement.rewardAmount,
    potafeeAmount: settlement.feeAmount,
    rewardHash: hash,
    feeHash: settlement.feeHash,
    dayByday: JSON.stringify(settlement.days),
  };
  await realmUpsertMany([record], SCHEMA, 'settlement');
  return settlement;
}
