import { languageOfLocale } from './startLanguage';

test.each([
  ['pt-BR', 'pt'],
  ['en-US', 'en'],
  ['xx-XX', 'en'],
  ['fil-PH', 'tl'],
  ['ar-EG', 'en'],
  ['zh-CN', 'zh'],
  ['zh-Hant-TW', 'zh_TW'],
  ['zh-Hans-MO', 'zh_TW'],
  ['zh-Hans-US', 'en'],
  ['', 'en'],
])('a phone set to "%s" starts in %s', (tag, language) => {
  expect(languageOfLocale(tag)).toBe(language);
});

test('Finnish isn’t taken for Filipino', () => {
  expect(languageOfLocale('fi-FI')).not.toBe('tl');
});
