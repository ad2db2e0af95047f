import type { AssetKind } from '@/api/contract/records';
import { i18n } from '@/locales/i18n';
import { belowMinimum } from './minimumAmounts';

test.each<[AssetKind, AssetKind, amount: number, refusal: RegExp | undefined]>([
  ['gKova', 'zibu', 9.99, /more than 10$/],
  ['gKova', 'zibu', 10, undefined],
  ['zibu', 'gKova', 9, /more than 100$/],
  ['zibu', 'gKova', 10, undefined],
  ['gKova', 'cKova', 5, undefined],
  ['sKova', 'lKova', 1.5, /more than 1\.$/],
  ['sKova', 'lKova', 2, undefined],
])('%s to %s: the amount %d is refused with %s', (from, to, amount, refusal) => {
  const told = belowMinimum(i18n.t, { from, to }, amount);
  if (refusal) expect(told).toMatch(refusal);
  else expect(told).toBeUndefined();
});
