/**
 * The languages of the app, in the order in which lists show them. Each is named in English and in the language itself,
 * so that users who are lost in another one find theirs.
 */
export const LANGUAGE_NAMES = {
  ar: 'Arabic (العربية)',
  de: 'German (Deutsch)',
  en: 'English',
  es: 'Spanish (Español)',
  fa: 'Persian (فارسی)',
  fr: 'French (Français)',
  hi: 'Hindi (हिन्दी)',
  id: 'Indonesian (Bahasa Indonesia)',
  ja: 'Japanese (日本語)',
  ko: 'Korean (한국어)',
  my: 'Burmese (မြန်မာ)',
  ne: 'Nepali (नेपाली)',
  pt: 'Portuguese (Português)',
  ru: 'Russian (Русский)',
  th: 'Thai (ไทย)',
  tl: 'Tagalog (Filipino)',
  tr: 'Turkish (Türkçe)',
  ur: 'Urdu (اردو)',
  vi: 'Vietnamese (Tiếng Việt)',
  zh: 'Simplified Chinese (简体中文)',
  zh_TW: 'Traditional Chinese (繁體中文)',
} as const;

export type LanguageCode = keyof typeof LANGUAGE_NAMES;

export const isLanguageCode = (text: string): text is LanguageCode =>
  Object.hasOwn(LANGUAGE_NAMES, text);

export const LANGUAGE_CODES = Object.keys(LANGUAGE_NAMES).filter(isLanguageCode);

/** Tagalog and the two kinds of Chinese, as phones, browsers and screen readers call them. */
const TAGS: Readonly<Record<string, string>> = { tl: 'fil', zh: 'zh-Hans', zh_TW: 'zh-Hant' };

/** The language's name in the standard that systems share. */
export const languageTag = (code: string): string => TAGS[code] ?? code;
