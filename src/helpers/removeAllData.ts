import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from './keyValueStore';
import { logFailure } from './logFailure';

/** A table's name, or a whole record or list of names; what is no name is skipped. */
type Names = string | boolean | null | undefined | readonly Names[] | { [key: string]: Names };

const namesIn = (names: Names): string[] => {
  if (typeof names === 'string') return [names];
  return typeof names === 'object' && names !== null ? Object.values(names).flatMap(namesIn) : [];
};

/**
 * Empties the tables with these names. What is read afterwards finds them empty. With the user's record
 * goes the claim to all else on this phone: whoever signs in next, also under the same ID, begins anew.
 */
export async function removeAllData(...names: Names[]): Promise<void> {
  const tables = namesIn(names);
  const emptied = emptyTables(tables);
  if (tables.includes(SCHEMA_NAMES_DEFAULT.USER_SCHEMA)) {
    await keyValueStore
      .remove(STORAGE_KEYS.LOCAL_DATA_OWNER)
      .catch((error) => logFailure('giving up the data of a removed user', error));
  }
  await emptied;
}
