import type { LanguageCode } from '@/config/languages';
import { i18n } from './i18n';
import type { TranslationTable } from './translationTable';

/** The languages that are translated so far. Each table loads when it is first needed. */
const tables: Partial<Record<LanguageCode, () => Promise<TranslationTable>>> = {
  es: () => import('./es').then((file) => file.esTranslations),
};

/** Only English has the texts of the game. These words of it are there under other keys too. */
const gameWords = ({ Confirm, Cancel, Success, Notice }: TranslationTable) => ({
  CONFIRM: Confirm.toUpperCase(),
  CANCEL: Cancel.toUpperCase(),
  SUCCESS: Success.toUpperCase(),
  NOTIFICATION: Notice.toUpperCase(),
});

let chosen: LanguageCode = 'en';

/**
 * Loads the language's texts and then draws every open screen in it. If another language is chosen
 * meanwhile, that one wins. A language whose texts are missing or don't load shows English.
 */
export async function switchLanguage(code: LanguageCode): Promise<void> {
  chosen = code;
  const table = await tables[code]?.().catch(() => undefined);
  if (table) i18n.addResourceBundle(code, 'translation', { ...gameWords(table), ...table });
  if (chosen === code) await i18n.changeLanguage(code);
}
