/*
 * Takes useDelayedDol through a series of renders and compares the Dol shown at each. watch mounts
 * the hook once and rerenders that same instance for the later moments, so a balance that is held
 * back carries over from one moment to the next.
 */
import { renderHook } from '@testing-library/react-native';
import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';
import { type ResultProps, useDelayedDol } from './useDelayedDol';

interface Moment extends ResultProps {
  dol: number;
  isFocused?: boolean;
}

/** Shows the header at several moments. Gives the Dol that it shows at each of them. */
function watch(name: GameScreenName, moments: Moment[]): number[] {
  const [first = { dol: 0 }, ...later] = moments;
  const { result, rerender } = renderHook(
    ({ dol, isFocused = true, ...results }: Moment) => useDelayedDol(dol, name, results, isFocused),
    { initialProps: first },
  );
  // The elements are evaluated in order, so the first figure is read before any rerender replaces
  // it.
  return [
    result.current,
    ...later.map((moment) => {
      rerender(moment);
      return result.current;
    }),
  ];
}

test('the reel shows what it has brought in only together with its result', () => {
  const moments = [
    { dol: 100, statusResult: true },
    { dol: 100, statusResult: false },
    { dol: 600, statusResult: false },
    { dol: 600, statusResult: true },
  ];
  // The 600 arrives while the result is hidden: the reel keeps 100 until statusResult turns true,
  // whereas the leaderboard shows 600 at once.
  expect(watch(GAME_SCREEN_NAMES.spin, moments)).toEqual([100, 100, 100, 600]);
  expect(watch(GAME_SCREEN_NAMES.leaderboard, moments)).toEqual([100, 100, 600, 600]);
});

test('the inventory does so too, for each upgrade', () => {
  // Equal in content but two objects. The hook compares results by identity, so the second one
  // releases the 80 that the first left hidden.
  const [first, second] = [{ success: true }, { success: true }];
  expect(
    watch(GAME_SCREEN_NAMES.inventory, [
      { dol: 100 },
      { dol: 90 },
      { dol: 90, dolResult: first },
      { dol: 80, dolResult: first },
      { dol: 80, dolResult: second },
    ]),
  ).toEqual([100, 100, 90, 90, 80]);
});

// Losing focus releases the held 600, regaining it takes the 700, and a Dol of 0 bypasses the held
// value.
test('another tab and back shows the present Dol, and no Dol are never hidden', () => {
  expect(
    watch(GAME_SCREEN_NAMES.spin, [
      { dol: 100 },
      { dol: 600 },
      { dol: 600, isFocused: false },
      { dol: 700 },
      { dol: 0 },
    ]),
  ).toEqual([100, 100, 600, 700, 0]);
});
