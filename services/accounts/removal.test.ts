import { mkdir, readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { demoKeys } from '../demo/credentials';
import { newFolder } from '../testing/newFolder';
import { startWithApi } from '../testing/testApi';

/** All keys of the stored data, at any depth, and the IDs of all witnesses. */
const ownersIn = (value: unknown): unknown[] =>
  typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, inner]) => [
        key,
        ...(key === 'witness' ? [inner] : []),
        ...ownersIn(inner),
      ])
    : [];

test('a new user with the ID of a removed account finds nothing of the former one', async () => {
  const folder = await newFolder();
  const dataFile = join(folder, 'data.json');
  const { api, server, sessionOf } = await startWithApi({ dataFile });
  const { exchangeApi } = await import('@/api/exchangeApi');
  const session = await sessionOf('alice');
  const { token } = session;
  await exchangeApi.exchange({ from: 'gKova', to: 'zibu' }, { ...session, amount: 10 }, 'order');
  const otpKey = oneTimeValue('alice', Date.now());
  const photos = join(folder, 'photos');
  await mkdir(join(photos, 'alice'), { recursive: true });
  for (const [value, password] of [
    [otpKey, 'wrong2026'],
    ['guessed', 'alice2026'],
  ] as const) {
    await expect(api.deleteAccount('alice', token, value, password)).rejects.toMatchObject({
      response: { status: 403 },
    });
  }
  await api.deleteAccount('alice', token, otpKey, 'alice2026');
  expect(await readdir(photos)).toEqual([]);
  expect(ownersIn(JSON.parse(await readFile(dataFile, 'utf8')))).not.toContain('alice');

  const { data } = await api.registerNonKyc({
    userId: 'alice',
    publicKey: demoKeys('somebody else').publicKey,
    fcmToken: 'none',
    appName: 'velmora',
    appVersion: '1.0.7',
    pass: 'secret123',
    otpKey,
  });
  const list = await api.fetchInvitedList({ data: { userId: 'alice', token: data.data.token } });
  expect(list.data.data).toEqual([]);
  await server.close();
});
