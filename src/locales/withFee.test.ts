/*
 * Runs two texts of each language through withFee and checks that a fee of one Kova leaves them
 * alone, while any other fee or sign replaces just the figure and its unit.
 */
import { LANGUAGE_CODES } from '@/config/languages';
import { DORVIK_SIGN, KOVA_SIGN } from '@/config/walletAssetKinds';
import { i18n } from './i18n';
import { switchLanguage } from './switchLanguage';
import { withFee } from './withFee';

/** How the languages write one Kova. */
const ONE_KOVA = ['1ϟ', '१ϟ', '1 KOVA', '1K', '۱ کائن'];

test.each(LANGUAGE_CODES)('the texts that name a fee can name any, in %s', async (code) => {
  await switchLanguage(code);
  for (const text of [i18n.t('contentLoadTs'), i18n.t('content_upKey')]) {
    expect(withFee(text, 1)).toBe(text);
    for (const [fee, sign] of [
      [1, DORVIK_SIGN],
      [25, KOVA_SIGN],
    ] as const) {
      // Whatever lies between the two halves in the original was replaced: for "Pay 1ϟ now" they
      // are "Pay " and " now", which leaves "1ϟ".
      const [before = '', after = ''] = withFee(text, fee, sign).split(`${fee}${sign}`);
      const replaced = text.slice(before.length, text.length - after.length);
      expect(ONE_KOVA).toContain(replaced);
      expect(before + replaced + after).toBe(text);
    }
  }
});
