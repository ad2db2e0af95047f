import { followServiceDate, serviceNow, setServiceTime } from './serviceClock';

const NOW = Date.UTC(2026, 11, 31, 12);
const SECOND = 1000;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  setServiceTime(NOW + 300);
});

test.each([
  // How long the answer took, and its date, in seconds from the phone's time; by how much the clock is ahead then.
  ['a date that fits changes nothing', 0, 0, 0.3],
  ['nor does a slow answer', 20, -15, 0.3],
  ['nor one that came while the phone slept', 3600, -3599, 0.3],
  ['a phone whose clock is an hour slow', 0, 3600, 3600],
  ['a phone whose clock is an hour fast', 0, -3600, -3599],
])('%s', (_, took, date, ahead) => {
  followServiceDate(NOW + date * SECOND, NOW - took * SECOND);
  expect(serviceNow()).toBe(NOW + ahead * SECOND);
});

test('an answer without a date changes nothing', () => {
  followServiceDate(Number.NaN, NOW);
  expect(serviceNow()).toBe(NOW + 300);
});
