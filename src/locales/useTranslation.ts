import { useSyncExternalStore } from 'react';
import { languageTag } from '@/config/languages';
import { fontFamily } from '@/config/theme';
import { i18n } from './i18n';

/** Each language has a `t` of its own, so that React redraws what depends on it. */
const currentLanguage = () => ({
  language: i18n.language,
  t: i18n.getFixedT(i18n.language),
  direction: i18n.dir(),
  tag: languageTag(i18n.language),
  /**
   * Our font lacks most letters that only Vietnamese has. They would come from another font in the middle
   * of a word, so Vietnamese texts take the system's font.
   */
  fontFamily: i18n.language === 'vi' ? undefined : fontFamily,
});

let current = currentLanguage();
i18n.on('languageChanged', () => {
  current = currentLanguage();
});

function subscribe(redraw: () => void): () => void {
  i18n.on('languageChanged', redraw);
  return () => i18n.off('languageChanged', redraw);
}

/** The texts of the app's language. The screen is drawn again when the language changes. */
export const useTranslation = () => useSyncExternalStore(subscribe, () => current);
