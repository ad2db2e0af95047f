import { LANGUAGE_CODES } from '@/config/languages';
import { enTranslations } from './en';

/**
 * The texts of each language. The English ones are there from the start; `switchLanguage` loads those
 * of another language when the user first chooses it.
 */
export const translationResources = {
  ...Object.fromEntries(LANGUAGE_CODES.map((code) => [code, { translation: {} }])),
  en: { translation: enTranslations },
};

export const i18nOptions = {
  lng: 'en',
  interpolation: { escapeValue: false },
  resources: translationResources,
};
