import { DAY_MS, dateKey, startOfDay } from '@/rules/dates';
import { exactSum } from '@/rules/exactSum';
import type { Job } from '../server/job';
import type { Lands, ServiceState } from '../state';
import { settle } from '../wallet/settlements';
import { landsOf, sharesOf } from './lands';

/** What a share earns in a day: about 2 % of its price in a year. Premium land costs twice as much. */
const PAY_PER_DAY = 0.3;
const PREMIUM_PAY_PER_DAY = 2 * PAY_PER_DAY;

const DAYS_PER_SETTLEMENT = 7;

const asNumber = (day: number) => Number(dateKey(day).replaceAll('-', ''));

/**
 * Notes what the owner's land has earned on each day that has ended since the last count. A day counts the
 * shares that were held at its end, so this is called before the owner gets more.
 */
export function countEarnings(lands: Lands, owner: string, now: number): void {
  const today = startOfDay(now);
  lands.earnings[owner] ??= { since: today, days: [] };
  const { since, days } = lands.earnings[owner];
  const holdings = landsOf(lands, owner).map(([, held]) => held);
  const landCount = holdings.reduce((sum, held) => sum + sharesOf(held), 0);
  const premium = holdings.reduce((sum, { lbLand }) => sum + lbLand, 0);
  const amount = exactSum((landCount - premium) * PAY_PER_DAY, premium * PREMIUM_PAY_PER_DAY);
  for (let day = since + days.length * DAY_MS; day < today; day += DAY_MS) {
    days.push({ amount, landCount, date: asNumber(day) });
  }
}

/**
 * Pays the owner for all days until today, which has yet to end. Owners without identity verification get nothing:
 * anybody could open any number of accounts, each with coupons for its first land.
 */
export function payForLand(
  state: Pick<ServiceState, 'accounts' | 'lands' | 'wallets' | 'settlements'>,
  owner: string,
  now: number,
  kind: 'cKova' | 'gKova' = 'cKova',
): void {
  const { accounts, lands } = state;
  countEarnings(lands, owner, now);
  if (accounts[owner]?.user.verified) {
    settle(state, owner, kind, lands.earnings[owner]?.days ?? [], now);
  }
  lands.earnings[owner] = { since: startOfDay(now), days: [] };
}

/** Owners are paid once a week. After a pause of the services, one settlement pays all days of it. */
export const settlementJobs = (state: ServiceState): Job[] =>
  Object.entries(state.lands.earnings).map(([owner, { since }]) => ({
    due: since + DAYS_PER_SETTLEMENT * DAY_MS,
    run: (now) => payForLand(state, owner, now),
  }));
