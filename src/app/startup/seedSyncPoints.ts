import { initialSyncPoint } from '@/api/initialSyncPoint';
import { SYNC_POINT_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

const [FIRST, ...OTHERS] = SYNC_POINT_KEYS;

/** Gives every history without a sync point one of now, so that it fetches only new rows. */
export async function seedSyncPoints(): Promise<void> {
  const start = initialSyncPoint();
  if (!(await keyValueStore.get(FIRST))) await keyValueStore.set(FIRST, start);
  for (const key of OTHERS) {
    const held = Number.parseInt((await keyValueStore.get(key)) ?? '', 10);
    if (!held) await keyValueStore.set(key, start);
  }
}
