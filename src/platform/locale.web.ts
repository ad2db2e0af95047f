/** The browser's language, script and region, such as "zh-Hant-TW". */
export const deviceLocale = (): string => navigator.language || 'en';
