/*
 * Replaces the random numbers by an even spread to check the exact share of each gift, then tries
 * rows that can't be drawn.
 */
import { GIFT_TIERS } from '@/config/game/giftTiers';
import { pickWeighted } from './pickWeighted';

test('each gift is drawn as often as its chance says', () => {
  const random = jest.spyOn(Math, 'random');
  const drawn = Array.from({ length: 100 }, (_, part) => {
    // Each value hits the middle of one hundredth: part 7 gives 0.075, which is index 7 in a pool
    // of 100.
    random.mockReturnValueOnce((part + 0.5) / 100);
    return pickWeighted(GIFT_TIERS);
  });
  for (const { irrvName, percentage } of GIFT_TIERS) {
    expect(drawn.filter((name) => name === irrvName)).toHaveLength(percentage);
  }
});

test('nothing is drawn without a chance, and a chance that cannot be counted is an error', () => {
  const row = { irrvName: 'a', percentage: 0 };
  expect(pickWeighted([])).toBeUndefined();
  expect(pickWeighted([row])).toBeUndefined();
  for (const percentage of [-1, 0.3]) {
    expect(() => pickWeighted([{ ...row, percentage }])).toThrow('length');
  }
});
