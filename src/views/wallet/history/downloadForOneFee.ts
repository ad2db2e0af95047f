import { newIdempotencyKey } from '@/api/idempotencyKey';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

const { PENDING_DOWNLOADS } = STORAGE_KEYS;

/** The idempotency key of each download that has yet to succeed, by the name of the coin. */
const readPending = async (): Promise<Record<string, string>> =>
  JSON.parse((await keyValueStore.get(PENDING_DOWNLOADS)) ?? '{}');

const store = (pending: Record<string, string>) =>
  keyValueStore.set(PENDING_DOWNLOADS, JSON.stringify(pending));

/**
 * Runs a download that costs a fee, and tells whether it has succeeded. Until it has, all tries send the
 * same idempotency key, also after a restart of the app, so that the service takes the fee once.
 */
export async function downloadForOneFee(
  coin: string,
  download: (idempotencyKey: string) => Promise<boolean>,
): Promise<boolean> {
  const pending = await readPending();
  const key = pending[coin] ?? newIdempotencyKey();
  await store({ ...pending, [coin]: key });
  if (!(await download(key))) return false;
  const { [coin]: _, ...others } = await readPending();
  await store(others);
  return true;
}
