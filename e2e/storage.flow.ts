import type { Page } from '@playwright/test';
import type {} from './bench/Storage';
import { openBrowser, storedTexts } from './browser';
import { holdRequests } from './failures';
import { expect, test } from './flow';

const open = async (page: Page, origin: string) => {
  await page.goto(`${origin}/app/#storage`);
  await expect(page.getByText('ready')).toBeVisible();
};

const reload = async (page: Page) => {
  await page.reload();
  await expect(page.getByText('ready')).toBeVisible();
};

test.beforeEach(({ page, bench }) => open(page, bench.origin));

test('10,000 rows are stored and read in pages, and are there after a reload', async ({ page }) => {
  const rows = Array.from({ length: 10_000 }, (_, id) => ({
    id,
    type: 'transfer',
    amount: id / 7,
    hash: `${id}-0123456789abcdef0123456789abcdef`,
    from: 'anna',
    to: 'ben',
    created: 1_700_000_000_000 + id,
    memo: 'thank you',
  }));
  await page.evaluate(
    (all) => globalThis.storage.database.realmCreateMany(all, 'SKOVA_SCHEMA'),
    rows,
  );
  await reload(page);
  const read = await page.evaluate(async (hash) => {
    const { database } = globalThis.storage;
    return {
      all: await database.realmGetAll('SKOVA_SCHEMA'),
      firstPage: await database.realmGetPage('SKOVA_SCHEMA', 0, 10),
      lastPage: await database.realmGetPage('SKOVA_SCHEMA', 9_990, 10_000),
      found: await database.realmFindEquals('SKOVA_SCHEMA', hash),
    };
  }, `${rows[77]?.hash}`);

  expect(read.all).toEqual(rows);
  // The newest row comes first.
  const newestFirst = rows.toReversed();
  expect(read.firstPage).toMatchObject({ length: 10_000, data: newestFirst.slice(0, 10) });
  expect(read.lastPage).toMatchObject({ length: 10_000, data: newestFirst.slice(-10) });
  expect(read.found).toMatchObject([rows[77]]);
});

/** Reads the files of the browser's database from outside the app, and damages them on request. */
const databaseFiles = async (page: Page, origin: string, damage?: 'cut' | 'scratch') => {
  // The engine holds the files as long as the app is open.
  await page.goto(`${origin}/nothing-here`);
  return page.evaluate(async (harm) => {
    const root = await navigator.storage.getDirectory();
    const folder = await root.getDirectoryHandle('expo-sqlite');
    const texts: string[] = [];
    for await (const handle of folder.values()) {
      if (!(handle instanceof FileSystemFileHandle)) continue;
      const file = await handle.getFile();
      const text = new TextDecoder('latin1').decode(await file.arrayBuffer());
      texts.push(text);
      if (!harm || !text.includes('SQLite format 3')) continue;
      const writer = await handle.createWritable({ keepExistingData: true });
      if (harm === 'cut') await writer.truncate(4096 * 3);
      else await writer.write({ type: 'write', position: 4096 * 3, data: new Uint8Array(80_000) });
      await writer.close();
    }
    return texts.join('\n');
  }, damage);
};

test('secrets are stored encrypted, and can be read after a reload', async ({ page, bench }) => {
  const secret = 'do-not-show-0123456789';
  const write = await page.evaluate(async (token) => {
    const { database, secureStorage, plainStorage } = globalThis.storage;
    await secureStorage.set('USER_PRIVATE_KEY', token);
    await plainStorage.set('APP_LANGUAGE', 'en');
    await database.realmUpsert('USER_UPDATE', { id: 1, data: JSON.stringify({ token }) });
    return database.realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify({ token }) });
  }, secret);
  expect(write?.data).toContain(secret);

  const stored = await databaseFiles(page, bench.origin);
  expect(stored).toContain('USER_SCHEMA');
  expect(stored).not.toContain(secret);
  const rest = await storedTexts(page);
  expect(rest).toContain('APP_LANGUAGE');
  expect(rest).not.toContain(secret);

  await open(page, bench.origin);
  const read = await page.evaluate(async () => [
    await globalThis.storage.secureStorage.get('USER_PRIVATE_KEY'),
    (await globalThis.storage.database.realmGetAll('USER_SCHEMA'))?.[0]?.data,
  ]);
  expect(read).toEqual([secret, JSON.stringify({ token: secret })]);
});

test('entries can be stored again after the browser has closed their database', async ({
  page,
  context,
  bench,
}) => {
  const store = () =>
    page.evaluate(async () => {
      const { plainStorage, secureStorage } = globalThis.storage;
      await plainStorage.set('APP_LANGUAGE', 'es');
      await secureStorage.set('USER_PRIVATE_KEY', 'secret');
    });
  await store();
  const devtools = await context.newCDPSession(page);
  const data = { origin: bench.origin, storageTypes: 'indexeddb' };
  await devtools.send('Storage.clearDataForOrigin', data);
  await expect(store).toPass();

  await reload(page);
  const read = await page.evaluate(async () => {
    const { plainStorage, secureStorage } = globalThis.storage;
    return [await plainStorage.get('APP_LANGUAGE'), await secureStorage.get('USER_PRIVATE_KEY')];
  });
  expect(read).toEqual(['es', 'secret']);
});

for (const damage of ['cut', 'scratch'] as const) {
  test(`a damaged database is replaced by a new one: ${damage}`, async ({ page, bench }) => {
    const store = () =>
      page.evaluate(() => {
        const data = JSON.stringify('x'.repeat(100_000));
        return globalThis.storage.database.realmUpsert('CLASS_SCHEMA', { id: 1, data });
      });
    const count = () =>
      page.evaluate(
        async () => (await globalThis.storage.database.realmGetAll('CLASS_SCHEMA'))?.length ?? null,
      );
    await store();
    await databaseFiles(page, bench.origin, damage);
    await open(page, bench.origin);
    expect(await count()).toBe(damage === 'cut' ? 0 : null);
    expect(await count()).toBe(0);
    expect(await store()).toBeTruthy();
    await reload(page);
    expect(await count()).toBe(1);
  });
}

test('the database waits for its engine on a slow line, and loads it again after an error', async ({
  page,
}) => {
  const write = () =>
    page.evaluate(() => globalThis.storage.database.realmUpsert('SETTING_SCHEMA', { id: 1 }));
  for (const part of ['**/worker-*.js', '**/*.wasm']) {
    await page.route(part, (request) => request.abort());
    expect(await write()).toBeUndefined();
    await page.unroute(part);
  }

  await page.clock.install();
  const asked = page.waitForRequest('**/*.wasm');
  const release = await holdRequests(page, '**/*.wasm');
  const written = write();
  await asked;
  await page.clock.fastForward('05:00');
  release();
  expect(await written).toMatchObject({ id: 1 });
});

test('on a full disk a write fails as a whole, and the stored rows stay', async ({
  bench,
}, testInfo) => {
  // In memory, writes fail in a milder way.
  const context = await openBrowser(testInfo);
  const page = await context.newPage();
  await open(page, bench.origin);
  const devtools = await context.newCDPSession(page);

  const store = (memo: string) =>
    page.evaluate(async (text) => {
      const rows = Array.from({ length: 3000 }, (_, id) => {
        return { id, amount: 1, hash: `${id}`, from: 'anna', to: 'ben', created: id, memo: text };
      });
      return (await globalThis.storage.database.realmUpsertMany(rows, 'SKOVA_SCHEMA'))?.length;
    }, memo.repeat(200));
  const setting = (ant: number) =>
    page.evaluate(async (value) => {
      const row = { id: 1, ant: value };
      return (await globalThis.storage.database.realmUpsert('SETTING_SCHEMA', row))?.ant;
    }, ant);
  const stored = () =>
    page.evaluate(async () => {
      const { database } = globalThis.storage;
      const rows = await database.realmGetAll('SKOVA_SCHEMA');
      const [settings] = (await database.realmGetAll('SETTING_SCHEMA')) ?? [];
      return { ant: settings?.ant, rows: rows?.filter(({ memo }) => memo?.[199] === 'a').length };
    });

  const leaveRoom = async (room: number) => {
    const { usage = 0 } = await page.evaluate(() => navigator.storage.estimate());
    const quota = { origin: bench.origin, quotaSize: usage + room };
    await devtools.send('Storage.overrideQuotaForOrigin', quota);
  };
  const makeRoom = () => devtools.send('Storage.overrideQuotaForOrigin', { origin: bench.origin });

  // There is no database yet, and no room for one.
  await leaveRoom(0);
  expect(await setting(0)).toBeUndefined();
  await makeRoom();
  await expect.poll(() => setting(0)).toBe(0);

  expect(await store('a')).toBe(3000);
  for (const [ant, room] of [0, 2_000_000].entries()) {
    await leaveRoom(room);
    expect(await store('much longer')).toBe(0);
    expect(await setting(ant)).toBe(ant);
    await reload(page);
    expect(await stored()).toEqual({ ant, rows: 3000 });
  }

  await makeRoom();
  expect(await store('much longer')).toBe(3000);
  await context.close();
});

test('reloading again and again during writes loses nothing that was stored', async ({ page }) => {
  for (let count = 0; count < 15; count++) {
    const before = await page.evaluate(async (ant) => {
      const { database } = globalThis.storage;
      const found = await database.realmGetAll('SETTING_SCHEMA');
      await database.realmUpsert('SETTING_SCHEMA', { id: 1, ant });
      for (let id = 2; id < 9; id++) database.realmUpsert('SETTING_SCHEMA', { id, ant });
      return found?.[0]?.ant ?? -1;
    }, count);
    expect(before).toBe(count - 1);
    await reload(page);
  }
});

test('files can be written, listed, picked, read and downloaded', async ({ page }) => {
  const written = await page.evaluate(async () => {
    const { files } = globalThis.storage;
    const path = `${files.appFolder}/anna #1.vkey`;
    const missing = await files.pathExists(files.appFolder);
    await files.makeFolder(files.appFolder);
    await files.writeFile(path, 'first');
    await files.writeFile(path, '"שלום 👋"');
    return { path, missing, names: await files.listFiles(files.appFolder) };
  });
  expect(written).toMatchObject({ missing: false, names: ['anna #1.vkey'] });
  await reload(page);

  const chooser = page.waitForEvent('filechooser');
  const picked = page.evaluate(async () => {
    const document = await globalThis.storage.documentPicker.pickDocument(['*/*']);
    return document && [document.name, await globalThis.storage.files.readFile(document.address)];
  });
  const buffer = Buffer.from('"sealed"');
  await (await chooser).setFiles({ name: 'ben.vkey', mimeType: 'text/plain', buffer });
  expect(await picked).toEqual(['ben.vkey', '"sealed"']);

  const download = page.waitForEvent('download');
  await page.evaluate(
    (path) =>
      globalThis.storage.shareSheet.shareFile({ path, contentType: 'text/plain', title: 'Key' }),
    written.path,
  );
  const saved = await download;
  expect(saved.suggestedFilename()).toBe('anna #1.vkey');
  const chunks: Uint8Array[] = [];
  for await (const chunk of await saved.createReadStream()) chunks.push(chunk);
  expect(Buffer.concat(chunks).toString()).toBe('"שלום 👋"');
});
