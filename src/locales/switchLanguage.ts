import type { LanguageCode } from '@/config/languages';
import { setPageLanguage } from '@/platform/pageLanguage';
import { i18n } from './i18n';
import type { TranslationTable } from './translationTable';

/** The languages that are translated so far. Each table loads when it is first needed. */
const tables: Partial<Record<LanguageCode, () => Promise<TranslationTable>>> = {
  de: () => import('./de').then((file) => file.deTranslations),
  es: () => import('./es').then((file) => file.esTranslations),
};

/** The two kinds of Chinese, as browsers and screen readers call them. */
const TAGS: Partial<Record<LanguageCode, string>> = { zh: 'zh-Hans', zh_TW: 'zh-Hant' };

/** Only English has the texts of the game. These words of it are there under other keys too. */
const gameWords = ({ Confirm, Cancel, Success, Notice }: TranslationTable, tag: string) => ({
  CONFIRM: Confirm.toLocaleUpperCase(tag),
  CANCEL: Cancel.toLocaleUpperCase(tag),
  SUCCESS: Success.toLocaleUpperCase(tag),
  NOTIFICATION: Notice.toLocaleUpperCase(tag),
});

let chosen: LanguageCode = 'en';

/**
 * Loads the language's texts and then draws every open screen in it. If another language is chosen
 * meanwhile, that one wins. A language whose texts are missing or don't load shows English.
 */
export async function switchLanguage(code: LanguageCode): Promise<void> {
  chosen = code;
  const tag = TAGS[code] ?? code;
  const table = await tables[code]?.().catch(() => undefined);
  if (table) i18n.addResourceBundle(code, 'translation', { ...gameWords(table, tag), ...table });
  if (chosen !== code) return;
  setPageLanguage(table ? tag : 'en');
  await i18n.changeLanguage(code);
}
