/*
 * Checks the rounding and limits of the game's formulas: experience by level, an item's abilities
 * and the energy that can be bought.
 */
import { energyRoom, experienceOf, itemAbility } from './gameRules';

test('the experience that a level needs doubles with every second level', () => {
  // Fractions are cut off: level 2 needs 141, not 141.4.
  expect([1, 2, 3, 4, 5].map(experienceOf)).toEqual([100, 141, 200, 282, 400]);
});

// What is left after dividing by three goes to intelligence first, then to agility: level 11 gives
// 3, 4 and 4.
test.each([
  [1, [0, 0, 1]],
  [2, [0, 1, 1]],
  [10, [3, 3, 4]],
  [11, [3, 4, 4]],
  [12, [4, 4, 4]],
])('a shirt of level %d adds its level to the abilities, split as %j', (level, split) => {
  const { power, agility, intelligence } = itemAbility('shirt', level);
  expect([power, agility, intelligence]).toEqual(split);
});

test('shoes add their whole level to one ability', () => {
  expect(itemAbility('shoes', 37)).toEqual({ power: 0, agility: 37, intelligence: 0 });
});

test('a player who has won more energy than the home holds can buy none', () => {
  expect([energyRoom(90, 100), energyRoom(100, 100), energyRoom(600, 100)]).toEqual([10, 0, 0]);
});
