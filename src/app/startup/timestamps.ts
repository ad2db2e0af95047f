import { STORAGE_KEYS as KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/keyValueStore';

/** The instants after which histories ask for new rows; a fresh phone asks for none of the past. */
export const FIRST_SYNC_POINT = KEYS.SKOVA_LAST_SYNC;
export const OTHER_SYNC_POINTS = [
  KEYS.AKOVA_LAST_SYNC,
  KEYS.BKOVA_LAST_SYNC,
  KEYS.LKOVA_LAST_SYNC,
  KEYS.GKOVA_LAST_SYNC,
  KEYS.RKOVA_LAST_SYNC,
  KEYS.CKOVA_LAST_SYNC_KEY,
  KEYS.ZIBU_LAST_SYNC,
  KEYS.DORVIK_SYNC_TIMESTAMP,
  KEYS.LBKOVA_HISTORY_SYNC_POINT,
  KEYS.SARN_LAST_SYNC,
  KEYS.VURO_LAST_SYNC,
  KEYS.KETRIX_LAST_SYNC,
];

/** Starts a sync point at the present unless it holds anything. */
export async function seedTimestamp(key: string): Promise<void> {
  const now = String(Date.now());
  if (!(await keyValueStore.get(key))) await keyValueStore.set(key, now);
}

/** The same for a list, of which every text that is no instant is replaced too. */
export async function seedTimestamps(keys: readonly string[]): Promise<void> {
  const now = String(Date.now());
  for (const key of keys) {
    const held = Number.parseInt((await keyValueStore.get(key)) ?? '', 10);
    if (!held) await keyValueStore.set(key, now);
  }
}
