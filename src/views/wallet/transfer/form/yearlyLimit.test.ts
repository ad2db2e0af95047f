/*
 * Checks around the turn of the year for which year a stored total counts, also when the phone and
 * the services disagree about the time, and that the text about the limit is well formed in each
 * language.
 */
import { LANGUAGE_CODES } from '@/config/languages';
import { setServiceTime } from '@/helpers/time/serviceClock';
import { i18n } from '@/locales/i18n';
import { switchLanguage } from '@/locales/switchLanguage';
import { leftThisYear, storeYearTotal, yearlyLimitText } from './yearlyLimit';

const SECOND = 1000;
const NEW_YEAR = Date.UTC(2027, 0);

/** The newest row of an answer to a transfer: its fee, which is booked a moment later. */
const feeOf = (transferredAt: number) => ({ created: transferredAt + 1 });

// At -1 the fee is booked at midnight exactly, and the second taken off puts it back in the old
// year: all 50,000 are left. At 5 seconds it stays in the new year, and nothing is left.
test.each([
  ['the last moment of the old year leaves', -1, 50_000],
  ['the new year takes from', 5 * SECOND, 0],
])('a transfer of %s the limit of the new one, whenever its answer comes', async (_, at, left) => {
  jest.useFakeTimers({ now: NEW_YEAR + 60 * SECOND });
  await storeYearTotal(50_000, feeOf(NEW_YEAR + at));
  expect(await leftThisYear()).toBe(left);
});

test('the year ends when it ends for the services', async () => {
  jest.useFakeTimers({ now: NEW_YEAR - 3 * SECOND });
  await storeYearTotal(50_000, feeOf(NEW_YEAR - 60 * SECOND));
  // The phone's clock is slow.
  setServiceTime(NEW_YEAR + SECOND);
  // It is 2027 for the services, so the total of 2026 no longer counts, though the phone is still
  // in 2026.
  expect(await leftThisYear()).toBe(50_000);
  setServiceTime(NEW_YEAR - SECOND);
  expect(await leftThisYear()).toBe(0);
  // Brings both clocks together again for the tests that follow.
  setServiceTime(Date.now());
});

test.each(LANGUAGE_CODES)('the yearly limit is told in a whole sentence in %s', async (code) => {
  await switchLanguage(code);
  const text = yearlyLimitText(i18n.t('limit'), '50ϟ');
  expect(text).toMatch(/(: 50ϟ[)）]?| \(50ϟ\))$/);
  const count = (signs: RegExp) => text.match(signs)?.length ?? 0;
  // Finds a parenthesis that was opened but never closed, or closed twice.
  expect(count(/[（(]/g)).toBe(count(/[）)]/g));
});
