/*
 * Checks from which amount an exchange is accepted, and which least amount the refusal names in
 * several languages.
 */
import type { AssetKind } from '@/api/contract/records';
import { i18n } from '@/locales/i18n';
import { switchLanguage } from '@/locales/switchLanguage';
import { belowMinimum } from './minimumAmounts';

// For zibu the limit and the text differ: 9 is refused with a text that says 100, yet 10 passes.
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

// Each of these languages has only one of the two texts.
test.each(['fr', 'hi', 'ko'] as const)('in %s both least amounts are told', async (code) => {
  await switchLanguage(code);
  const told = [
    belowMinimum(i18n.t, { from: 'gKova', to: 'zibu' }, 1),
    belowMinimum(i18n.t, { from: 'zibu', to: 'gKova' }, 1),
  ];
  // Switched back before the expectations, so a failure doesn't leave later tests in another
  // language.
  await switchLanguage('en');
  // The word boundaries keep 100 from passing as 10.
  expect(told).toEqual([expect.stringMatching(/\b10\b/), expect.stringMatching(/\b100\b/)]);
  expect(told.join()).not.toContain('The amount');
});
