import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';

const MINUTE_MS = 60_000;

const DATE_AND_TIME: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  hourCycle: 'h23',
};

const phoneTimeZone = () => getCalendars()[0].timeZone ?? undefined;

/**
 * `Date` keeps the time zone in which the app has started. When the user comes back to it in another one, this
 * knows the hours there.
 */
let formatter: Intl.DateTimeFormat | undefined;
const firstTimeZone = phoneTimeZone();

function formatterFor(timeZone: string | undefined): Intl.DateTimeFormat | undefined {
  if (timeZone === firstTimeZone) return undefined;
  try {
    return new Intl.DateTimeFormat('en-GB', { ...DATE_AND_TIME, timeZone });
  } catch {
    // A phone may name its zone in a way that the formatter refuses, such as "GMT+03:00".
    return undefined;
  }
}

AppState.addEventListener('change', (state) => {
  if (state === 'active') formatter = formatterFor(phoneTimeZone());
});

/** How far the phone's clock is ahead of UTC at this instant, in ms. */
export function utcOffset(instant: number): number {
  if (!formatter) return -new Date(instant).getTimezoneOffset() * MINUTE_MS;
  const shown = new Map(formatter.formatToParts(instant).map(({ type, value }) => [type, value]));
  const part = (type: Intl.DateTimeFormatPartTypes) => Number(shown.get(type));
  const local = Date.UTC(
    part('year'),
    part('month') - 1,
    part('day'),
    part('hour'),
    part('minute'),
  );
  return local - Math.floor(instant / MINUTE_MS) * MINUTE_MS;
}
