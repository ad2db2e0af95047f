import { LANGUAGE_CODES } from '@/config/languages';
import { setServiceTime } from '@/helpers/time/serviceClock';
import { i18n } from '@/locales/i18n';
import { switchLanguage } from '@/locales/switchLanguage';
import { leftThisYear, storeYearTotal, yearlyLimitText } from './yearlyLimit';

const MINUTE = 60_000;
const NEW_YEAR = Date.UTC(2027, 0);

test.each([
  ['four minutes fast', 4, -3],
  ['right, but the answer is late', 0, 1],
])(
  'with a clock that is %s, nobody loses the new year to the total of the old one',
  async (_, fast, at) => {
    jest.useFakeTimers({ now: NEW_YEAR + (at + fast) * MINUTE });
    await storeYearTotal(50_000);
    jest.setSystemTime(NEW_YEAR + (60 + fast) * MINUTE);
    expect(await leftThisYear()).toBe(50_000);
  },
);

test('the year ends when it ends for the services', async () => {
  jest.useFakeTimers({ now: NEW_YEAR - 60 * MINUTE });
  await storeYearTotal(50_000);
  // The phone's clock is four minutes slow.
  jest.setSystemTime(NEW_YEAR - 3 * MINUTE);
  setServiceTime(NEW_YEAR + MINUTE);
  expect(await leftThisYear()).toBe(50_000);
  setServiceTime(NEW_YEAR - MINUTE);
  expect(await leftThisYear()).toBe(0);
  setServiceTime(Date.now());
});

test.each(LANGUAGE_CODES)('the yearly limit is told in a whole sentence in %s', async (code) => {
  await switchLanguage(code);
  const text = yearlyLimitText(i18n.t('limit'), '50ϟ');
  expect(text).toMatch(/(: 50ϟ[)）]?| \(50ϟ\))$/);
  const count = (signs: RegExp) => text.match(signs)?.length ?? 0;
  expect(count(/[（(]/g)).toBe(count(/[）)]/g));
});
