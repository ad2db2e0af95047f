/*
 * Checks why a player can't fight now and when a waiting player can. Both tables start from a
 * player who has just enough of everything, and each row changes only what it is about.
 */
import type { GameItem } from '@/api/contract/gameRecords';
import { HOUR_MS } from './dates';
import { fightObstacle, timeOfFight } from './fightRules';

const items = (...conditions: number[]): GameItem[] =>
  conditions.map((fightValue, id) => ({
    id,
    class: 'items',
    type: 'hat',
    level: 1,
    hide: false,
    fightValue,
  }));

/** The twelfth rank, in which a fight costs 45 energy. */
const player = {
  items: items(0, 0, 0, 0, 1),
  energy: 45,
  spin: 1,
  spinItem: { extraSpin: 1, shieldTime: 0, lucky: 0 },
  exp: { level: 200, points: 0, free: 0 },
  rank: { level: 12, points: 0 },
};
/**
 * One extra spin remains, one short of the two that finding a rival takes.
 */
const noSpins = { spin: 0, spinItem: { ...player.spinItem, extraSpin: 1 } };
/**
 * At rank 1 a fight costs 1 energy, so only the tenth of level 200, which is 20, can stop this
 * player.
 */
const beginner = { rank: { level: 1, points: 0 } };

// Rows that break two rules at once fix which reason is told first: worn-out items before missing
// energy, and missing energy before missing spins.
test.each([
  ['has just enough of everything', {}, false, undefined],
  ['has only worn-out items', { items: items(0, 0, 0, 0, 0), energy: 0 }, false, 'worn out'],
  ['has no energy', { energy: 0, ...noSpins }, false, 'no energy'],
  ['lacks a spin', noSpins, false, '2 spins'],
  ['lacks a spin, but has a rival', noSpins, true, undefined],
  ['is too tired for the level', { ...beginner, energy: 19 }, false, 'too little energy'],
  ['has a tenth of the level in energy', { ...beginner, energy: 20 }, false, undefined],
  ['lacks the energy that the rank costs', { energy: 44 }, true, '45 energy'],
])('a player who %s', (_, change, isNamed, reason) => {
  const message = fightObstacle({ ...player, ...change }, isNamed)?.message;
  if (reason) expect(message).toContain(reason);
  else expect(message).toBeUndefined();
});

/**
 * Times count from 0: the next refill comes at hour 10, the next day at hour 20.
 */
const clock = { nextRefill: 10 * HOUR_MS, nextDay: 20 * HOUR_MS };

// The first refill comes at nextRefill and the others an hour apart. 5 missing energy at 2 an hour
// take three refills, so hour 12. Where several things are missing, the latest time counts.
test.each([
  ['has everything', {}, false, 0],
  ['has no spins left', { spin: 0, spinItem: undefined }, false, 11 * HOUR_MS],
  ['has a rival, who takes no spins', { spin: 0, spinItem: undefined }, true, 0],
  // The first home brings back 2 energy an hour, the fourth 5.
  ['lacks 5 energy', { energy: 40 }, false, 12 * HOUR_MS],
  ['lacks 5 energy in a better home', { energy: 40, buildings: [103, 102] }, false, 10 * HOUR_MS],
  ['lacks energy and a spin', { energy: 40, ...noSpins }, false, 12 * HOUR_MS],
  ['has only worn-out items', { items: items(0, 0) }, false, 20 * HOUR_MS],
  ['needs more than the home holds', { rank: { level: 18, points: 0 } }, false, Infinity],
])('a player who %s knows when the next fight can be', (_, change, isNamed, time) => {
  expect(timeOfFight({ ...player, ...clock, ...change }, isNamed)).toBe(time);
});
