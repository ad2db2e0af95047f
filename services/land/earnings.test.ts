/*
 * Lets land earn over simulated days and checks what is paid for it, through the same job runner
 * that the services use. `openLand` prepares one owner; a test then buys shares at chosen times,
 * asks at later ones, and reads the settlements and fees from the owner's purse. No clock runs:
 * days pass only through the times handed in, which therefore have to ascend.
 */
import { LAND_GRADES, LAND_PAYMENTS } from '@/api/contract/landRecords';
import { PREMIUM_UNIT_PRICE } from '@/config/landNumbers';
import { DAY_MS, startOfDay } from '@/rules/dates';
import { settlementFee } from '@/rules/fees';
import { demoState } from '../demo/state';
import { createJobRunner } from '../jobs';
import { openStateStore } from '../server/stateStore';
import { entriesSince, readPurse } from '../wallet/ledger';
import { fromMillionths } from '../wallet/millionths';
import { credit, openMember } from './members';
import { transferShares } from './purchase';

// Only the settlement fee is replaced, so the expected amounts don't depend on its real value. The
// other fee rules stay as they are.
jest.mock('@/rules/fees', () => ({
  ...jest.requireActual('@/rules/fees'),
  settlementFee: jest.fn(),
}));
// Set anew each time, so that a fee chosen by one test doesn't carry over to the next.
beforeEach(() => jest.mocked(settlementFee).mockReturnValue(1));

const NOON = Date.UTC(2026, 5, 1, 12);
/**
 * Earnings count from the start of the day of purchase, so the first settlement is due at
 * `MIDNIGHT + 7 * DAY_MS`, not a week after noon.
 */
const MIDNIGHT = startOfDay(NOON);

/** Services of which somebody asks something at each of these times. */
async function openLand({ verified = true } = {}) {
  const initial = demoState(NOON);
  if (initial.accounts.carol) initial.accounts.carol.user.verified = verified;
  const member = openMember(initial.lands, 'carol', NOON, { premium: true });
  credit(initial.lands, 'carol', 'lbKova', PREMIUM_UNIT_PRICE, 'Welcome', NOON);
  const store = await openStateStore(initial);
  // One runner serves the whole test, since it remembers between calls when the next job is due.
  const runDueJobs = createJobRunner(store);
  return {
    buy(quantity: number, at: number, isPremium = false) {
      const order = isPremium
        ? { type: LAND_GRADES.premium, payment: LAND_PAYMENTS.lbKova, quantity }
        : { type: LAND_GRADES.standard, payment: LAND_PAYMENTS.coupon, quantity };
      const tile = { mainnetId: 'carol', quadKey: '1321103023' };
      return store.update((state) => {
        transferShares(state, { userId: 'carol', member }, { ...tile, ...order }, at);
      });
    },
    async askAt(...times: number[]) {
      for (const now of times) await runDueJobs(now);
    },
    paid() {
      const { wallets, settlements } = store.read();
      // The entries come newest first and are turned round. A fee has no settlement under its
      // hash, so its `days` are undefined, which `toEqual` treats as absent.
      return entriesSince(readPurse(wallets, 'carol', 'cKova'), NOON)
        .reverse()
        .map(({ type, amount, memo, hash }) => ({
          row: `${type} ${fromMillionths(amount)} ${memo}`,
          days: settlements[hash]?.days.map(({ date, landCount, amount: earned }) =>
            [date, landCount, earned].join(' '),
          ),
        }));
    },
  };
}

test('a share earns 0.3 cKova for each day at whose end it is held, paid after a week', async () => {
  const { buy, askAt, paid } = await openLand();
  await buy(1, NOON);
  // The last millisecond of the third day, so that day already counts 3 shares: 2 × 0.3 + 5 × 0.9
  // = 5.1.
  await buy(2, MIDNIGHT + 3 * DAY_MS - 1);
  await askAt(NOON + DAY_MS, MIDNIGHT + 7 * DAY_MS - 1);
  expect(paid()).toEqual([]);
  // The first call pays and starts a new week. The second finds nothing due, and the third comes
  // half a day before that week ends.
  await askAt(MIDNIGHT + 7 * DAY_MS, MIDNIGHT + 7 * DAY_MS, NOON + 13 * DAY_MS);
  expect(paid()).toEqual([
    {
      row: 'settlement 5.1 7 days',
      days: [
        ...['20260601 1 0.3', '20260602 1 0.3', '20260603 3 0.9', '20260604 3 0.9'],
        ...['20260605 3 0.9', '20260606 3 0.9', '20260607 3 0.9'],
      ],
    },
    { row: 'fee 1 Fee: Settlement' },
  ]);
});

test('a share of premium land earns twice as much', async () => {
  const { buy, askAt, paid } = await openLand();
  await buy(1, NOON);
  await buy(1, NOON, true);
  await askAt(MIDNIGHT + 7 * DAY_MS);
  // One share of each kind earns 0.3 + 0.6 = 0.9 a day, and 6.3 in 7 days. The key 0 compares the
  // first day only.
  expect(paid()[0]).toMatchObject({ row: 'settlement 6.3 7 days', days: { 0: '20260601 2 0.9' } });
});

test('after a pause of the services every day is paid, and none twice', async () => {
  const { buy, askAt, paid } = await openLand();
  await buy(1, NOON);
  await askAt(NOON + 20 * DAY_MS, NOON + 26 * DAY_MS, NOON + 27 * DAY_MS);
  const dates = paid().flatMap(({ days = [] }) => days.map((day) => Number(day.slice(0, 8))));
  // Adding to the date as a number works only within one month; the last one here is 20260627.
  const month = Array.from({ length: 27 }, (_, day) => 20260601 + day);
  expect(dates).toEqual(month);
  expect(paid().map(({ row }) => row)).toEqual([
    ...['settlement 6 20 days', 'fee 1 Fee: Settlement'],
    ...['settlement 2.1 7 days', 'fee 1 Fee: Settlement'],
  ]);
});

test('an owner without identity verification is not paid', async () => {
  const { buy, askAt, paid } = await openLand({ verified: false });
  // Three shares earn 6.3 in a week, well above the fee of 1, so only the missing verification can
  // hold the payment back.
  await buy(3, NOON);
  await askAt(MIDNIGHT + 7 * DAY_MS, MIDNIGHT + 14 * DAY_MS);
  expect(paid()).toEqual([]);
});

test('a settlement waits until it pays more than its fee, and then pays all days', async () => {
  jest.mocked(settlementFee).mockReturnValue(3);
  const { buy, askAt, paid } = await openLand();
  await buy(1, NOON);
  // A week earns 2.1, which is not above 3. The days are kept and `due` moves to day 14, so day 8
  // changes nothing.
  await askAt(MIDNIGHT + 7 * DAY_MS, MIDNIGHT + 8 * DAY_MS);
  expect(paid()).toEqual([]);
  // Day 14 pays 14 × 0.3 = 4.2 and starts anew. Day 21 has only 2.1 again and waits, so day 28
  // pays the next 14 days.
  await askAt(MIDNIGHT + 14 * DAY_MS, MIDNIGHT + 21 * DAY_MS, MIDNIGHT + 28 * DAY_MS);
  expect(paid().map(({ row }) => row)).toEqual([
    ...['settlement 4.2 14 days', 'fee 3 Fee: Settlement'],
    ...['settlement 4.2 14 days', 'fee 3 Fee: Settlement'],
  ]);
});
