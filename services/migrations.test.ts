import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { demoState } from './demo/state';
import { startServices } from './start';
import type { ServiceState } from './state';
import { newFolder } from './testing/newFolder';
import { startWithApi } from './testing/testApi';

const NOON = Date.UTC(2026, 5, 1, 12);

let folder: string;
beforeEach(async () => {
  folder = await newFolder();
});

test('data from when land had coins of its own keep them, as lKova, and owners earn from now on', async () => {
  const { earnings: _, ...lands } = demoState(NOON).lands;
  const purse = { reserved: 0, entries: [] };
  const purses = {
    alice: { landKova: { ...purse, balance: 95_000_000_000 }, lbKova: { ...purse, balance: 7 } },
    Orbisfeld: { landKova: { ...purse, balance: -95_000_000_000 } },
  };
  const wallets = { alice: { lKova: { ...purse, balance: 320_000_000 } } };
  const file = join(folder, 'data.json');
  await writeFile(file, JSON.stringify({ wallets, lands: { ...lands, purses } }));

  const read = async (): Promise<ServiceState> => JSON.parse(await readFile(file, 'utf8'));
  // The second start finds nothing to do.
  for (let start = 0; start < 2; start += 1) {
    await (await startServices({ port: 0, dataFile: file, now: NOON + start })).close();
    const state = await read();
    expect(state.wallets.alice?.lKova).toMatchObject({
      balance: 95_320_000_000,
      entries: [{ from: 'Orbisfeld', amount: 95_000_000_000, created: NOON }],
    });
    expect(state.lands.purses).toEqual({
      alice: { lbKova: { ...purse, balance: 7 } },
      Orbisfeld: {},
    });
    expect(state.lands.earnings.alice).toEqual({ since: Date.UTC(2026, 5, 1), days: [] });
  }
});

test('whoever had chosen a type of land when that brought nothing may choose again, once', async () => {
  const { earnings: _, ...lands } = demoState(NOON).lands;
  const bruno = { ...lands.members.bruno, chosenType: 'USE_BLKOVA' };
  const file = join(folder, 'data.json');
  await writeFile(
    file,
    JSON.stringify({ lands: { ...lands, members: { ...lands.members, bruno } } }),
  );

  for (const isChosen of [false, true]) {
    const { server, landApi, sessionOf } = await startWithApi({ dataFile: file, now: NOON });
    const { userId, token } = await sessionOf('bruno');
    const session = { mainnetId: userId, token };
    expect((await landApi.signInLand(session)).data).toMatchObject({
      selectTypeEnabled: true,
      selectTypeDone: isChosen,
    });
    await landApi.postSelectType({ ...session, selectType: 'USE_50_PERCENT_ORBISFELD' });
    // Three to begin with, and two for the choice.
    expect((await landApi.signInLand(session)).purchaseRecord?.quantity).toBe(5);
    await server.close();
  }
});

test('players from when an item changed its look more rarely wear what its level brings', async () => {
  const { game } = demoState(NOON);
  const worn = game.alice?.items.map(({ id }) => id);
  for (const item of game.alice?.items ?? []) item.id = 150;
  const file = join(folder, 'data.json');
  await writeFile(file, JSON.stringify({ game }));
  await (await startServices({ port: 0, dataFile: file, now: NOON })).close();
  const stored: ServiceState = JSON.parse(await readFile(file, 'utf8'));
  expect(stored.game.alice?.items.map(({ id }) => id)).toEqual(worn);
  // Whoever has yet to choose a character wears nothing.
  expect(stored.game.carol?.items ?? []).toEqual([]);
});

test('a confirmed number from when it was stored as it is becomes a hash, and stays its owner’s', async () => {
  const { accounts } = demoState(NOON);
  const phone = { number: '+4915112345678', isConfirmed: true };
  const alice = { ...accounts.alice, phone };
  const file = join(folder, 'data.json');
  await writeFile(file, JSON.stringify({ accounts: { ...accounts, alice } }));
  const { server, sessionOf } = await startWithApi({ dataFile: file });
  expect(await readFile(file, 'utf8')).not.toContain(phone.number);

  const { submitPhoneNumber } = await import('@/api/phoneOtpApi');
  const { userId, token } = await sessionOf('bruno');
  expect(await submitPhoneNumber(userId, token, phone.number, 'DE')).toMatchObject({
    message: 'This number belongs to another account.',
  });
  await server.close();
});
