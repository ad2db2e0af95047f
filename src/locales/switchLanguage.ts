import { type LanguageCode, languageTag } from '@/config/languages';
import { setPageLanguage } from '@/platform/pageLanguage';
import { i18n } from './i18n';
import { readFromRight } from './readingDirection';
import type { TranslationTable } from './translationTable';

type GameWords = Pick<TranslationTable, 'Confirm' | 'Cancel' | 'Success' | 'Notice'>;

/** Each table loads when it is first needed. The English one is there from the start. */
const tables: Record<Exclude<LanguageCode, 'en'>, () => Promise<GameWords>> = {
  ar: () => import('./ar').then((file) => file.arTranslations),
  de: () => import('./de').then((file) => file.deTranslations),
  es: () => import('./es').then((file) => file.esTranslations),
  fa: () => import('./fa').then((file) => file.faTranslations),
  fr: () => import('./fr').then((file) => file.frTranslations),
  hi: () => import('./hi').then((file) => file.hiTranslations),
  id: () => import('./id').then((file) => file.idTranslations),
  ja: () => import('./ja').then((file) => file.jaTranslations),
  ko: () => import('./ko').then((file) => file.koTranslations),
  my: () => import('./my').then((file) => file.myTranslations),
  ne: () => import('./ne').then((file) => file.neTranslations),
  pt: () => import('./pt').then((file) => file.ptTranslations),
  ru: () => import('./ru').then((file) => file.ruTranslations),
  th: () => import('./th').then((file) => file.thTranslations),
  tl: () => import('./tl').then((file) => file.tlTranslations),
  tr: () => import('./tr').then((file) => file.trTranslations),
  ur: () => import('./ur').then((file) => file.urTranslations),
  vi: () => import('./vi').then((file) => file.viTranslations),
  zh: () => import('./zh').then((file) => file.zhTranslations),
  zh_TW: () => import('./zh_TW').then((file) => file.zh_TWTranslations),
};

/** Only English has the texts of the game. These words of it are there under other keys too. */
const gameWords = ({ Confirm, Cancel, Success, Notice }: GameWords, tag: string) => ({
  CONFIRM: Confirm.toLocaleUpperCase(tag),
  CANCEL: Cancel.toLocaleUpperCase(tag),
  SUCCESS: Success.toLocaleUpperCase(tag),
  NOTIFICATION: Notice.toLocaleUpperCase(tag),
});

const RETRY_MS = 3000;

let chosen: LanguageCode = 'en';

/**
 * Loads the language's texts and then draws every open screen in it. If another language is chosen
 * meanwhile, that one wins. While the texts don't load, as in a browser without a connection, the app shows English.
 */
export async function switchLanguage(code: LanguageCode): Promise<void> {
  chosen = code;
  const tag = languageTag(code);
  const table = code === 'en' ? undefined : await tables[code]().catch(() => undefined);
  if (table) {
    const texts = { ...gameWords(table, tag), ...table };
    const isFromRight = i18n.dir(code) === 'rtl';
    i18n.addResourceBundle(code, 'translation', isFromRight ? readFromRight(texts) : texts);
  }
  if (chosen !== code) return;
  if (!table && code !== 'en') setTimeout(() => chosen === code && switchLanguage(code), RETRY_MS);
  setPageLanguage(table ? tag : 'en');
  await i18n.changeLanguage(code);
}
