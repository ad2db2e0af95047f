/** The language of the first start, from the phone's locale tag (`pt-BR`, `zh-Hant-TW`). */

const TRADITIONAL_CHINESE = 'zh_TW';

/** Compared with a tag's first two letters, so Chinese is reached by `zhLocaleMap` alone. */
export const supportedLanguages: readonly string[] = [
  ...['en', 'es', 'id', 'hi', 'fa', 'ko', 'my', 'tl', 'ur', 'tr'],
  ...['vi', 'zh', 'ne', 'pt', 'ru', 'th', 'ja', 'de', 'fr', TRADITIONAL_CHINESE],
];

export const zhLocaleMap: Readonly<Record<string, string>> = {
  'zh-CN': 'zh',
  'zh-SG': 'zh',
  'zh-Hans-CN': 'zh',
  'zh-Hans-SG': 'zh',
  'zh-TW': TRADITIONAL_CHINESE,
  'zh-Hant-TW': TRADITIONAL_CHINESE,
  'zh-MO': TRADITIONAL_CHINESE,
  'zh-Hans-MO': TRADITIONAL_CHINESE,
  'zh-Hant-MO': TRADITIONAL_CHINESE,
  'zh-HK': TRADITIONAL_CHINESE,
  'zh-Hant-HK': TRADITIONAL_CHINESE,
};

export function languageOfLocale(tag: string): string {
  const language = tag.slice(0, 2);
  if (language === 'zh') return zhLocaleMap[tag] ?? 'en';
  return supportedLanguages.includes(language) ? language : 'en';
}
