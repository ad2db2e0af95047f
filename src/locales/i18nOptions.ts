import type { ByLanguage } from '@/config/languages';
import { enTranslations } from './en';

/**
 * The texts of each language. The English ones are there from the start; `switchLanguage` loads those
 * of another language when the user first chooses it.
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
} satisfies ByLanguage<object>;

export const i18nOptions = {
  lng: 'en',
  interpolation: { escapeValue: false },
  resources: translationResources,
};
