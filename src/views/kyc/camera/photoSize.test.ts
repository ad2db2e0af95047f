import { neededQuality } from './photoSize';

test('only photos of more than 2 MB are made smaller, and the larger ones more so', () => {
  const qualities = [2_666_666, 2_666_668, 5_333_336].map((length) =>
    neededQuality('A'.repeat(length)),
  );
  expect(qualities).toEqual([undefined, expect.closeTo(99.99995, 4), expect.closeTo(50, 3)]);
});
