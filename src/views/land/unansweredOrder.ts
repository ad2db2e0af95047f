import { cancelOrder } from '@/api/cancelOrder';
import type { LandCredentials } from '@/api/landApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

const { OPEN_LAND_ORDER } = STORAGE_KEYS;

interface Settled {
  idempotencyKey: string;
  /** If the order isn't made, it never will be. */
  isMade: boolean;
}

/** The order for land whose answer was lost or is still to come, by its idempotency key. */
export const unansweredOrder = {
  note: (idempotencyKey: string): Promise<void> =>
    keyValueStore.set(OPEN_LAND_ORDER, idempotencyKey),

  /** On a slow line another order may have been sent meanwhile, and that one stays noted. */
  async forget(idempotencyKey: string): Promise<void> {
    if ((await keyValueStore.get(OPEN_LAND_ORDER)) === idempotencyKey) {
      await keyValueStore.remove(OPEN_LAND_ORDER);
    }
  },

  /**
   * Cancels the order if it is still on its way, and tells whether it was carried out. Gives nothing if there is none.
   * Call this before the user learns that from a list, and before another order: else the same land could be bought
   * twice. `next` is another try of the same one.
   */
  async settle({ mainnetId, token }: LandCredentials, next?: string): Promise<Settled | undefined> {
    const idempotencyKey = await keyValueStore.get(OPEN_LAND_ORDER);
    if (!idempotencyKey || idempotencyKey === next) return undefined;
    const { isMade } = await cancelOrder({ userId: mainnetId, token }, idempotencyKey);
    return { idempotencyKey, isMade };
  },
};
