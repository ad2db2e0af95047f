/*
 * Checks the rules of the game by calling their functions directly, without a server. Some tests
 * go through every level or item, while others play thousands of spins or hundreds of fights and
 * check the shares. Those use `seeded`, so the random numbers are the same in each run and the
 * results don't waver. Players come from `newcomer`, a new object each time, because several of
 * the functions change the player they are given.
 */
import { TOP_ITEM_LEVEL } from '@/config/game/gameConstants';
import { GENDERS, ITEM_SLOTS, RANK_COUNT } from '@/config/game/gameIds';
import { REEL_CELLS } from '@/config/game/reelCells';
import { HOUR_MS } from '@/rules/dates';
import { experienceOf, rankPointsOf } from '@/rules/gameRules';
import type { Player } from '../state';
import { seeded } from './chance';
import { abilityOf, itemId, newCharacter } from './character';
import { contenders, matchingRival } from './contenders';
import { fight } from './fight';
import { changeRank, gainExperience } from './growth';
import { addHistoryRecord, newPlayer } from './players';
import { stopReel, takePrize } from './reel';
import { upgradeOdds } from './upgrades';

/** Where the items of somebody are who has played for an hour each day of a year. */
const REACHED_LEVEL = 22;

const newcomer = (): Player => ({ ...newPlayer(0), ...newCharacter(1) });

test('an upgrade is likelier to succeed than to cost a level, at every level', () => {
  // Stops at 99, since there is no upgrade from level 100.
  for (let level = 1; level < 100; level++) {
    const { rise, fall } = upgradeOdds(level);
    expect(rise).toBeGreaterThan(2 * fall);
    // What is left of 1 is the chance to fail without losing a level, so it can't be negative.
    expect(rise + fall).toBeLessThanOrEqual(1);
  }
  // There is no level below the first.
  expect(upgradeOdds(1).fall).toBe(0);
});

test('an item goes through all its pictures, from the plainest to the richest, at levels that players reach', () => {
  for (const gender of Object.values(GENDERS)) {
    for (const slot of ITEM_SLOTS) {
      const levels = Array.from({ length: REACHED_LEVEL }, (_, at) => at + 1);
      const pictures = levels.map((level) => itemId(slot, gender, level));
      const [first = 0] = pictures;
      const count = slot === 'glove' ? 5 : 9;
      // A set keeps the order in which values were first added. The comparison therefore fails if
      // a picture is left out, or if a later one comes too early.
      expect([...new Set(pictures)]).toEqual(Array.from({ length: count }, (_, at) => first + at));
      // The last picture is reached by level 22 and stays up to the highest level.
      expect(itemId(slot, gender, TOP_ITEM_LEVEL)).toBe(pictures.at(-1));
    }
  }
});

test('the reel stops at every cell, mostly gives a prize, and wins fewer spins than it costs', () => {
  const random = seeded(1);
  const player = newcomer();
  const stops = Array.from({ length: 10_000 }, () => stopReel(random));
  const texts = stops.map((number) => takePrize(player, number, 1, 0));
  expect(new Set(stops).size).toBe(REEL_CELLS.length);
  expect(texts.filter((text) => text === 'Nothing this time').length).toBeLessThan(2_500);
  // Each of the 10,000 spins is played singly, so the reel gives back less than half of what it
  // costs.
  expect(player.spinItem.extraSpin).toBeLessThan(5_000);
  expect(player.dol).toBeGreaterThan(100_000);
});

test('what the reel gives adds up with what the player has won before', () => {
  const [player, now] = [newcomer(), 1_000_000];
  // Numbers of cells as the reel counts them, from 1.
  const [shield, lucky] = [3, 7];
  // This one ended long ago.
  player.spinItem.shieldTime = 1;
  takePrize(player, shield, 1, now);
  takePrize(player, shield, 2, now);
  takePrize(player, lucky, 1, now);
  takePrize(player, lucky, 2, now);
  // The old shield is over, so the first hour counts from now and the next two are added to its
  // end. The charms add up in the same way, 1 and 2 to 3.
  expect(player.spinItem).toEqual({ extraSpin: 0, shieldTime: now + 3 * HOUR_MS, lucky: 3 });
});

test('a player wins a round that is even', () => {
  const mine = abilityOf(newcomer());
  const even = [50, 50, 50];
  // Nobody is stronger and the draws are equal, so all three values stand at 50 and the player is
  // given the win.
  expect(fight(mine, mine, () => 0)).toEqual({ win: true, user: even, opponent: even });
});

test('whoever grows stronger wins more fights, until the next rank brings stronger rivals', () => {
  const all = contenders({});
  const random = seeded(1);
  /** The part of 300 fights that is won, with abilities of this many points each. */
  const wins = (points: number, level: number) => {
    const mine = abilityOf({
      ...newcomer(),
      points: { power: points, agility: points, intelligence: points },
    });
    const fights = Array.from({ length: 300 }, () =>
      fight(mine, matchingRival(all, { level, points: 0 }, random).ability, random),
    );
    return fights.filter(({ win }) => win).length / fights.length;
  };
  // The margin of 0.1 means at least 30 of the 300 fights, so a small difference doesn't pass.
  expect(wins(50, 5)).toBeGreaterThan(wins(50, 10) + 0.1);
  expect(wins(30, 4)).toBeGreaterThan(wins(15, 4) + 0.1);
  // A newcomer has a fair chance, and so has a strong player in the highest rank.
  expect(wins(newcomer().points.power, 1)).toBeGreaterThan(0.4);
  expect(wins(200, RANK_COUNT)).toBeGreaterThan(0.4);
});

test('points beyond a level or rank count towards the next, and lost points cost no rank', () => {
  const both = experienceOf(1) + experienceOf(2);
  const grown = gainExperience({ level: 1, points: 0, free: 1 }, both + 7);
  // The points pay for two levels at once and 7 are left. Each level brings four free points, so 1
  // becomes 9.
  expect(grown).toEqual({ level: 3, points: 7, free: 9 });

  // Four points were missing and ten are won, so six remain in the new rank.
  expect(changeRank({ level: 1, points: rankPointsOf(1) - 4 }, 10)).toEqual({
    level: 2,
    points: 6,
  });
  // Six points less ten would be below zero, so the points stop at 0 and the rank stays.
  expect(changeRank({ level: 2, points: 6 }, -10)).toEqual({ level: 2, points: 0 });
  // Rank 18 is kept however many points there are.
  expect(changeRank({ level: 18, points: 9_999_999 }, 10).level).toBe(18);

  // Exactly as many points as a level or a rank needs are enough.
  expect(gainExperience({ level: 1, points: 0, free: 0 }, experienceOf(1)).level).toBe(2);
  expect(changeRank({ level: 1, points: 0 }, rankPointsOf(1)).level).toBe(2);
});

test('a player’s history keeps the last hundred lines, the newest first', () => {
  const player = newcomer();
  for (let change = 1; change <= 101; change++) {
    addHistoryRecord(player, { kind: 'Fight', detail: '', reward: { amount: 0 }, change });
  }
  // With 101 lines added, the first one has been dropped and the last stands in front.
  expect([player.history.length, player.history[0]?.change]).toEqual([100, 101]);
});
