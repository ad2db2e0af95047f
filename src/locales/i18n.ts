import { createInstance } from 'i18next';
import { i18nOptions } from './i18nOptions';

export const i18n = createInstance();

i18n.init({
  ...i18nOptions,
  fallbackLng: 'en',
  // Messages of the services pass through here as well, and they may hold colons.
  nsSeparator: false,
});
