/*
 * Checks what becomes of the database file when the app starts again, the disk is full, the file
 * is damaged or a table differs from its type. Each test calls `start`, which loads the modules
 * anew on a simulated phone. A restart is played by giving the bytes of one phone's file to the
 * next. Functions of an earlier `start` keep working on their own phone, so take them from the
 * right one.
 */
import initSqlJs from 'sql.js';

/** Starts the app afresh, on a phone with these database files. */
async function start(files: Record<string, Uint8Array>) {
  // Drops the loaded modules, so that the imports below begin without an open connection. The mock
  // has to be imported after this: an earlier copy would not be the one that `./index` loads, and
  // files put there would go unseen.
  jest.resetModules();
  const phone = await import('@/__mocks__/expo-sqlite');
  for (const [name, bytes] of Object.entries(files)) phone.putFile(name, bytes);
  return { phone, ...(await import('./index')) };
}

/**
 * Runs SQL on a database file without the app's own code, and gives the bytes of the result.
 */
async function changed(file: Uint8Array | undefined, sql: string): Promise<Uint8Array> {
  const sqlite = await initSqlJs();
  const database = new sqlite.Database(file);
  database.exec(sql);
  return database.export();
}

/**
 * The app begins with the first file, and goes on with the second once the first proves corrupt.
 */
const FIRST = 'velmora-1.db';
const SECOND = 'velmora-2.db';

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('rows are still there after a restart', async () => {
  const before = await start({});
  await before.realmUpsert('CLASS_SCHEMA', { id: 1, data: '{}' });
  // The user becomes verified, and then the answer to an earlier request arrives.
  await before.moveUserTables(false);
  // The call still names the `_NON_KYC` table, but the row has to turn up in `KOVA_SCHEMA`, where
  // the user's rows were moved before.
  await before.realmUpsert('KOVA_SCHEMA_NON_KYC', { id: 1, data: '[]' });

  const after = await start({ [FIRST]: before.phone.readFile(FIRST) ?? new Uint8Array() });
  expect(await after.realmGetAll('CLASS_SCHEMA')).toEqual([{ id: 1, data: '{}' }]);
  expect(await after.realmGetAll('KOVA_SCHEMA')).toEqual([{ id: 1, data: '[]' }]);
});

test('a deleted row can no longer be read from the file', async () => {
  const { phone, realmDeleteAll, realmUpsert } = await start({});
  const file = () => Buffer.from(phone.readFile(FIRST) ?? []).toString('latin1');
  await realmUpsert('CLASS_SCHEMA', { id: 1, data: '"once here"' });
  await realmDeleteAll('CLASS_SCHEMA');
  // Finding the table's name proves that text in the file can be read here. Without this, the next
  // line would pass for an empty file as well.
  expect(file()).toContain('CLASS_SCHEMA');
  expect(file()).not.toContain('once here');
});

test('without room for its key no database is made, since nobody could read it after a restart', async () => {
  const { phone, realmUpsert } = await start({});
  const { setDiskFull } = await import('@/__mocks__/expo-secure-store');
  setDiskFull(true);
  expect(await realmUpsert('CLASS_SCHEMA', { id: 1, data: '{}' })).toBeUndefined();
  // The failed call left no file behind, and the next one works as soon as there is room, without
  // a restart.
  expect(phone.readFile(FIRST)).toBeUndefined();
  setDiskFull(false);
  expect(await realmUpsert('CLASS_SCHEMA', { id: 1, data: '{}' })).toBeDefined();
});

test('neither a refused row nor a full disk starts a check of the whole file', async () => {
  const { phone, realmCreate } = await start({});
  const opening = jest.spyOn(phone, 'openDatabaseAsync');
  const row = { id: 1, data: '{}' };
  await realmCreate(row, 'CLASS_SCHEMA');
  // Watches the connection that the first call opened, so just the statements prepared from here
  // on are counted.
  const ask = jest.spyOn(await opening.mock.results[0]?.value, 'prepareAsync');
  expect(await realmCreate(row, 'CLASS_SCHEMA')).toBeUndefined();
  // The one statement is the refused insert. A check of the file would have added to the count.
  expect(ask).toHaveBeenCalledTimes(1);

  // Fails a single statement, with SQLite's own message for a full disk.
  ask.mockRejectedValueOnce(new Error('database or disk is full'));
  expect(await realmCreate({ id: 2, data: '{}' }, 'CLASS_SCHEMA')).toBeUndefined();
  expect(opening).toHaveBeenCalledTimes(1);
});

test('a corrupt database file is kept, and a new one is started', async () => {
  const before = await start({});
  const data = JSON.stringify('x'.repeat(100_000));
  await before.realmUpsert('CLASS_SCHEMA', { id: 1, data });
  const whole = before.phone.readFile(FIRST) ?? new Uint8Array();

  // Overwrites all from byte 8192 to the end, on a copy, so `whole` stays intact for the other
  // cases. The start of the file is kept, and it can still be opened.
  const scratched = whole.slice().fill(7, 4096 * 2);
  // A file cut in half, one that never was a database, and one with a good start but damaged
  // pages.
  const damaged = [whole.slice(0, whole.length / 2), new Uint8Array(9999).fill(7), scratched];
  for (const bytes of damaged) {
    const { phone, realmGetAll, realmUpsert } = await start({ [FIRST]: bytes });
    // A damaged page is noticed only when a call reads it, and that call fails.
    expect(await realmGetAll('CLASS_SCHEMA')).toEqual(bytes === scratched ? null : []);
    // The new row goes into the second file and is alone there, while the first keeps its damaged
    // bytes exactly as they were.
    expect(await realmUpsert('CLASS_SCHEMA', { id: 1, data: '1' })).toBeDefined();
    expect(await realmGetAll('CLASS_SCHEMA')).toHaveLength(1);
    expect(phone.readFile(SECOND)).toBeDefined();
    expect(Buffer.compare(phone.readFile(FIRST) ?? new Uint8Array(), bytes)).toBe(0);
  }
});

test.each([10, 11])(
  'a stored table that differs from its type is rebuilt, in a file of version %i',
  async (version) => {
    const before = await start({});
    await before.realmUpsert('CLASS_SCHEMA', { id: 1, data: '{}' });
    await before.realmUpsert('TRELPING_SCHEMA_NEW', { id: 1, munber: 7 });
    // No call has used `SETTING_SCHEMA` so far, so it can be created here in a form that differs
    // from its type: `ant` is text, `gone` is unknown and most fields are lacking. The other table
    // loses a column.
    const old = await changed(
      before.phone.readFile(FIRST),
      `CREATE TABLE "SETTING_SCHEMA" ("id" INTEGER, "witness" INTEGER, "ant" TEXT, "gone" TEXT);
     INSERT INTO "SETTING_SCHEMA" VALUES (1, 1, 'many', 'x'), (2, 0, 'few', 'y');
     ALTER TABLE "TRELPING_SCHEMA_NEW" DROP COLUMN "munber";
     PRAGMA user_version = ${version};`,
    );

    const { realmConfig, realmGetAll, realmUpsert } = await start({ [FIRST]: old });
    // This has to come before the first read, since a table is brought up to date when a call
    // needs it.
    const migration = jest.spyOn(realmConfig, 'migration');
    const row = { id: 1, attendance: false, witness: true, dollar: false, decimalBool: 6, ant: 0 };
    // The stored 1 and 0 become booleans, the text in `ant` gives way to 0, and lacking fields get
    // their fallback, such as 6 for `decimalBool`.
    expect(await realmGetAll('SETTING_SCHEMA')).toMatchObject([
      { ...row, biomestrics: false },
      { ...row, id: 2, witness: false, biomestrics: false },
    ]);
    expect(await realmUpsert('SETTING_SCHEMA', { id: 1, ant: 2 })).toMatchObject({ ant: 2 });
    // The 7 went with its column, so the field is filled with null.
    expect(await realmGetAll('TRELPING_SCHEMA_NEW')).toMatchObject([{ id: 1, munber: null }]);
    expect(await realmGetAll('CLASS_SCHEMA')).toEqual([{ id: 1, data: '{}' }]);
    const rebuilt = migration.mock.calls.map(([, { name }]) => name);
    // `CLASS_SCHEMA` was read as well, but it matches its type and is not rebuilt.
    expect(rebuilt.sort()).toEqual(['SETTING_SCHEMA', 'TRELPING_SCHEMA_NEW']);
  },
);
