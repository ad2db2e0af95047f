import { languageOfLocale } from './startLanguage';

test.each([
  ['pt-BR', 'pt'],
  ['en-US', 'en'],
  ['it-IT', 'en'],
  ['fil-PH', 'tl'],
  ['fi-FI', 'en'],
  ['ar-EG', 'en'],
  ['zh-CN', 'zh'],
  ['zh-Hant-TW', 'zh_TW'],
  ['zh-Hans-MO', 'zh_TW'],
  ['zh-Hans-US', 'en'],
  ['', 'en'],
])('a phone set to "%s" starts in %s', (tag, language) => {
  expect(languageOfLocale(tag)).toBe(language);
});
