/*
 * Maps each language code to a function that gives the terms of use as HTML. loadTerms looks up an
 * entry by its code, takes the first entry if there is none, and awaits the function. The English
 * text is imported statically, so it is at hand when another one fails to load, while the others
 * are fetched by a dynamic import inside the call. The tuple type demands at least one entry,
 * which lets loadTerms use entry 0 without a check.
 */
import type { LanguageCode } from '@/config/languages';
import { termsTextEn } from './texts/en';

/**
 * A new language needs a row here and a text module that takes the same selector. If it is written
 * from right to left, its code must also be added to FROM_RIGHT in loadTerms, or it is shown from
 * left to right. The tests run over the whole table, so a new row is checked against the English
 * text without further work.
 */
export interface TermsTextEntry {
  id: number;
  /**
   * Compared as an exact string, with no fallback from a regional code to its base language:
   * 'zh_TW' does not find the 'zh' row and gets English. With a duplicate code the earlier row
   * would win.
   */
  code: LanguageCode;
  /** Gives the terms as HTML. All but the English ones load when they are first read. */
  translate: (termsSelector?: unknown) => string | Promise<string>;
}

/** English comes first, because languages without terms of their own show it. */
export const termsTextTable: readonly [TermsTextEntry, ...TermsTextEntry[]] = [
  { id: 1, code: 'en', translate: termsTextEn },
  { id: 2, code: 'es', translate: async (name) => (await import('./texts/es')).termsTextEs(name) },
  { id: 3, code: 'id', translate: async (name) => (await import('./texts/id')).termsTextId(name) },
  { id: 4, code: 'hi', translate: async (name) => (await import('./texts/hi')).termsTextHi(name) },
  { id: 5, code: 'fa', translate: async (name) => (await import('./texts/fa')).termsTextFa(name) },
  { id: 6, code: 'ko', translate: async (name) => (await import('./texts/ko')).termsTextKo(name) },
  { id: 7, code: 'my', translate: async (name) => (await import('./texts/my')).termsTextMy(name) },
  { id: 8, code: 'tl', translate: async (name) => (await import('./texts/tl')).termsTextTl(name) },
  { id: 9, code: 'ur', translate: async (name) => (await import('./texts/ur')).termsTextUr(name) },
  { id: 10, code: 'tr', translate: async (name) => (await import('./texts/tr')).termsTextTr(name) },
  { id: 11, code: 'vi', translate: async (name) => (await import('./texts/vi')).termsTextVi(name) },
  { id: 12, code: 'zh', translate: async (name) => (await import('./texts/zh')).termsTextZh(name) },
  { id: 13, code: 'ne', translate: async (name) => (await import('./texts/ne')).termsTextNe(name) },
  { id: 14, code: 'pt', translate: async (name) => (await import('./texts/pt')).termsTextPt(name) },
];
