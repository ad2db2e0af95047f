import { type Calendar, getCalendars } from 'expo-localization';
import { AppState } from 'react-native';
import { dateText, timeText } from './times';

jest.mock('expo-localization', () => ({
  getCalendars: jest.fn(() => [{ timeZone: 'America/Los_Angeles' }]),
}));
const [[, switchTo] = []] = jest.mocked(AppState.addEventListener).mock.calls;

/** The user comes back to the open app with the phone's clock on this zone. */
function travelTo(timeZone: string): void {
  const calendar: Calendar = { ...getCalendars()[0], timeZone };
  jest.mocked(getCalendars).mockReturnValue([calendar]);
  switchTo?.('active');
}
afterEach(() => travelTo('America/Los_Angeles'));

test.each([
  ['2027-01-01T02:05:00Z', '2026-12-31 18:05'],
  ['2026-07-01T06:59:59Z', '2026-06-30 23:59'],
  // The clocks of Los Angeles are set forward by an hour at this moment.
  ['2026-03-08T09:59:00Z', '2026-03-08 01:59'],
  ['2026-03-08T10:00:00Z', '2026-03-08 03:00'],
])('at %s a phone in Los Angeles shows %s', (instant, shown) => {
  expect(timeText(Date.parse(instant))).toBe(shown);
  expect(dateText(Date.parse(instant))).toBe(shown.slice(0, 10));
});

test.each([
  ['Asia/Seoul', '2026-12-31T15:00:00Z', '2027-01-01 00:00'],
  ['Asia/Kolkata', '2026-07-01T06:59:59Z', '2026-07-01 12:29'],
  ['Europe/Berlin', '2026-03-29T00:59:59Z', '2026-03-29 01:59'],
  ['Europe/Berlin', '2026-03-29T01:00:00Z', '2026-03-29 03:00'],
  ['America/Los_Angeles', '2027-01-01T02:05:00Z', '2026-12-31 18:05'],
  ['a place without a known time zone', '2027-01-01T02:05:00Z', '2026-12-31 18:05'],
])('when the user comes back to the open app in %s, %s is %s', (timeZone, instant, shown) => {
  travelTo(timeZone);
  expect(timeText(Date.parse(instant))).toBe(shown);
});
