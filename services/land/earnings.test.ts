import { LAND_GRADES, LAND_PAYMENTS } from '@/api/contract/landRecords';
import { PREMIUM_UNIT_PRICE } from '@/config/landNumbers';
import { DAY_MS, startOfDay } from '@/rules/dates';
import { demoState } from '../demo/state';
import { areJobsDue, runDueJobs } from '../jobs';
import { entriesSince, readPurse } from '../wallet/ledger';
import { fromMillionths } from '../wallet/millionths';
import { credit, openMember } from './members';
import { transferShares } from './purchase';

const NOON = Date.UTC(2026, 5, 1, 12);
const MIDNIGHT = startOfDay(NOON);

/** Services of which somebody asks something at each of these times. */
function openLand({ verified = true } = {}) {
  const state = demoState(NOON);
  if (state.accounts.carol) state.accounts.carol.user.verified = verified;
  const member = openMember(state.lands, 'carol', NOON, { premium: true });
  credit(state.lands, 'carol', 'lbKova', PREMIUM_UNIT_PRICE, 'Welcome', NOON);
  return {
    buy(quantity: number, at: number, isPremium = false) {
      const order = isPremium
        ? { type: LAND_GRADES.premium, payment: LAND_PAYMENTS.lbKova, quantity }
        : { type: LAND_GRADES.standard, payment: LAND_PAYMENTS.coupon, quantity };
      const tile = { mainnetId: 'carol', quadKey: '1321103023' };
      transferShares(state, { userId: 'carol', member }, { ...tile, ...order }, at);
    },
    askAt(...times: number[]) {
      for (const now of times) {
        // The stored data is a new object after each change.
        if (areJobsDue({ ...state, lands: { ...state.lands } }, now)) runDueJobs(state, now);
      }
    },
    paid: () =>
      entriesSince(readPurse(state.wallets, 'carol', 'cKova'), NOON)
        .reverse()
        .map(({ type, amount, memo, hash }) => ({
          row: `${type} ${fromMillionths(amount)} ${memo}`,
          days: state.settlements[hash]?.days.map(({ date, landCount, amount: earned }) =>
            [date, landCount, earned].join(' '),
          ),
        })),
  };
}

test('a share earns 0.3 cKova for each day at whose end it is held, paid after a week', () => {
  const { buy, askAt, paid } = openLand();
  buy(1, NOON);
  buy(2, MIDNIGHT + 3 * DAY_MS - 1);
  askAt(NOON + DAY_MS, MIDNIGHT + 7 * DAY_MS - 1);
  expect(paid()).toEqual([]);
  askAt(MIDNIGHT + 7 * DAY_MS, MIDNIGHT + 7 * DAY_MS, NOON + 13 * DAY_MS);
  expect(paid()).toEqual([
    {
      row: 'settlement 5.1 7 days',
      days: [
        ...['20260601 1 0.3', '20260602 1 0.3', '20260603 3 0.9', '20260604 3 0.9'],
        ...['20260605 3 0.9', '20260606 3 0.9', '20260607 3 0.9'],
      ],
    },
    { row: 'fee 1 Settlement' },
  ]);
});

test('a share of premium land earns twice as much', () => {
  const { buy, askAt, paid } = openLand();
  buy(1, NOON);
  buy(1, NOON, true);
  askAt(MIDNIGHT + 7 * DAY_MS);
  expect(paid()[0]).toMatchObject({ row: 'settlement 6.3 7 days', days: { 0: '20260601 2 0.9' } });
});

test('after a pause of the services every day is paid, and none twice', () => {
  const { buy, askAt, paid } = openLand();
  buy(1, NOON);
  askAt(NOON + 20 * DAY_MS, NOON + 26 * DAY_MS, NOON + 27 * DAY_MS);
  const dates = paid().flatMap(({ days = [] }) => days.map((day) => Number(day.slice(0, 8))));
  const month = Array.from({ length: 27 }, (_, day) => 20260601 + day);
  expect(dates).toEqual(month);
  expect(paid().map(({ row }) => row)).toEqual([
    ...['settlement 6 20 days', 'fee 1 Settlement'],
    ...['settlement 2.1 7 days', 'fee 1 Settlement'],
  ]);
});

test('an owner without identity verification is not paid', () => {
  const { buy, askAt, paid } = openLand({ verified: false });
  buy(3, NOON);
  askAt(MIDNIGHT + 7 * DAY_MS, MIDNIGHT + 14 * DAY_MS);
  expect(paid()).toEqual([]);
});
