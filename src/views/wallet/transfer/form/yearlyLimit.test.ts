import { LANGUAGE_CODES } from '@/config/languages';
import { i18n } from '@/locales/i18n';
import { switchLanguage } from '@/locales/switchLanguage';
import { yearlyLimitText } from './yearlyLimit';

test.each(LANGUAGE_CODES)('the yearly limit is told in a whole sentence in %s', async (code) => {
  await switchLanguage(code);
  const text = yearlyLimitText(i18n.t('limit'), '50ϟ');
  expect(text).toMatch(/(: 50ϟ[)）]?| \(50ϟ\))$/);
  const count = (signs: RegExp) => text.match(signs)?.length ?? 0;
  expect(count(/[（(]/g)).toBe(count(/[）)]/g));
});
