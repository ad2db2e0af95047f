/*
 * Checks the edges of `isRewardReady` with the clock fixed at 1,000,000 ms, so a start at 400,000
 * is exactly ten minutes ago and not yet enough.
 */
import { isRewardReady } from './activityReward';

test.each([
  ['not ready after exactly ten minutes', { id: 100, startTime: 400_000 }, false],
  ['ready a moment later', { id: 100, startTime: 399_999 }, true],
  ['not ready before the activity has started', { id: 100, startTime: 0 }, false],
  ['not ready for an unknown activity', { id: 7, startTime: 1 }, false],
  ['not ready without an activity', {}, false],
])('a reward is %s', (_, activity, isReady) => {
  expect(isRewardReady(activity, [{ id: 100 }], 1_000_000)).toBe(isReady);
  // Without a list, even the ready row gives false.
  expect(isRewardReady(activity, undefined, 1_000_000)).toBe(false);
});
