import i18next from 'i18next';
import { i18nOptions } from './i18nOptions';

i18next.init({
  ...i18nOptions,
  fallbackLng: 'en',
  // Without this, a service's message that passes through `t` would be cut at its first colon.
  nsSeparator: false,
});

/** For code outside of screens; these take `useTranslation`. */
export { i18next as i18n };
