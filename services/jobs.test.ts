import { join } from 'node:path';
import { trelpingRoutes } from '@/api/contract/trelpingRoutes';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { settlementFee } from '@/rules/fees';
import { clockService } from './clock/service';
import { demoState } from './demo/state';
import { createJobRunner } from './jobs';
import { Refusal } from './server/refusal';
import { buildServer, listen } from './server/server';
import { openStateStore } from './server/stateStore';
import type { Trelpings } from './state';
import { newFolder } from './testing/newFolder';
import { startTestPhone } from './testing/testPhone';
import { newTrelping } from './trelping/trelpings';
import { readPurse } from './wallet/ledger';

jest.mock('@/rules/fees', () => ({
  ...jest.requireActual('@/rules/fees'),
  settlementFee: jest.fn(() => 1),
}));
const log = jest.spyOn(console, 'error').mockImplementation();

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
  const dataFile = join(await newFolder(), 'data.json');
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
});

test('a job that fails changes nothing, stops no other, and is not tried at every request', async () => {
  const start = Date.UTC(2026, 2, 4);
  const state = demoState(start);
  state.trelpings.bruno = [newTrelping(1, start)];
  const store = await openStateStore(state);
  const update = jest.spyOn(store, 'update');
  const runDueJobs = createJobRunner(store);
  // The first of several owners.
  const [owner = ''] = Object.keys(state.lands.earnings);
  const paid = () => readPurse(store.read().wallets, owner, 'cKova').entries.length;
  const before = paid();

  // The settlement is paid, but then the owner can't pay the fee.
  jest.mocked(settlementFee).mockReturnValueOnce(1).mockReturnValueOnce(1e9);
  const due = start + 7 * DAY_MS;
  for (let late = HOUR_MS; late < 2 * HOUR_MS; late += 60_000) await runDueJobs(due + late);
  expect(paid()).toBe(before);
  expect(store.read().trelpings.bruno).toMatchObject([{ processing: false, errorMemo: null }]);
  expect(log.mock.calls).toEqual([[expect.stringContaining(owner), expect.any(Refusal)]]);
  expect(update).toHaveBeenCalledTimes(1);

  await runDueJobs(due + 2 * HOUR_MS);
  expect(paid()).toBe(before + 2);
});

test('while the changes of jobs can not be stored, requests go on', async () => {
  const start = Date.UTC(2026, 2, 4);
  const state = demoState(start);
  state.trelpings.bruno = [newTrelping(1, start)];
  const store = await openStateStore(state);
  const runDueJobs = createJobRunner(store);
  const update = jest.spyOn(store, 'update').mockRejectedValue(new Error('The disk is full'));
  const restart = start + 8 * DAY_MS;
  for (const second of [0, 1, 2]) await runDueJobs(restart + second * 1000);
  expect(log).toHaveBeenCalledTimes(1);

  // However long the services had paused, what users wait for is soon carried out once there is room again.
  update.mockRestore();
  await runDueJobs(restart + HOUR_MS);
  expect(store.read().trelpings.bruno).toMatchObject([{ processing: false }]);
});
