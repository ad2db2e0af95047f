/*
 * Plays the game through its requests, from activities, spins and refills to fights, shields,
 * steps and leaderboards. Each test gets a new server from the hooks and signs in with `enter`.
 * Time passes through `wait` and luck is fixed with `setRandom`, so the exact numbers can be
 * checked. Refills are applied when a player makes a request, so tests call `enter` or another
 * request after waiting. The steps within a test build on one another and can't be reordered.
 */
import { REEL_CELLS } from '@/config/game/reelCells';
import { pairValue } from '@/rules/oneTimeValue';
import { type Game, refused, startGame } from '../testing/testGame';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});
afterEach(() => game.server.close());

test('an activity takes energy and ten minutes, and gives its reward once', async () => {
  const { gameApi, enter, wait } = game;
  const { me, user } = await enter('alice');
  const start = () => gameApi.apiGetActivities({ ...me, actionId: 100 });
  const claim = () => gameApi.apiGetReward(me);
  const cancel = () => gameApi.apiCancelActivities(me);

  await expect(claim()).rejects.toMatchObject(refused('NO_ACTIVITY'));
  await start();
  await expect(start()).rejects.toMatchObject(refused('ACTIVITY_RUNNING'));
  // Cancelling gives back the energy and the start as well: the limit is 10 again, not 9.
  expect((await cancel()).data.data).toMatchObject({
    energy: user.energy,
    activity: { active: false, startTime: 0, limit: 10 },
  });

  const started = (await start()).data.data;
  expect(started).toMatchObject({ energy: user.energy - 11, activity: { active: true, limit: 9 } });
  // One minute short of the ten, so the reward is still refused.
  await wait(9 * MINUTE);
  await expect(claim()).rejects.toMatchObject(refused('ACTIVITY_RUNNING'));
  // The phone's clock may run a little ahead.
  await wait(MINUTE - 900);
  // At 900 ms before the full ten minutes the activity already counts as finished. It can't be
  // cancelled now, so nobody gets the energy back for an activity whose reward is due.
  await expect(cancel()).rejects.toMatchObject(refused('ACTIVITY_FINISHED'));
  expect((await claim()).data.data).toMatchObject({
    dol: user.dol + 30,
    exp: { points: user.exp.points + 110 },
    activity: { active: false, startTime: 0, limit: 9 },
  });
  await expect(claim()).rejects.toMatchObject(refused('NO_ACTIVITY'));
  expect((await enter('alice')).user.activity.limit).toBe(9);
  // Half a day leads past midnight, and the first request of the new day sets the limit back to
  // 10.
  await wait(12 * HOUR);
  expect((await enter('alice')).user.activity.limit).toBe(10);
});

test('the reel uses free spins first, gives a prize for each, and free spins come back', async () => {
  const { gameApi, enter, setRandom, wait } = game;
  const { me, user } = await enter('alice');
  const spin = async (qtySpin: number) => (await gameApi.apiSpin({ ...me, qtySpin })).data.data;

  // Spins are made 1, 5 or 10 at a time in these tests; 3 is refused.
  await expect(spin(3)).rejects.toMatchObject(refused('WRONG_QUANTITY'));
  setRandom(0.1);
  const won = await spin(10);
  expect(won.result).toEqual({ number: 2, text: 'Dol +100' });
  // Alice had 18 free spins and used 10. The prize of 10 Dol counts for each of the ten spins,
  // which makes 100.
  expect([won.spin, won.dol]).toEqual([8, user.dol + 100]);
  // A draw just below 1 stops at the last cell, number 20. This spin is a free one too, which
  // leaves 7.
  setRandom(0.9999);
  expect(await spin(1)).toMatchObject({
    result: { number: 20, text: 'Jackpot!' },
    spinItem: { extraSpin: 125 },
  });
  setRandom(0);
  // Ten spins use the 7 free ones and then 3 of the extra ones, so 125 becomes 122.
  expect(await spin(10)).toMatchObject({
    spin: 0,
    spinItem: { extraSpin: 122 },
    result: { number: 1 },
  });

  await wait(2 * HOUR);
  const { user: rested } = await enter('alice');
  // Two refills have come, each with one spin and five energy.
  expect([rested.spin, rested.energy]).toEqual([2, user.energy + 10]);
  // This request gives the same numbers as signing in just did, since no further refill is due.
  expect((await gameApi.apiUpdateSpinEnergy(me)).data.data).toEqual({
    extraSpin: 122,
    spin: 2,
    energy: rested.energy,
  });
  await wait(100 * HOUR);
  const { user: full } = await enter('alice');
  // Far more than enough refills have passed, so both stand at their limits.
  expect([full.spin, full.energy]).toEqual([30, 160]);
});

test('looking in between puts off no refill, and energy beyond the limit stays', async () => {
  const { gameApi, enter, setRandom, wait } = game;
  const { me, user } = await enter('alice');
  // Four waits of 45 minutes make three hours, so three refills are due. If a look started the
  // hour anew, none would ever come, because each wait is shorter than an hour. `applyRefills`
  // therefore moves its time on by whole refills only and keeps the rest.
  for (let look = 1; look <= 4; look++) {
    await wait(45 * MINUTE);
    await enter('alice');
  }
  const { user: rested } = await enter('alice');
  expect([rested.spin, rested.energy]).toEqual([user.spin + 3, user.energy + 3 * 5]);

  const before = REEL_CELLS.slice(
    0,
    REEL_CELLS.findIndex(({ picture }) => picture === 'energy50'),
  );
  // Adds up the chances of the cells before the wanted one. Divided by 1000, the sum is the draw
  // at which that cell begins, so the test keeps working when cells change places.
  setRandom(before.reduce((sum, { chance }) => sum + chance, 0) / 1000);
  const won = (await gameApi.apiSpin({ ...me, qtySpin: 10 })).data.data;
  // Ten spins at 50 each give 500, which takes the energy far beyond 160.
  expect(won).toMatchObject({ result: { text: 'Energy +500' }, energy: rested.energy + 500 });
  await wait(HOUR);
  // A refill neither adds to energy beyond the limit nor cuts it back.
  expect((await enter('alice')).user.energy).toBe(won.energy);
});

test('the record tells when the next spin comes, and when the next day brings new activities', async () => {
  const { gameApi, enter, now, wait } = game;
  const { me, user } = await enter('alice');
  await gameApi.apiGetActivities({ ...me, actionId: 100 });
  const held = async () => {
    const { spin, activity } = (await enter('alice')).user;
    return [spin, activity.limit];
  };
  // Stops a minute before the promised time, where nothing may have changed yet. The next two
  // minutes step over it, and one spin appears.
  await wait(user.nextRefill - now() - MINUTE);
  expect(await held()).toEqual([18, 9]);
  await wait(2 * MINUTE);
  expect(await held()).toEqual([19, 9]);

  // `nextDay` was read at the start but is a point in time, so taking off the present time still
  // gives the right wait. Ten more refills come meanwhile, from 19 spins to 29.
  await wait(user.nextDay - now() - MINUTE);
  expect(await held()).toEqual([29, 9]);
  await wait(2 * MINUTE);
  expect(await held()).toEqual([30, 10]);
});

test('spins still come back after the clock was set back', async () => {
  const { gameApi, enter, wait } = game;
  const { me } = await enter('bruno');
  await wait(1000 * HOUR);
  // A request at the later time is needed, as it stores that time in the record as the last
  // refill.
  await gameApi.apiGetActivities({ ...me, actionId: 100 });
  await wait(-1000 * HOUR);
  // The requests before the next wait bring the stored time back to the present. Without them, the
  // hour that follows would not count as a refill.
  await gameApi.apiCancelActivities(me);
  await gameApi.apiSpin({ ...me, qtySpin: 10 });
  await wait(HOUR);
  // Bruno had 30 spins, used 10 and got one back.
  expect((await enter('bruno')).user).toMatchObject({ spin: 21, activity: { limit: 10 } });
});

test('the refusal for a player without any spins has a code of its own', async () => {
  const { me } = await game.enter('bruno');
  const spin = (qtySpin: number) => game.gameApi.apiSpin({ ...me, qtySpin });
  await spin(10);
  await spin(10);
  await spin(5);
  // Five of bruno's thirty spins are left, too few for ten but not none, so the code differs from
  // the one below.
  await expect(spin(10)).rejects.toMatchObject(refused('TOO_FEW_SPINS'));
  await spin(5);
  await expect(spin(1)).rejects.toMatchObject(refused('NO_SPINS'));
});

test('a fight costs spins and energy, and a lost one damages an item', async () => {
  const { gameApi, enter, setRandom } = game;
  const { me, user } = await enter('alice');
  const match = async (matchId: string) => (await gameApi.apiMatch({ ...me, matchId })).data.data;

  setRandom(0);
  const found = await match('any');
  expect(found.rival.items).toHaveLength(5);
  // Looking for a rival costs two spins, on top of the energy that the fight takes.
  expect([found.user.spin, found.user.energy]).toEqual([user.spin - 2, user.energy - 11]);

  // Alice is much stronger than bruno. Fighting a rival by name costs no spins.
  const won = await match('bruno');
  expect(won).toMatchObject({
    rival: { id: 'bruno', name: 'bruno' },
    user: { spin: user.spin - 2, rank: { level: 8 } },
    result: { rounds: { win: true }, points: 10, reward: 400 },
  });
  const { me: bruno } = await enter('bruno');
  // `match` sends alice's sign-in, so bruno needs a function of his own.
  const lose = async () => (await gameApi.apiMatch({ ...bruno, matchId: 'alice' })).data.data;
  const lost = await lose();
  expect(lost.result).toMatchObject({ rounds: { win: false }, points: 0, reward: 0 });
  expect(lost.result.damagedItem).toMatchObject({ id: 100, fightValue: 4 });
  // The damage must also show in the items that come back with the user, not just in the result.
  expect(lost.user.items?.[0]?.fightValue).toBe(4);

  // Nobody can fight themselves.
  await expect(match('alice')).rejects.toMatchObject(refused('NO_SUCH_RIVAL'));
  // Plain objects inherit a property of this name, so a careless lookup by name would find a rival
  // here.
  await expect(match('constructor')).rejects.toMatchObject(refused('NO_SUCH_RIVAL'));
  // Carol has yet to choose a character.
  await enter('carol');
  await expect(match('carol')).rejects.toMatchObject(refused('NO_SUCH_RIVAL'));
  // Bruno's attack came after this win, yet the win is still alice's newest line: being attacked
  // adds none, and neither do the refused fights.
  const [newest] = (await gameApi.apiHistory(me)).data.data;
  expect(newest).toEqual({
    kind: 'Reward',
    detail: 'Won against bruno',
    reward: { amount: 400 },
    change: 10,
  });
});

test('a shield protects the items of the loser', async () => {
  const { gameApi, enter, wait } = game;
  const { me } = await enter('alice');
  // The first row has the highest rank, a rival that alice loses to.
  const [best] = (await gameApi.apiLeaderBoard({ ...me, type: 'tier' })).data.data;
  const lose = async () => {
    const { data } = await gameApi.apiMatch({ ...me, matchId: best?.name ?? '' });
    return data.data.result;
  };
  expect(await lose()).toMatchObject({ rounds: { win: false }, points: -10 });
  // The shield saves the item but not the points, of which the loser still pays ten.
  expect((await lose()).damagedItem).toBeUndefined();
  await wait(HOUR);
  expect((await lose()).damagedItem).toMatchObject({ fightValue: 4 });
});

test('500 steps are claimed once for each section, 24 times a day', async () => {
  const { gameApi, gameEnvelope, enter, wait, now } = game;
  const { me, user } = await enter('alice');
  const { userId, token } = me;
  // Fills the first `full` of the 24 sections with 500 steps. `changes` comes last in the body, so
  // it can replace a field with a wrong one.
  const claim = async (full: number, changes: object = {}) => {
    const key = now();
    const walkArr = Array.from({ length: 24 }, (_, at) => (at < full ? 500 : 0));
    const body = { userId, token, otpKey: pairValue(userId, key), key, walkArr, ...changes };
    return (await gameApi.apiRewardWalk(gameEnvelope(body))).data.data;
  };

  // Two sections are new here, but a claim may add only one.
  await expect(claim(2)).rejects.toMatchObject(refused('WRONG_STEPS'));
  await expect(claim(1, { otpKey: 'made up' })).rejects.toMatchObject(refused('WRONG_KEY'));
  await expect(claim(1, { walkArr: [500] })).rejects.toMatchObject(refused('WRONG_STEPS'));
  expect(await claim(1)).toEqual({
    walkCount: 313,
    lastRewardTime: expect.any(Number),
    dailyRewardCount: 1,
  });
  // With the key of the first claim, it counts as the same one.
  const again = { key: now(), otpKey: pairValue(userId, now()) };
  // No time has passed, so both claims carry the key of the first and are answered like it, even
  // the one with a second section.
  for (const full of [1, 2]) expect((await claim(full)).dailyRewardCount).toBe(1);
  await wait(HOUR);
  expect((await claim(2, again)).dailyRewardCount).toBe(1);
  // These 23 claims, with the first one, make up the 24 of a day. The waits give each a key of its
  // own.
  for (let full = 2; full <= 24; full++) {
    await wait(5 * MINUTE);
    await claim(full);
  }
  // The answer to the last claim was lost, so the phone sends it again.
  expect((await claim(24)).dailyRewardCount).toBe(24);
  // A new key turns the same steps into a new claim, which is now one too many.
  await wait(MINUTE);
  await expect(claim(24)).rejects.toMatchObject(refused('WALK_LIMIT'));
  // 24 claims at 500 Dol make 12,000, so the repeated ones paid nothing.
  expect((await enter('alice')).user.dol).toBe(user.dol + 24 * 500);

  await wait(12 * HOUR);
  // On the new day the old key is refused instead of being answered as a repeat.
  await expect(claim(1, again)).rejects.toMatchObject(refused('WRONG_KEY'));
  expect((await claim(1)).dailyRewardCount).toBe(1);
});

test('leaderboards list the best first, and that of ranks ends with the user’s own row', async () => {
  const { gameApi, gameEnvelope, enter } = game;
  const { me } = await enter('alice');
  const list = async (type: string) => (await gameApi.apiLeaderBoard({ ...me, type })).data;

  const tier = await list('tier');
  expect(tier.type).toBe('tier');
  expect(tier.data).toHaveLength(100);
  // Alice's own row comes last, after the best 99.
  expect(tier.data.at(-1)).toMatchObject({ name: 'alice', tier: 8, value: 2150 });
  const best = tier.data.slice(0, 99);
  expect(best).toEqual([...best].sort((a, b) => b.tier - a.tier || b.value - a.value));
  // She is among the best as well. `find` meets that row first, and both must show the same
  // position.
  expect(tier.data.find(({ name }) => name === 'alice')?.position).toBe(tier.data.at(-1)?.position);

  const { data: values } = await list('value');
  // Unlike the list of ranks, this one isn't cut to a hundred rows.
  expect(values.length).toBeGreaterThan(100);
  expect(values.map(({ value }) => value)).toEqual(
    values.map(({ value }) => value).sort((a, b) => b - a),
  );
  await expect(list('other')).rejects.toMatchObject(refused('NO_SUCH_LIST'));

  const walks = await gameApi.apiLeaderBoardWalk(
    gameEnvelope({ userId: me.userId, token: me.token }),
  );
  const { list: walkers } = walks.data.data;
  expect(walkers.length).toBeGreaterThan(100);
  expect(walkers).toEqual([...walkers].sort((a, b) => b.walkCount - a.walkCount));
  expect(walkers).toContainEqual({ name: 'alice', walkCount: 312 });
});
