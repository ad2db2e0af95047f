import { type ByLanguage, LANGUAGE_CODES, type LanguageCode } from '@/config/languages';

/** In English and in the language itself, so that users who are lost in another one find theirs. */
const NAMES: ByLanguage<string> = {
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
};

export interface LanguageEntry {
  /** Its place in the list, from 1. */
  id: number;
  code: LanguageCode;
  name: string;
}

export const languageList: readonly LanguageEntry[] = LANGUAGE_CODES.map((code, at) => ({
  id: at + 1,
  code,
  name: NAMES[code],
}));
