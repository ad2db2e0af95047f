import { buildingPrice } from '@/rules/gameRules';
import { type Game, refused, startGame } from '../testing/testGame';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});
afterEach(() => game.server.close());

const [BOX, SPINS, ENERGY] = [1, 2, 3];

test('spins and energy are paid from the wallet, and show in its history', async () => {
  const { gameApi, api, enter, envelopeAlt } = game;
  const { me, user } = await enter('alice');
  await gameApi.apiBuyItem({ ...me, itemId: SPINS, quantity: 10 });
  const { data } = await gameApi.apiBuyItem({ ...me, itemId: ENERGY, quantity: 3 });
  expect(data.data).toEqual({
    spinItem: { ...user.spinItem, extraSpin: user.spinItem.extraSpin + 10 },
    energy: user.energy + 3,
    zibu: user.zibu - 2 - 30,
  });

  const { userId, token } = me;
  const wallet = await api.fetchZibuBalance(await envelopeAlt({ userId, token }));
  expect(wallet.data.data.balance).toBe(data.data.zibu);
  const since = { userId, token, timestamp: game.now() - 1 };
  const history = await api.syncHistoryByKind('zibu', await game.envelopeWithAppName(since));
  expect(history.data.data).toMatchObject({
    rows: [
      { amount: 30, from: 'alice', memo: 'Game: 3 energy' },
      { amount: 2, from: 'alice', memo: 'Game: 10 spins' },
    ],
  });
});

test.each([
  ['a negative number of spins', SPINS, -5, 'WRONG_QUANTITY'],
  ['a part of a pack of spins', SPINS, 7, 'WRONG_QUANTITY'],
  ['more spins than the user can pay', SPINS, 1_000_000, 'TOO_LITTLE_ZIBU'],
  ['half a unit of energy', ENERGY, 0.5, 'WRONG_QUANTITY'],
  ['more energy than the player can have', ENERGY, 69, 'WRONG_QUANTITY'],
  ['several beauty boxes at once', BOX, 12, 'NO_SUCH_ITEM'],
  ['an item that the shop does not have', 99, 1, 'NO_SUCH_ITEM'],
])('refuses to sell %s', async (_, itemId, quantity, code) => {
  const { gameApi, enter } = game;
  const { me, user } = await enter('alice');
  await expect(gameApi.apiBuyItem({ ...me, itemId, quantity })).rejects.toMatchObject(
    refused(code),
  );
  expect((await enter('alice')).user).toEqual(user);
});

test('a beauty box contains a look that the character does not have', async () => {
  const { gameApi, enter, setRandom } = game;
  const { me, user } = await enter('bruno');
  const buy = (gender: number) => gameApi.apiBuyBeauty({ ...me, gender, itemId: BOX });
  await expect(buy(2)).rejects.toMatchObject(refused('OTHER_CHARACTER'));
  const first = (await buy(1)).data.data;
  expect(first).toMatchObject({ itemId: 101, beauty: { face: 101 }, zibu: user.zibu - 10 });
  expect((await buy(1)).data.data.itemId).toBe(100);
  setRandom(0.999);
  expect((await buy(1)).data.data.beauty).toEqual({ gender: 1, face: 100, hair: 200, skin: 304 });
});

test('buildings are bought one after the other, and two quick requests buy one', async () => {
  const { gameApi, enter } = game;
  const { me, user } = await enter('alice');
  const buy = (buildingId: number) => gameApi.apiUpgradeBuilding({ ...me, buildingId });
  await expect(buy(105)).rejects.toMatchObject(refused('NOT_NEXT_BUILDING'));
  const [first, second] = await Promise.allSettled([buy(104), buy(104)]);
  expect(first).toMatchObject({
    value: {
      data: { data: { buildings: [104, 103, 102, 101, 100], dol: user.dol - buildingPrice(103) } },
    },
  });
  expect(second).toMatchObject({ reason: refused('OWN_BUILDING') });
  await expect(buy(105)).rejects.toMatchObject(refused('TOO_LITTLE_DOL'));
});
