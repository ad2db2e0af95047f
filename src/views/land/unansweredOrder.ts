import { cancelOrder } from '@/api/cancelOrder';
import type { LandCredentials } from '@/api/landApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

const { OPEN_LAND_ORDER } = STORAGE_KEYS;

/** The order for land whose answer was lost or is still to come, by its idempotency key. */
export const unansweredOrder = {
  note: (idempotencyKey: string): Promise<void> =>
    keyValueStore.set(OPEN_LAND_ORDER, idempotencyKey),
  forget: (): Promise<void> => keyValueStore.remove(OPEN_LAND_ORDER),

  /**
   * Cancels the order if it is still on its way, and tells whether it was carried out. Call this before the user
   * learns that from a list, and before another order: else the same land could be bought twice. `next` is another
   * try of the same one.
   */
  async isMade({ mainnetId, token }: LandCredentials, next?: string): Promise<boolean> {
    const idempotencyKey = await keyValueStore.get(OPEN_LAND_ORDER);
    if (!idempotencyKey || idempotencyKey === next) return false;
    const { isMade } = await cancelOrder({ userId: mainnetId, token }, idempotencyKey);
    return isMade;
  },
};
