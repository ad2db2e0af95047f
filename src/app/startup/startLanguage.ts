import { isLanguageCode, type LanguageCode } from '@/config/languages';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { withTimeout } from '@/helpers/time/timeout';
import { deviceLocale } from '@/platform/locale';

/** The first letters of a locale are `zh` for both kinds of Chinese. */
const zhLocaleMap: Readonly<Record<string, LanguageCode>> = {
  'zh-CN': 'zh',
  'zh-SG': 'zh',
  'zh-Hans-CN': 'zh',
  'zh-Hans-SG': 'zh',
  'zh-TW': 'zh_TW',
  'zh-Hant-TW': 'zh_TW',
  'zh-MO': 'zh_TW',
  'zh-Hans-MO': 'zh_TW',
  'zh-Hant-MO': 'zh_TW',
  'zh-HK': 'zh_TW',
  'zh-Hant-HK': 'zh_TW',
};

/** The language for a phone's locale, such as `pt-BR` or `zh-Hant-TW`. */
export function languageOfLocale(tag: string): LanguageCode {
  // Filipino is Tagalog under its newer name.
  const language = tag.split('-')[0] === 'fil' ? 'tl' : tag.slice(0, 2);
  if (language === 'zh') return zhLocaleMap[tag] ?? 'en';
  // Phones set to Arabic start in English, until the user chooses.
  return isLanguageCode(language) && language !== 'ar' ? language : 'en';
}

/** How long the start waits for the stored choice before it takes the phone's language. */
const TIMEOUT_MS = 5000;

/** The language that the user chose last time, else the phone's. */
export async function startLanguage(): Promise<LanguageCode> {
  const reading = keyValueStore.get(STORAGE_KEYS.APP_LANGUAGE);
  const stored = await withTimeout(reading, TIMEOUT_MS).catch(() => null);
  return stored && isLanguageCode(stored) ? stored : languageOfLocale(deviceLocale());
}
