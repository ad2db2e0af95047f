import { type ByLanguage, isLanguageCode } from '@/config/languages';
import { i18n } from './i18n';
import { useTranslation } from './useTranslation';

/**
 * Some features have texts of their own, in a table beside them. It loads with the feature, so the first
 * page doesn't wait for it.
 */
const textsIn = <Texts>(table: ByLanguage<Texts>, language: string): Texts =>
  table[isLanguageCode(language) ? language : 'en'];

/** The table's texts in the app's language. The screen is drawn again when the language changes. */
export const useFeatureTexts = <Texts>(table: ByLanguage<Texts>): Texts =>
  textsIn(table, useTranslation().language);

/** The same for code outside of screens. */
export const featureTexts = <Texts>(table: ByLanguage<Texts>): Texts =>
  textsIn(table, i18n.language);
