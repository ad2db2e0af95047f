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
   * Cancels the order if it is still on its way. Call this before the user learns from a list whether it was carried
   * out, and before another order: else the same land could be bought twice. `next` is another try of the same one.
   */
  async settle({ mainnetId, token }: LandCredentials, next?: string): Promise<void> {
    const idempotencyKey = await keyValueStore.get(OPEN_LAND_ORDER);
    if (!idempotencyKey || idempotencyKey === next) return;
    await cancelOrder({ userId: mainnetId, token }, idempotencyKey);
    await unansweredOrder.forget();
  },
};
