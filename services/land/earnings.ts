import { DAY_MS, dateKey, startOfDay } from '@/rules/dates';
import { exactSum } from '@/rules/exactSum';
import { settlementFee } from '@/rules/fees';
import type { Job } from '../server/job';
import type { LandEarnings, Lands, ServiceState } from '../state';
import { settle } from '../wallet/settlements';
import { landsOf, sharesOf } from './lands';

/** What a share earns in a day: about 2 % of its price in a year. Premium land costs twice as much. */
const PAY_PER_DAY = 0.3;
const PREMIUM_PAY_PER_DAY = 2 * PAY_PER_DAY;

const SETTLEMENT_MS = 7 * DAY_MS;

const asNumber = (day: number) => Number(dateKey(day).replaceAll('-', ''));

/**
 * Notes what the owner's land has earned on each day that has ended since the last count. A day counts the
 * shares that were held at its end, so this is called before the owner gets more.
 */
export function countEarnings(lands: Lands, owner: string, now: number): LandEarnings {
  const today = startOfDay(now);
  lands.earnings[owner] ??= { since: today, days: [] };
  const earned = lands.earnings[owner];
  const { since, days } = earned;
  const holdings = landsOf(lands, owner).map(([, held]) => held);
  const landCount = holdings.reduce((sum, held) => sum + sharesOf(held), 0);
  const premium = holdings.reduce((sum, { lbLand }) => sum + lbLand, 0);
  const amount = exactSum((landCount - premium) * PAY_PER_DAY, premium * PREMIUM_PAY_PER_DAY);
  for (let day = since + days.length * DAY_MS; day < today; day += DAY_MS) {
    days.push({ amount, landCount, date: asNumber(day) });
  }
  return earned;
}

/**
 * Pays the owner for all days until today, which has yet to end. Days that have earned no more than the fee wait for
 * the next settlement. Owners without identity verification get nothing: anybody could open any number of accounts,
 * each with coupons for its first land.
 */
export function payForLand(
  state: Pick<ServiceState, 'accounts' | 'lands' | 'wallets' | 'settlements'>,
  owner: string,
  now: number,
  kind: 'cKova' | 'gKova' = 'cKova',
): void {
  const { accounts, lands } = state;
  const earned = countEarnings(lands, owner, now);
  if (accounts[owner]?.user.verified) {
    if (exactSum(...earned.days.map(({ amount }) => amount)) <= settlementFee()) {
      earned.due = startOfDay(now) + SETTLEMENT_MS;
      return;
    }
    settle(state, owner, kind, earned.days, now);
  }
  lands.earnings[owner] = { since: startOfDay(now), days: [] };
}

/** Owners are paid once a week. After a pause of the services, one settlement pays all days of it. */
export const settlementJobs = ({ lands }: Pick<ServiceState, 'lands'>): Job[] =>
  Object.entries(lands.earnings).map(([owner, { since, due = since + SETTLEMENT_MS }]) => ({
    name: `settlement of ${owner}`,
    due,
    run: (state, now) => payForLand(state, owner, now),
  }));
