import { readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Done, IDEMPOTENCY_KEY, route } from '@/api/contract/route';
import { demoState } from '../demo/state';
import { services, startServices } from '../start';
import { newFolder } from '../testing/newFolder';
import { buildServer, listen } from './server';
import { type Operation, on } from './service';
import { openStateStore } from './stateStore';

let folder: string;
beforeEach(async () => {
  folder = await newFolder();
});

describe('the stored data', () => {
  const add = (amount: number) => (state: { sum: number }) => {
    state.sum += amount;
    if (amount < 0) throw new Error('refused');
    return state.sum;
  };

  test('keeps every change after a restart, but none of a refused request', async () => {
    const file = join(folder, 'deep', 'data.json');
    const store = await openStateStore({ sum: 0 }, file);
    const outcomes = await Promise.allSettled([1, -5, 2, 3].map((n) => store.update(add(n))));
    expect(outcomes.map((one) => (one.status === 'fulfilled' ? one.value.result : 'none'))).toEqual(
      [1, 'none', 3, 6],
    );
    expect((await openStateStore({ sum: 0, later: 'added' }, file)).read()).toEqual({
      sum: 6,
      later: 'added',
    });
    // It holds the sessions of all accounts, so no other user of the machine may read it.
    expect((await stat(file)).mode & 0o077).toBe(0);
  });

  test('tells a change from a read that waited for one, and when all is written', async () => {
    const file = join(folder, 'data.json');
    const store = await openStateStore({ sum: 0 }, file);
    const changes = Promise.all([store.update(add(1)), store.update(({ sum }) => sum)]);
    await store.idle();
    expect(JSON.parse(await readFile(file, 'utf8'))).toEqual({ sum: 1 });
    expect(await changes).toEqual([
      { result: 1, hasChanged: true },
      { result: 1, hasChanged: false },
    ]);
  });

  test('stays as it is when the disk can not be written', async () => {
    const file = join(folder, 'data.json');
    const store = await openStateStore({ sum: 0 }, file);
    await store.update(add(1));
    await rm(folder, { recursive: true });
    await expect(store.update(add(1))).rejects.toThrow('ENOENT');
    expect(store.read()).toEqual({ sum: 1 });
  });

  test.each(['{"sum": 4', '[]', 'null', ''])(
    'starts again, and keeps the damaged file: %s',
    async (text) => {
      const file = join(folder, 'data.json');
      await writeFile(file, text);
      const warned = jest.spyOn(console, 'warn').mockImplementation();
      expect((await openStateStore({ sum: 0 }, file)).read()).toEqual({ sum: 0 });
      expect(warned).toHaveBeenCalled();
      warned.mockRestore();
      const [aside = ''] = await readdir(folder);
      expect(await readFile(join(folder, aside), 'utf8')).toBe(text);
    },
  );

  test('is not replaced when the file can not be read', async () => {
    await expect(openStateStore({ sum: 0 }, folder)).rejects.toThrow('EISDIR');
  });
});

test.each([
  ['no JSON', 'plain', 400],
  ['a list', '[]', 400],
  ['a missing field', '{"userId":"alice"}', 400],
  ['a field of another kind', '{"userId":"alice","token":7}', 400],
  ['a text that is too long', `{"userId":"${'x'.repeat(2000)}","token":"7"}`, 400],
  ['too much', `{"userId":"${'x'.repeat(300_000)}"}`, 413],
  ['endless lists', `{"userId":"a","token":"7","x":${'['.repeat(5000)}${']'.repeat(5000)}}`, 400],
])('a body with %s is refused with a message', async (_, body, status) => {
  const server = await startServices({ port: 0 });
  const headers = { [IDEMPOTENCY_KEY]: 'key' };
  const answer = await fetch(`${server.origin}/api/main/score`, { method: 'POST', headers, body });
  expect(answer.status).toBe(status);
  expect(await answer.json()).toEqual({ success: false, message: expect.any(String) });
  // The same connection serves the next requests too.
  for (let next = 0; next < 3; next++) {
    expect((await fetch(`${server.origin}/api/clock`)).status).toBe(200);
  }
  await server.close();
});

test('a connection that breaks within the body is no failure of the services', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const now = Date.UTC(2026, 2, 4, 12);
  const app = buildServer({ services, store: await openStateStore(demoState(now)), now });
  const body = new ReadableStream({
    pull(phone) {
      phone.error(new Error('aborted'));
    },
  });
  const sent = { method: 'POST', body, duplex: 'half' };
  expect((await app.request('http://localhost/api/main/score', sent)).status).toBe(400);
  expect(logged).not.toHaveBeenCalled();
  logged.mockRestore();
});

test('other sites can’t show the app or the sent messages in a frame', async () => {
  const server = await startServices({ port: 0, webFolder: folder });
  for (const path of ['/', '/app/', '/outbox', '/frame/page.js']) {
    const { headers } = await fetch(server.origin + path);
    expect([path, headers.get('Content-Security-Policy')]).toEqual([
      path,
      "frame-ancestors 'self'",
    ]);
  }
  await server.close();
});

/** Services with one operation. */
async function listenWith(operation: Operation) {
  const now = Date.UTC(2026, 2, 4, 12);
  const store = await openStateStore(demoState(now));
  return listen(
    buildServer({ services: [{ at: '/api', operations: [operation] }], store, now }),
    0,
  );
}

test.each([
  ['a long answer is compressed', 2000, 'gzip'],
  ['a short one is not', 20, null],
])('%s', async (_, length, encoding) => {
  const message = 'é'.repeat(length);
  const server = await listenWith(
    on(route<Done>()('/list', {}), () => ({ success: true, message })),
  );
  const answer = await fetch(`${server.origin}/api/list`);
  expect(answer.headers.get('Content-Encoding')).toBe(encoding);
  expect(await answer.json()).toEqual({ success: true, message });
  await server.close();
});

test('a body that was encrypted with another passphrase is refused', async () => {
  const { encryptWithKey } = await import('@/rules/passphraseCipher');
  const server = await startServices({ port: 0 });
  for (const data of [null, 'AAAA', encryptWithKey('{}', 'another')]) {
    const answer = await fetch(`${server.origin}/api/wallet/balance`, {
      method: 'POST',
      body: JSON.stringify({ app: 'velmora', data }),
    });
    expect(answer.status).toBe(400);
  }
  await server.close();
});

test('the test controls answer only if they are turned on', async () => {
  const server = await startServices({ port: 0 });
  const answer = await fetch(`${server.origin}/test/clock`, { method: 'POST', body: '{"now":0}' });
  expect(answer.status).toBe(404);
  await server.close();
});
