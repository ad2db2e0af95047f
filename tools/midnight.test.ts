import { untilOneTimeValues } from './midnight';

const minutes = (time: string) => untilOneTimeValues(Date.parse(`2026-05-01T${time}Z`)) / 60_000;

test.each([
  ['00:00:30', 1.5],
  ['00:02:00', 0],
  ['12:00:00', 0],
  ['23:53:00', 0],
  ['23:54:00', 8],
  ['23:59:00', 3],
])('at %s the tests wait %d minutes', (time, wait) => expect(minutes(time)).toBe(wait));
