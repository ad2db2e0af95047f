import initSqlJs from 'sql.js';

/** The app anew, with what the phone holds from before. */
async function start(files: Record<string, Uint8Array>) {
  jest.resetModules();
  const phone = await import('../__mocks__/expo-sqlite');
  for (const [name, bytes] of Object.entries(files)) phone.putFile(name, bytes);
  return { phone, ...(await import('./index')) };
}

async function fileOf(sql: string): Promise<Uint8Array> {
  const sqlite = await initSqlJs();
  const database = new sqlite.Database();
  database.exec(sql);
  return database.export();
}

const FIRST = 'velmora-1.db';
const SECOND = 'velmora-2.db';

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('rows outlast the app', async () => {
  const before = await start({});
  await before.realmUpsert('CLASS_SCHEMA', { id: 1, data: '{}' });
  const after = await start({ [FIRST]: before.phone.readFile(FIRST) ?? new Uint8Array() });
  expect(await after.realmGetAll('CLASS_SCHEMA')).toEqual([{ id: 1, data: '{}' }]);
});

test('a damaged database is set aside, and a fresh one begins', async () => {
  const before = await start({});
  const data = JSON.stringify('x'.repeat(100_000));
  await before.realmUpsert('CLASS_SCHEMA', { id: 1, data });
  const whole = before.phone.readFile(FIRST) ?? new Uint8Array();

  const scratched = whole.slice().fill(7, 4096 * 2);
  const damaged = [whole.slice(0, whole.length / 2), new Uint8Array(9999).fill(7), scratched];
  for (const bytes of damaged) {
    const { phone, realmGetAll, realmUpsert } = await start({ [FIRST]: bytes });
    // A damaged page shows only once it is read, and that call fails.
    expect(await realmGetAll('CLASS_SCHEMA')).toEqual(bytes === scratched ? null : []);
    expect(await realmUpsert('CLASS_SCHEMA', { id: 1, data: '1' })).toBeDefined();
    expect(await realmGetAll('CLASS_SCHEMA')).toHaveLength(1);
    expect(phone.readFile(SECOND)).toBeDefined();
    expect(phone.readFile(FIRST)).toBe(bytes);
  }
});

test('rows of an older version keep the fields that are still known', async () => {
  const old = await fileOf(`
    CREATE TABLE "SETTING_SCHEMA" ("id" INTEGER, "witness" INTEGER, "ant" TEXT, "gone" TEXT);
    INSERT INTO "SETTING_SCHEMA" VALUES (1, 1, 'many', 'x');
    PRAGMA user_version = 10;
  `);
  const { realmGetAll, realmUpsert } = await start({ [FIRST]: old });
  const row = { id: 1, attendance: false, witness: true, dollar: false, decimalBool: 6, ant: 0 };
  expect(await realmGetAll('SETTING_SCHEMA')).toEqual([{ ...row, biomestrics: false }]);
  expect(await realmUpsert('SETTING_SCHEMA', { id: 1, ant: 2 })).toMatchObject({ ant: 2 });
});
