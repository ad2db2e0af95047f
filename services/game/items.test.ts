/*
 * Checks, through requests to a freshly started game, what upgrading, repairing and hiding items
 * and adding ability points do to a player's record. The hooks start a server before a test and
 * close it afterwards, and the upgrade tests swap it for one with a set number of charms. A test
 * signs in with `enter`, spreads `me` into its requests and compares the answers with the `user`
 * it read first.
 */
import { HOUR_MS } from '@/rules/dates';
import { type Game, refused, startGame } from '../testing/testGame';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});
afterEach(() => game.server.close());

/** Starts with so many lucky charms. */
async function startWithCharms(lucky: number): Promise<Game> {
  // The hook has already started a game, and `afterEach` closes only the one that `game` holds at
  // the end, so this one must be closed before it is replaced.
  await game.server.close();
  game = await startGame({ spinItem: { extraSpin: 0, shieldTime: 0, lucky } });
  return game;
}

test('an upgrade always costs its price, and if it fails it may cost a level too', async () => {
  const { gameApi, enter, setRandom } = await startWithCharms(0);
  const { me, user } = await enter('alice');
  // The shirt has level 24, from which 40 of 100 upgrades succeed.
  const upgrade = async (drawn: number) => {
    setRandom(drawn);
    const body = { ...me, itemClass: 'items', itemIndex: 0 };
    const { dol, items, upgrade } = (await gameApi.apiUpgradesItem(body)).data.data;
    expect(items[0]).toEqual(upgrade.item);
    return [upgrade.result, upgrade.item.level, upgrade.item.id, dol];
  };
  // The price is the cube of the level before the attempt: 13,824 for level 24, then 15,625 for
  // level 25, then 13,824 again after the fall.
  expect(await upgrade(0.39)).toEqual(['success', 25, 158, user.dol - 24 ** 3]);
  expect(await upgrade(0.54)).toEqual(['failDown', 24, 158, user.dol - 24 ** 3 - 25 ** 3]);
  expect(await upgrade(0.56)).toEqual(['fail', 24, 158, user.dol - 2 * 24 ** 3 - 25 ** 3]);
  const { user: after } = await enter('alice');
  // The shirt is back at level 24, so the abilities must be back where they began.
  expect(after.ability).toEqual(user.ability);
});

test('a lucky charm is used up where a failed upgrade would cost a level', async () => {
  const { gameApi, enter, setRandom } = await startWithCharms(1);
  const { me } = await enter('alice');
  const upgrade = async (drawn: number) => {
    setRandom(drawn);
    const body = { ...me, itemClass: 'items', itemIndex: 0 };
    const { spinItem, upgrade } = (await gameApi.apiUpgradesItem(body)).data.data;
    return [upgrade.result, upgrade.item.level, upgrade.usedCharm, spinItem?.lucky];
  };
  // Both draws miss the 0.40 needed to succeed. 0.41 lies in the part that costs a level, 0.99
  // beyond it.
  const [fails, falls] = [0.99, 0.41];
  expect(await upgrade(fails)).toEqual(['fail', 24, false, 1]);
  expect(await upgrade(falls)).toEqual(['fail', 24, true, 0]);
  // With no charm left, the same draw now takes the shirt from 24 to 23.
  expect(await upgrade(falls)).toEqual(['failDown', 23, false, 0]);
});

test.each([
  ['an item that is not there', 'items', -1, 'NO_SUCH_ITEM'],
  ['half an item', 'items', 0.5, 'NO_SUCH_ITEM'],
  ['an item of another list', 'buildings', 0, 'NO_SUCH_ITEM'],
  ['a worn-out item', 'items', 3, 'WORN_OUT'],
])('refuses to upgrade %s', async (_, itemClass, itemIndex, code) => {
  const { me } = await game.enter('alice');
  await expect(game.gameApi.apiUpgradesItem({ ...me, itemClass, itemIndex })).rejects.toMatchObject(
    refused(code),
  );
});

test('a repaired item adds to the abilities again', async () => {
  const { gameApi, enter } = game;
  const { me, user } = await enter('alice');
  const repair = () => gameApi.apiRepairItem({ ...me, itemClass: 'items', itemType: 'hat' });
  const { ability, items, user: paid } = (await repair()).data.data;
  expect(items[3]).toMatchObject({ type: 'hat', level: 9, fightValue: 5 });
  // Worn out, the hat added nothing. Repaired, it adds its level, 9.
  expect(ability.intelligence).toBe(user.ability.intelligence + 9);
  expect(paid.zibu).toBe(user.zibu - 0.5);
  await expect(repair()).rejects.toMatchObject(refused('WHOLE'));
});

test('each new day mends a worn-out item a little, so that a player without Zibu can go on', async () => {
  const { enter, wait } = game;
  const conditions = async () =>
    (await enter('alice')).user.items.map(({ fightValue }) => fightValue);
  const [shirt, pant, shoes, hat, glove] = await conditions();
  expect(hat).toBe(0);
  // The second day shows that the mending doesn't add up: it lifts a condition of 0 to 1 and
  // leaves the rest alone.
  for (let day = 1; day <= 2; day++) {
    await wait(24 * HOUR_MS);
    expect(await conditions()).toEqual([shirt, pant, shoes, 1, glove]);
  }
});

test('only free points can be added to abilities', async () => {
  const { gameApi, enter } = game;
  const { me, user } = await enter('alice');
  const give = (abilityPower: number, abilityAgility: number, abilityIntelligence: number) =>
    gameApi.apiUpgradesAbility({ ...me, abilityPower, abilityAgility, abilityIntelligence });
  // Alice has three free points, so four are too many.
  await expect(give(2, 2, 0)).rejects.toMatchObject(refused('TOO_FEW_POINTS'));
  // These add up to exactly three, so only a check of each number by itself can refuse them.
  await expect(give(5, -2, 0)).rejects.toMatchObject(refused('WRONG_POINTS'));
  await expect(give(0, 0, 0)).rejects.toMatchObject(refused('WRONG_POINTS'));
  const { ability, exp } = (await give(1, 0, 1)).data.data;
  expect(exp.free).toBe(1);
  expect(ability).toEqual({
    ...user.ability,
    power: user.ability.power + 1,
    intelligence: user.ability.intelligence + 1,
  });
});

test('the hat can be hidden and shown again, but not the shirt', async () => {
  const { me } = await game.enter('alice');
  const toggle = async (itemType: string) =>
    (await game.gameApi.apiHideItem({ ...me, itemType })).data.data.items[3]?.hide;
  // The calls run one after the other, so the second undoes the first.
  expect([await toggle('hat'), await toggle('hat')]).toEqual([true, false]);
  await expect(toggle('shirt')).rejects.toMatchObject(refused('NOT_HIDEABLE'));
});
