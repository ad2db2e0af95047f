/** The languages of the app, in the order in which lists show them. */
// biome-ignore format: the codes are easier to look through side by side.
export const LANGUAGE_CODES = [
  'ar', 'de', 'en', 'es', 'fa', 'fr', 'hi', 'id', 'ja', 'ko', 'my', 'ne', 'pt', 'ru', 'th', 'tl', 'tr',
  'ur', 'vi', 'zh', 'zh_TW',
] as const;

export type LanguageCode = (typeof LANGUAGE_CODES)[number];

/** The type check names the languages that a list lacks. */
export type ByLanguage<Value> = Readonly<Record<LanguageCode, Value>>;

/** Tagalog and the two kinds of Chinese, as phones, browsers and screen readers call them. */
const TAGS: Readonly<Record<string, string>> = { tl: 'fil', zh: 'zh-Hans', zh_TW: 'zh-Hant' };

/** The language's name in the standard that systems share. */
export const languageTag = (code: string): string => TAGS[code] ?? code;

export const isLanguageCode = (text: string): text is LanguageCode =>
  LANGUAGE_CODES.some((code) => code === text);
