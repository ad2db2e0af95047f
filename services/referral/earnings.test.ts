import { mainRoutes } from '@/api/contract/accountRoutes';
import { profileRoutes } from '@/api/contract/profileRoutes';
import { trelpingRoutes } from '@/api/contract/trelpingRoutes';
import { DAY_MS } from '@/rules/dates';
import { demoState } from '../demo/state';
import { refusal, startTestPhone, type TestPhone } from '../testing/testPhone';
import { unpaidEarnings } from './earnings';
import { closesCircle, removeWitness, setWitness } from './witness';

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

const PROFILE = { nationality: 'IE', gender: 1, name: 'A__B', birthName: 'A__B' };
const PAID_MS = 30_000;
/** What a friend brings in a day. */
const DAILY = 0.2 * 24;

async function userOf(userId: string) {
  const { token } = await phone.signIn(userId, `${userId}2026`);
  const session = { userId, token };
  return {
    nameInviter: (witness: string) =>
      phone.ask(profileRoutes.updateProfile, {
        ...{ ...session, ...PROFILE, witness, birthday: '1991-03-09' },
      }),
    earned: async () => (await phone.ask(mainRoutes.earnedCoin, session)).data.kova,
    amountOf: async (friend: string) =>
      (await phone.ask(mainRoutes.invitedList, session)).data.find((one) => one.userId === friend)
        ?.amount,
    async trelping() {
      await phone.ask(trelpingRoutes.request, session);
      await phone.wait(PAID_MS);
      const { data } = await phone.ask(trelpingRoutes.list, { ...session, offset: 0, count: 1 });
      return data[0]?.amount ?? 0;
    },
  };
}

const accept = (userId: string) =>
  fetch(`${phone.origin}/outbox/decide`, {
    method: 'POST',
    body: new URLSearchParams({ userId, verdict: 'accept' }),
  });

test('a friend earns for the inviter from being named, once both are verified', async () => {
  const [bruno, kevin] = [await userOf('bruno'), await userOf('kevin')];
  const alone = await bruno.earned();
  await kevin.nameInviter('bruno');
  expect(await bruno.earned()).toBeCloseTo(alone, 2);
  await bruno.trelping();

  // The friend isn't verified yet, so all that comes is bruno's own.
  await phone.wait(10 * DAY_MS);
  expect(await bruno.amountOf('kevin')).toBe(0);
  expect(await bruno.earned()).toBeCloseTo(alone + 10 * 0.3 * 24, 1);
  expect(await bruno.trelping()).toBeCloseTo(10 * 0.3 * 24, 1);

  await accept('kevin');
  expect(await bruno.amountOf('kevin')).toBeCloseTo(10 * DAILY, 1);
  expect(await bruno.earned()).toBeCloseTo(alone + 10 * (0.3 * 24 + DAILY), 1);
  await phone.wait(10 * DAY_MS);
  // The time before is paid as well, and only once.
  expect(await bruno.trelping()).toBeCloseTo(10 * 0.3 * 24 + 20 * DAILY, 1);
  await phone.wait(10 * DAY_MS);
  expect(await bruno.trelping()).toBeCloseTo(10 * (0.3 * 24 + DAILY), 1);
});

test('an inviter without verification earns by nobody, and gets no Trelping', async () => {
  const [kevin, julia] = [await userOf('kevin'), await userOf('julia')];
  await kevin.nameInviter('julia');
  await accept('kevin');
  await phone.wait(10 * DAY_MS);
  expect(await julia.amountOf('kevin')).toBe(0);
  await expect(julia.trelping()).rejects.toMatchObject(
    refusal('Please verify your identity first.'),
  );
});

test('nobody is invited by somebody whom they have invited, directly or through others', async () => {
  const [julia, kevin, chidi] = [
    await userOf('julia'),
    await userOf('kevin'),
    await userOf('chidi'),
  ];
  const refused = refusal('Witness_ID_not_Available', 400);
  await expect(julia.nameInviter('Julia')).rejects.toMatchObject(refused);
  await kevin.nameInviter('julia');
  await expect(julia.nameInviter('kevin')).rejects.toMatchObject(refused);
  await chidi.nameInviter('kevin');
  await expect(julia.nameInviter('chidi')).rejects.toMatchObject(refused);
  await julia.nameInviter('alice');
});

/** What alice has earned since her last Trelping. */
function unpaidOfAlice() {
  const now = Date.UTC(2026, 5, 1, 12);
  const { accounts, trelpings } = demoState(now);
  const paidUntil = Math.max(...(trelpings.alice ?? []).map((one) => one.trelpingTimestamp));
  return { now, accounts, unpaid: () => unpaidEarnings(accounts, 'alice', paidUntil, now) };
}

test('whoever names the same inviter again takes nothing from them', () => {
  const { now, accounts, unpaid } = unpaidOfAlice();
  const expected = unpaid();
  for (const account of Object.values(accounts)) setWitness(account, account.witness, now);
  expect(unpaid()).toBe(expected);
});

test('accounts from before friends were paid apart go on after the last Trelping', () => {
  const { accounts, unpaid } = unpaidOfAlice();
  const expected = unpaid();
  for (const account of Object.values(accounts)) {
    const { witness } = account;
    removeWitness(account);
    if (witness) account.witness = witness;
  }
  expect(unpaid()).toBeCloseTo(expected, 9);
  expect(expected).toBeGreaterThan(0);
});

test('a circle from before there was such a rule holds nobody up', () => {
  const { accounts } = demoState(Date.UTC(2026, 5, 1, 12));
  Object.assign(accounts.julia ?? {}, { witness: 'kevin' });
  Object.assign(accounts.kevin ?? {}, { witness: 'julia' });
  expect(closesCircle(accounts, 'chidi', 'julia')).toBe(false);
});
