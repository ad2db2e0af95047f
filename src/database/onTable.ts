import { DEBUG_LOG, DEBUG_LOG_FILTER } from '@/config/appConfig';
import { logFailure } from '@/helpers/logFailure';
import type { Database } from '@/platform/database';
import { enqueue, ensureTable } from './connection';
import { isSecret } from './rows';
import { type Schema, schemaOf } from './schemas';

/** The filter skips calls with a debug label. Rows of a table with secrets are never logged. */
function log({ name, type }: Schema, debug: string, value: unknown) {
  if (!DEBUG_LOG || (DEBUG_LOG_FILTER && debug)) return;
  const shown = Array.isArray(value) ? `${value.length} rows` : value;
  console.log('[database]', { schema: name, value: isSecret(type) ? '(secret)' : shown, debug });
}

export interface Call<Name extends string, Failed> {
  /** Missing while the kind of user is unknown; the call then does nothing. */
  schema: Name | undefined;
  debug: string;
  value?: unknown;
  /** The result when the call fails. */
  failed: Failed;
}

/**
 * Runs a call on one table. `begin` runs at once and copies what the caller gave, since the caller may change
 * it afterwards. The function that `begin` returns waits in the queue, and does the work.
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
    return await enqueue(async (connection) => {
      await ensureTable(connection, schema);
      return work(connection.database);
    });
  } catch (error) {
    logFailure(`database, ${name} ${debug}`, error);
    return failed;
  }
}
