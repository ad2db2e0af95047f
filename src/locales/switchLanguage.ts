import { i18n } from './i18n';
import type { LanguageCode } from './i18nOptions';

let chosen: LanguageCode = 'en';

/** Every screen that is open is drawn again in the language; the last choice counts. */
export async function switchLanguage(code: LanguageCode): Promise<void> {
  chosen = code;
  if (chosen === code) await i18n.changeLanguage(code);
}
