import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll } from '@/database/realmStore';
import { inTime } from '@/helpers/inTime';
import { keyValueStore } from '@/helpers/keyValueStore';
import { GameRoot, SignInNavigator } from '../navigation/screens';

const PATIENCE_MS = 5000;

/** Whether anybody's data is on this phone; a store that doesn't tell may hold some. */
export async function hasOwner(): Promise<boolean> {
  const reading = keyValueStore.get(STORAGE_KEYS.LOCAL_DATA_OWNER);
  return (await inTime(reading, PATIENCE_MS).catch(() => 'unknown')) !== null;
}

/**
 * Gets ready what follows the start while the services are still being asked: the database and the way
 * into the game, or the sign-in where there is nobody to find. Should it fail, it is tried again where
 * it is needed.
 */
export async function prepareNext(): Promise<void> {
  if (await hasOwner()) await Promise.allSettled([realmGetAll('USER_SCHEMA'), GameRoot.prepare()]);
  else await SignInNavigator.prepare().catch(() => undefined);
}
