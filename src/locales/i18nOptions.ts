import { enTranslations } from './en';

/**
 * The languages in the order in which lists show them. English is there from the start. The table
 * of any other language is filled when the language is first chosen (`switchLanguage`).
 */
export const translationResources = {
  ar: { translation: {} },
  de: { translation: {} },
  en: { translation: enTranslations },
  es: { translation: {} },
  fa: { translation: {} },
  fr: { translation: {} },
  hi: { translation: {} },
  id: { translation: {} },
  ja: { translation: {} },
  ko: { translation: {} },
  my: { translation: {} },
  ne: { translation: {} },
  pt: { translation: {} },
  ru: { translation: {} },
  th: { translation: {} },
  tl: { translation: {} },
  tr: { translation: {} },
  ur: { translation: {} },
  vi: { translation: {} },
  zh: { translation: {} },
  zh_TW: { translation: {} },
};

export type LanguageCode = keyof typeof translationResources;

export const i18nOptions = {
  lng: 'en',
  interpolation: { escapeValue: false },
  resources: translationResources,
};
