import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll } from '@/database/realmStore';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { withTimeout } from '@/helpers/time/timeout';
import { GameRoot, SignInNavigator } from '../navigation/screens';

const TIMEOUT_MS = 5000;

/** Whether somebody has signed in on this phone before. If the storage fails, we assume so. */
export async function hasSignedInBefore(): Promise<boolean> {
  const reading = keyValueStore.get(STORAGE_KEYS.LOCAL_DATA_OWNER);
  return (await withTimeout(reading, TIMEOUT_MS).catch(() => 'unknown')) !== null;
}

/**
 * Loads what the user will see next while the start still waits for the services: the database and the game,
 * or the sign-in page on a new phone. What fails to load now loads when it opens.
 */
export async function preloadNextScreen(): Promise<void> {
  if (await hasSignedInBefore())
    await Promise.allSettled([realmGetAll('USER_SCHEMA'), GameRoot.preload()]);
  else await SignInNavigator.preload().catch(() => undefined);
}
