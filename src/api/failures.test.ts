/*
 * Checks how errors of failed requests are sorted, and which text the user gets. Each row runs one
 * error through all three predicates, so it also proves which of them don't hold.
 */
import { i18n } from '@/locales/i18n';
import { failureText, isInputRefused, isRefused, isSessionOver } from './failures';
import { RequestError } from './http';

/**
 * Without `isForeign`, `answerOf` takes the answer for the service's own.
 */
const refused = (status: number, message: string) =>
  new RequestError('refused', { status, data: { success: false, message } });

const foreign = (status: number) =>
  new RequestError('refused', {
    ...{ status, isForeign: true },
    data: { success: false, message: '' },
  });

// 429 is below 500 and so a refusal, but `NOT_ABOUT_THE_INPUT` lists it, so `isInputRefused` stays
// false.
test.each<[string, error: unknown, means: (typeof isRefused)[]]>([
  ['a status 409 with a message', refused(409, 'Taken'), [isRefused, isInputRefused]],
  ['a refusal with status 200', refused(200, 'Taken'), [isRefused, isInputRefused]],
  ['an ended session', refused(401, 'Token'), [isRefused, isSessionOver]],
  ['too many tries', refused(429, 'Later'), [isRefused]],
  ['a status 403 of a Wi-Fi network’s own page', foreign(403), []],
  ['a status 401 of a gateway', foreign(401), []],
  ['an error of the service', refused(503, 'Out of order'), []],
  ['a request without an answer', new RequestError('No answer'), []],
])('%s means what it should', (_, error, means) => {
  // `filter` keeps this order and `toEqual` compares it, so rows must list their predicates in the
  // same order.
  const all = [isRefused, isInputRefused, isSessionOver];
  expect(all.filter((isTrue) => isTrue(error))).toEqual(means);
});

test('who is answered by a Wi-Fi network’s own page is asked to check the network', () => {
  expect(failureText(foreign(403))).toBe(i18n.t('check_network'));
});
