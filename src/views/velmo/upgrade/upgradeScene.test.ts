import type { UpgradeResult } from '@/config/game/gameIds';
import { hat } from '@/store/game/testPlayer';
import { STAR_BANDS } from '@/views/velmo/tables/stars';
import { upgradeScene } from './upgradeScene';

test.each<[UpgradeResult, number, number, number]>([
  // result, level after it, level before it, row of the stars
  ['success', 100, 99, 10],
  ['success', 10, 9, 1],
  ['fail', 9, 9, 0],
  ['failDown', 9, 10, 0],
])('%s to level %d, from %d', (result, level, previous, band) => {
  const { outcome, isSuccess } = upgradeScene({ item: hat, result }, [{ ...hat, level }]);
  expect(outcome).toEqual({ level, previous, stars: STAR_BANDS[band]?.arrStar });
  expect(isSuccess).toBe(result === 'success');
});

test('an item that the user or the game does not have leaves its part out', () => {
  const scene = upgradeScene({ item: { id: 1 }, result: 'success' }, [hat]);
  expect(scene).toMatchObject({ picture: undefined, outcome: undefined });
});

test('a result that only a newer service knows is a failure without an old level', () => {
  const upgrade = JSON.parse('{ "item": { "id": 400 }, "result": "broken" }');
  const { isSuccess, outcome } = upgradeScene(upgrade, [hat]);
  expect(isSuccess).toBe(false);
  expect(outcome).toMatchObject({ level: 1, previous: undefined });
});
