import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { trelpingRoutes } from '@/api/contract/trelpingRoutes';
import { clockService } from './clock/service';
import { demoState } from './demo/state';
import { buildServer, listen } from './server/server';
import { openStateStore } from './server/stateStore';
import type { Trelpings } from './state';
import { startTestPhone } from './testing/testPhone';

test('requests don’t go through all Trelpings each time', async () => {
  const now = Date.UTC(2026, 2, 4, 12);
  const state = demoState(now);
  const ownKeys = jest.fn(Reflect.ownKeys);
  const trelpings = new Proxy<Trelpings>(state.trelpings, { ownKeys });
  const store = await openStateStore({ ...state, trelpings });
  const server = await listen(buildServer({ services: [clockService], store, now }), 0);
  for (let request = 0; request < 5; request++) {
    expect((await fetch(server.origin + clockService.at)).status).toBe(200);
  }
  expect(ownKeys).toHaveBeenCalledTimes(1);
  await server.close();
});

test('what a user waits for is carried out after a restart too', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'velmora-'));
  const dataFile = join(folder, 'data.json');
  const before = await startTestPhone(dataFile);
  const { token } = await before.signIn('bruno', 'bruno2026');
  const session = { userId: 'bruno', token };
  await before.ask(trelpingRoutes.request, session);
  await before.close();

  const after = await startTestPhone(dataFile);
  const isWaiting = async () => {
    const { data } = await after.ask(trelpingRoutes.list, { ...session, offset: 0, count: 1 });
    return data[0]?.processing;
  };
  expect(await isWaiting()).toBe(true);
  await after.wait(60_000);
  expect(await isWaiting()).toBe(false);
  await after.close();
  await rm(folder, { recursive: true });
});
