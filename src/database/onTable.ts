import { DEBUG_LOG, DEBUG_LOG_FILTER } from '@/config/appConfig';
import { logFailure } from '@/helpers/logFailure';
import type { Database } from '@/platform/database';
import { ensureTable, inTurn } from './connection';
import { isSecret } from './rows';
import { type Schema, schemaOf } from './schemas';

/** With the filter on, labelled calls stay out of the log. A secret table's rows always do. */
function log({ name, type }: Schema, debug: string, value: unknown) {
  if (!DEBUG_LOG || (DEBUG_LOG_FILTER && debug)) return;
  const shown = Array.isArray(value) ? `${value.length} rows` : value;
  console.log('[database]', { schema: name, value: isSecret(type) ? '(secret)' : shown, debug });
}

export interface Call<Name extends string, Failed> {
  /** Without a name nothing happens. */
  schema: Name | undefined;
  debug: string;
  value?: unknown;
  /** What the call gives when it fails. */
  failed: Failed;
}

/**
 * Works on one table. `begin` runs at once, so that what the caller does to its records afterwards
 * changes nothing; the work that it gives runs in its turn.
 */
export async function onTable<Name extends string, Result, Failed>(
  { schema: name, debug, value, failed }: Call<Name, Failed>,
  begin: (schema: Schema<Name>) => (database: Database) => Promise<Result>,
): Promise<Result | Failed | undefined> {
  if (!name) return undefined;
  try {
    const schema = schemaOf(name);
    log(schema, debug, value);
    const work = begin(schema);
    return await inTurn(async (connection) => {
      await ensureTable(connection, schema);
      return work(connection.database);
    });
  } catch (error) {
    logFailure(`database, ${name} ${debug}`, error);
    return failed;
  }
}
