import { setServiceTime } from '@/helpers/time/serviceClock';
import { HOUR_MS } from '@/rules/dates';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { makeOtpKey, sha256Pair } from './hashHelpers';

afterEach(() => {
  jest.useRealTimers();
  setServiceTime(Date.now());
});

test('the one-time value changes each UTC day, and around midnight there is none', async () => {
  const at = async (time: string, userId = 'demo') => {
    jest.useFakeTimers({ now: Date.parse(`2024-03-05T${time}Z`) });
    return makeOtpKey(userId);
  };
  expect(await at('00:01:59.999')).toBeNull();
  expect(await at('23:58:00.001')).toBeNull();

  const value = await at('00:02:00.000');
  expect(value).toMatch(/^[0-9a-f]{64}$/);
  expect(await at('23:58:00.000')).toBe(value);
  expect(await at('12:00:00.000', 'other')).not.toBe(value);
  expect(oneTimeValue('demo', Date.parse('2024-03-05T08:00:00Z'))).toBe(value);
  expect(oneTimeValue('demo', Date.parse('2024-03-06T08:00:00Z'))).not.toBe(value);
});

test('a phone whose clock is hours off makes the value of the services’ day', async () => {
  const now = Date.parse('2024-03-05T12:00:00Z');
  jest.useFakeTimers({ now: now + 14 * HOUR_MS });
  setServiceTime(now);
  expect(await makeOtpKey('demo')).toBe(oneTimeValue('demo', now));
});

test('sha256Pair hashes both texts joined', async () => {
  // The published example for "abc".
  expect(await sha256Pair('ab', 'c')).toBe(
    'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad',
  );
});
