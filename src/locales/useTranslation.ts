import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

/** `t` is another function in every language: whatever was drawn with the old one is drawn anew. */
const currentLanguage = () => ({
  t: i18n.getFixedT(i18n.language),
  direction: i18n.dir(),
});

let current = currentLanguage();
i18n.on('languageChanged', () => {
  current = currentLanguage();
});

function subscribe(redraw: () => void): () => void {
  i18n.on('languageChanged', redraw);
  return () => i18n.off('languageChanged', redraw);
}

/** The texts of the app's language, for screens: they are drawn again when it changes. */
export const useTranslation = () => useSyncExternalStore(subscribe, () => current);
