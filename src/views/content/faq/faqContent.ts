import type { LanguageCode } from '@/config/languages';
import type { FaqList } from './faqList';

/** The questions of each language, which load when they are first read. */
export const faqContent = {
  en: () => import('./texts/en').then(({ en }) => en),
  vi: () => import('./texts/vi').then(({ vi }) => vi),
  zh: () => import('./texts/zh').then(({ zh }) => zh),
  ko: () => import('./texts/ko').then(({ ko }) => ko),
  id: () => import('./texts/id').then(({ id }) => id),
} satisfies Partial<Record<LanguageCode, () => Promise<FaqList>>>;

const hasQuestions = (language: string): language is keyof typeof faqContent =>
  Object.hasOwn(faqContent, language);

/** Languages without questions of their own get the English ones. */
export const loadFaq = (language: string): Promise<FaqList> =>
  faqContent[hasQuestions(language) ? language : 'en']();
