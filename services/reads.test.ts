import { existsSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { newFolder } from './testing/newFolder';
import { startWithApi } from './testing/testApi';

test('requests that only read write nothing to disk', async () => {
  const dataFile = join(await newFolder(), 'data.json');
  const { server, api, landApi, gameApi, envelopeWithAppName, sessionOf } = await startWithApi({
    dataFile,
    // At midnight the player's record changes.
    now: Date.UTC(2026, 5, 1, 12),
  });
  const alice = await sessionOf('alice');
  const bruno = await sessionOf('bruno');
  const { userId, token } = alice;
  const landUser = { mainnetId: userId, token };
  const reads = {
    'own land': () => landApi.fetchMyLands(landUser),
    'the land user': () => landApi.signInLand(landUser),
    'the player': () => gameApi.apiGetUser({ ...alice, getItemData: 1 }),
    'the account': () => api.fetchAccountInfo(userId, token),
    'the attendance': () => api.fetchAttendanceRecord(userId, token),
    'a history': async () =>
      api.syncDorvikHistory(await envelopeWithAppName({ ...alice, timestamp: 0 })),
  };

  const writers: string[] = [];
  for (const [name, read] of Object.entries(reads)) {
    await rm(dataFile, { force: true });
    await read();
    if (existsSync(dataFile)) writers.push(name);
  }
  expect(writers).toEqual([]);
  await landApi.postSelectType({
    mainnetId: bruno.userId,
    token: bruno.token,
    selectType: 'USE_BLKOVA',
  });
  expect(existsSync(dataFile)).toBe(true);
  await server.close();
});
