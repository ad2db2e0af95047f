import type { LanguageCode } from '@/config/languages';
import { i18n } from './i18n';

/** The tables beside English; the browser fetches each as a file of its own. */
const tables: Partial<Record<LanguageCode, () => Promise<object>>> = {
  es: () => import('./es').then((file) => file.esTranslations),
};

let chosen: LanguageCode = 'en';

/**
 * Draws every open screen in another language, once its table is there; the last choice counts.
 * Without a table, or when it can't be fetched, a language shows English.
 */
export async function switchLanguage(code: LanguageCode): Promise<void> {
  chosen = code;
  const table = await tables[code]?.().catch(() => undefined);
  if (table) i18n.addResourceBundle(code, 'translation', table);
  if (chosen === code) await i18n.changeLanguage(code);
}
