import { experienceOf, rankPointsOf } from '@/rules/gameRules';
import type { Player } from '../state';
import { seeded } from './chance';
import { abilityOf, newCharacter } from './character';
import { contenders, matchingRival } from './contenders';
import { fight } from './fight';
import { changeRank, gainExperience } from './growth';
import { newPlayer } from './players';
import { CELLS, stopReel, takePrize } from './reel';
import { upgradeOdds } from './upgrades';

const newcomer = (): Player => ({ ...newPlayer(0), ...newCharacter(1) });

test('an upgrade is likelier to succeed than to cost a level, at every level', () => {
  for (let level = 1; level < 100; level++) {
    const { rise, fall } = upgradeOdds(level);
    expect(rise).toBeGreaterThan(2 * fall);
    expect(rise + fall).toBeLessThanOrEqual(1);
  }
});

test('the reel stops at every cell, mostly gives a prize, and wins fewer spins than it costs', () => {
  const random = seeded(1);
  const player = newcomer();
  const stops = Array.from({ length: 10_000 }, () => stopReel(random));
  const texts = stops.map((number) => takePrize(player, number, 1, 0));
  expect(new Set(stops).size).toBe(CELLS.length);
  expect(texts.filter((text) => text === 'Nothing this time').length).toBeLessThan(2_500);
  expect(player.spinItem.extraSpin).toBeLessThan(5_000);
  expect(player.dol).toBeGreaterThan(100_000);
});

test('all kinds of players win about half of the fights against rivals chosen for them', () => {
  const all = contenders({});
  const random = seeded(1);
  const average = { power: 60, agility: 60, intelligence: 60 };
  const strongman = { power: 160, agility: 10, intelligence: 10 };
  for (const points of [newcomer().points, average, strongman]) {
    const mine = abilityOf({ ...newcomer(), points });
    const fights = Array.from({ length: 2_000 }, () =>
      fight(mine, matchingRival(all, mine, random).ability, random),
    );
    const won = fights.filter(({ win }) => win).length / fights.length;
    expect(won).toBeGreaterThan(0.4);
    expect(won).toBeLessThan(0.7);
  }
});

test('points beyond a level or rank count towards the next, and lost points cost no rank', () => {
  const both = experienceOf(1) + experienceOf(2);
  const grown = gainExperience({ level: 1, points: 0, free: 1 }, both + 7);
  expect(grown).toEqual({ level: 3, points: 7, free: 9 });

  expect(changeRank({ level: 1, points: rankPointsOf(1) - 4 }, 10)).toEqual({
    level: 2,
    points: 6,
  });
  expect(changeRank({ level: 2, points: 6 }, -10)).toEqual({ level: 2, points: 0 });
  expect(changeRank({ level: 18, points: 9_999_999 }, 10).level).toBe(18);
});
