/*
 * Tests Trelpings over HTTP as a user's phone asks for them: requesting, waiting for the payment,
 * and reading list and balance. Each test starts fresh services and moves their clock with
 * `phone.wait`. What became due is seen with the next request. Bruno starts with no Trelpings,
 * alice with nine, and carol may not ask for one.
 */
import { ask } from '@/api/ask';
import { mainRoutes } from '@/api/contract/accountRoutes';
import { trelpingRoutes } from '@/api/contract/trelpingRoutes';
import { sKovaRoutes } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { DAY_MS } from '@/rules/dates';
import { startTestPhone, type TestPhone } from '../testing/testPhone';

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

/**
 * Signs the user in once; the functions it returns share that session.
 */
async function userOf(userId: string) {
  const { token } = await phone.signIn(userId, `${userId}2026`);
  const session = { userId, token };
  return {
    request: () => phone.ask(trelpingRoutes.request, session),
    list: async () =>
      (await phone.ask(trelpingRoutes.list, { ...session, offset: 0, count: 9 })).data,
    earned: async () => (await phone.ask(mainRoutes.earnedCoin, session)).data.kova,
    balance: async () => {
      const kova = `${phone.origin}${SERVICE_PATHS.kinds}/sKova`;
      return (await ask(kova, sKovaRoutes.balance, session)).data.sKovaBalance;
    },
  };
}

test('a Trelping pays after half a minute what the user has earned, and only once', async () => {
  const bruno = await userOf('bruno');
  expect(await bruno.list()).toEqual([]);
  const before = await bruno.balance();
  const { data: asked } = await bruno.request();
  // A lost answer: the phone asks again.
  expect((await bruno.request()).data).toEqual(asked);
  // Two requests have made a single entry, and nothing is paid yet.
  expect(await bruno.list()).toMatchObject([{ munber: 1, amount: 0, trelpingTimestamp: 0 }]);

  await phone.wait(30_000);
  const [done] = await bruno.list();
  expect(done?.amount).toBeCloseTo(await bruno.earned(), 2);
  // The wallet grew by the amount in the list, once, although bruno asked twice.
  expect(await bruno.balance()).toBeCloseTo(before + (done?.amount ?? 0), 6);

  const early = { response: { status: 409 } };
  await expect(bruno.request()).rejects.toMatchObject(early);
  // Six days are too few; with one more day and a millisecond the request passes.
  await phone.wait(6 * DAY_MS);
  await expect(bruno.request()).rejects.toMatchObject(early);
  await phone.wait(DAY_MS + 1);
  // Paid as of its due time, this one covers about a week, 0.3 * 24 * 7 = 50.4. Paid as of the
  // moment when the list is read, it would cover some 38 days, about 274.
  await bruno.request();
  // It is due after half a minute, also when nobody asks for a month.
  await phone.wait(31 * DAY_MS);
  // A week of 0.3 an hour.
  expect((await bruno.list())[0]?.amount).toBeCloseTo(0.3 * 24 * 7, 1);
  // Accepted at once, because the last payment counts from its due time a month ago and not from
  // when the job ran.
  await bruno.request();
});

test('only users with a verified identity can ask for one', async () => {
  const carol = await userOf('carol');
  await expect(carol.request()).rejects.toMatchObject({ response: { status: 403 } });
});

test('a Trelping that pays nothing, since the clock was set back, fails alone', async () => {
  const bruno = await userOf('bruno');
  // To before his account was made.
  await phone.wait(-500 * DAY_MS);
  // Bruno has no earlier Trelping that could make him wait, so the request is taken even at this
  // time. It fails when its job runs, as he has earned nothing by then.
  await bruno.request();
  await phone.wait(30_000);
  // This request comes while bruno's job is due; his failed payment must not keep alice from her
  // answer.
  expect(await (await userOf('alice')).list()).toHaveLength(9);
  expect(await bruno.list()).toMatchObject([
    { processing: false, amount: 0, errorMemo: expect.any(String) },
  ]);
});

test('whoever looks at the outbox can carry out what waits', async () => {
  const alice = await userOf('alice');
  const known = await alice.list();
  expect(known.map(({ munber }) => munber)).toEqual([9, 8, 7, 6, 5, 4, 3, 2, 1]);
  // One of alice's nine has failed, and it keeps its number in the list.
  expect(known.filter(({ errorMemo }) => errorMemo)).toHaveLength(1);
  await alice.request();
  const page = await (await fetch(`${phone.origin}/outbox`)).text();
  expect(page).toContain('Carry out 1 waiting request now');
  // The clock stands still, so the job runs before it is due and pays as of now.
  await fetch(`${phone.origin}/outbox/carry-out`, { method: 'POST' });
  // `processing` ends for a paid and a failed Trelping alike, so this shows that the job ran, not
  // what it paid.
  expect((await alice.list())[0]).toMatchObject({ munber: 10, processing: false });
});
