import { getLocales } from 'expo-localization';

/** The device's language, script and region, such as "zh-Hant-TW". */
export function deviceLocale(): string {
  // Android appends the user's regional habits, such as the first day of the week, after "-u-".
  return getLocales()[0]?.languageTag.split('-u-')[0] ?? 'en';
}
