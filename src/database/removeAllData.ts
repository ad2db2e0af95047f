import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { emptyTables } from '@/database/userTables';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';

/** Names of tables, also inside of records and lists. Other values are skipped. */
type Names = string | boolean | null | undefined | readonly Names[] | { [key: string]: Names };

const namesIn = (names: Names): string[] => {
  if (typeof names === 'string') return [names];
  return typeof names === 'object' && names !== null ? Object.values(names).flatMap(namesIn) : [];
};

/**
 * Empties the tables with these names. Reads that come after the call find them empty. If the user's own
 * record is among them, the next sign-in deletes the rest of their data, even if the same user signs in.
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
