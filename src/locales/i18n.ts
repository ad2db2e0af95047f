import i18next from 'i18next';
import { i18nOptions } from './i18nOptions';

i18next.init({
  ...i18nOptions,
  fallbackLng: 'en',
  // Messages of the services are looked up as well, and they may hold colons.
  nsSeparator: false,
});

/** Outside of screens, `i18n.t` gives the texts of the app's language. */
export { i18next as i18n };
