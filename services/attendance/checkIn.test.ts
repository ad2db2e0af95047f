/*
 * Drives check-in, record, score and class through the routes, as a phone would, against services
 * started afresh for each test. userOf signs a demo user in and reuses that session for its calls.
 * phone.wait moves the services' time on, so missed days add up without real waiting.
 */
import { mainRoutes } from '@/api/contract/accountRoutes';
import { DAY_MS } from '@/rules/dates';
import { refusal, startTestPhone, type TestPhone } from '../testing/testPhone';

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

async function userOf(userId: string) {
  const { token } = await phone.signIn(userId, `${userId}2026`);
  const session = { userId, token };
  return {
    // The default is worked out at each call, so a repeated check-in asks for its one-time value
    // anew.
    checkIn: async (otpKey = phone.otpKey(userId)) =>
      (await phone.ask(mainRoutes.checkIn, { ...session, appVersion: '1.0.7', otpKey })).data,
    record: () => phone.ask(mainRoutes.attendance, session),
    score: async () => (await phone.ask(mainRoutes.score, session)).data.score,
    userClass: async () => (await phone.ask(mainRoutes.userClass, session)).data,
  };
}

test('a day is stamped once, however often the phone asks', async () => {
  const alice = await userOf('alice');
  const before = await alice.score();
  expect((await alice.record()).enabled).toBe(true);
  const first = await alice.checkIn();
  expect(Object.keys(first.days)).toEqual(['2026-03-04']);
  expect(await alice.checkIn()).toEqual(first);
  expect(await alice.score()).toBe(before + 2);
  const { data, enabled } = await alice.record();
  expect(enabled).toBe(false);
  expect(Object.entries(data).at(-1)).toEqual(Object.entries(first.days)[0]);
});

test('the first check-in starts the score at 100, from which a missed day takes three', async () => {
  const bruno = await userOf('bruno');
  await bruno.checkIn();
  expect(await bruno.score()).toBe(100);
  await phone.wait(2 * DAY_MS);
  // The first day is attended, the second missed, and the third is today, which dayMap leaves out:
  // 100 - 3 = 97.
  expect(await bruno.score()).toBe(97);
  await bruno.checkIn();
  expect(await bruno.score()).toBe(99);
});

test('whoever is verified after a long absence begins to check in anew', async () => {
  const kevin = await userOf('kevin');
  // Kevin's one demo day is 90 days old, and the missed days since have used up his score. A score
  // of 0 refuses the check-in, so it can succeed below only if the verdict clears that past.
  expect(await kevin.score()).toBe(0);
  const body = new URLSearchParams({ userId: 'kevin', verdict: 'accept' });
  await fetch(`${phone.origin}/outbox/decide`, { method: 'POST', body });
  await kevin.checkIn();
  expect(await kevin.score()).toBe(100);
});

test('nothing is stamped with a wrong one-time value, or once the score has run out', async () => {
  const alice = await userOf('alice');
  await expect(alice.checkIn('wrong')).rejects.toMatchObject({ response: { status: 403 } });
  expect((await alice.record()).enabled).toBe(true);
  expect(await alice.userClass()).toMatchObject({ index: 2 });

  // Bruno has no demo attendance, and days count from the first check-in, so this wait costs him
  // nothing. After 34 more days 33 are missed, 100 - 99 = 1. One day later the sum would be -2,
  // and the score stops at 0.
  await phone.wait(400 * DAY_MS);
  const bruno = await userOf('bruno');
  await bruno.checkIn();
  await phone.wait(34 * DAY_MS);
  expect(await bruno.userClass()).toEqual({ index: 1, score: 1 });
  await phone.wait(DAY_MS);
  expect(await bruno.userClass()).toEqual({ index: 0, score: 0 });
  await expect(bruno.checkIn()).rejects.toMatchObject(
    refusal('Your attendance score is 0, so you can no longer check in.'),
  );
});
