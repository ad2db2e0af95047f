import { STORAGE_DEBUG_LOG, STORAGE_DEBUG_LOG_FILTER } from '@/config/appConfig';
import { needsSecureStorage, STORAGE_KEYS } from '@/config/storageKeys';
import { TEXT_PAIR_SECOND as OFF, TEXT_PAIR_FIRST as ON } from '@/config/textsAndInterval';
import { keyValueStore } from './keyValueStore';

/**
 * The key-value store for values of any kind, which it turns into texts. It logs its calls, for a look at what a
 * screen stores.
 */

type Storable = string | number | boolean | object;

/** The filter leaves out calls with a label. The value of a secret is never logged. */
function log(key: string, debug: string, value?: Storable) {
  if (!STORAGE_DEBUG_LOG || (STORAGE_DEBUG_LOG_FILTER && debug)) return;
  console.log('[storage]', { key, value: needsSecureStorage(key) ? '(secret)' : value, debug });
}

function textOf(value: Storable): string {
  // A field that is missing in a service's answer would be stored as the text "undefined".
  if (value === undefined || value === null) throw new Error('There is no value to store');
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

export async function getItem(key: string, debug = ''): Promise<string | null> {
  log(key, debug);
  return keyValueStore.get(key);
}

export async function setItem(key: string, value: Storable, debug = ''): Promise<void> {
  log(key, debug, value);
  await keyValueStore.set(key, textOf(value));
}

export async function removeItem(key: string, debug = ''): Promise<void> {
  log(key, debug);
  await keyValueStore.remove(key);
}

export const getLocalBoolean = async (key: string, debug = ''): Promise<boolean> =>
  (await getItem(key, debug)) === ON;

export async function setLocalBoolean(
  key: string | undefined,
  flag: boolean,
  debug = '',
): Promise<void> {
  if (key) await setItem(key, flag ? ON : OFF, debug);
  else console.log('[storage]', 'No key to store a flag under', debug);
}

/** The names are the same for both kinds of user. */
export const getKeys = <Flag>(isNonKycUser: Flag) => ({ ...STORAGE_KEYS, isNonKycUser });
