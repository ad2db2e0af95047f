import type { Accrual, CoinData } from '@/api/contract/records';
import { FIRST_HALF_LIFE } from '@/config/generalConstants';
import { HOUR_MS } from './dates';

/** How much coin an hour earns, before and after the rates were halved. */
const OWN_RATES = [0.6, 0.3] as const;
const INVITED_RATES = [0.4, 0.2] as const;

const hoursBetween = (start: number, end: number) => Math.max(end - start, 0) / HOUR_MS;

function earned({ start, end }: Accrual, [before, after]: readonly [number, number], now: number) {
  const until = Math.min(end ?? now, now);
  return (
    before * hoursBetween(start, Math.min(until, FIRST_HALF_LIFE)) +
    after * hoursBetween(Math.max(start, FIRST_HALF_LIFE), until)
  );
}

/** What the user has earned by inviting this one. */
export const coinFromInvited = (invited: Accrual, now: number): number =>
  earned(invited, INVITED_RATES, now);

/** All the coin that the user has earned until `now`. */
export const computeKovaCoin = ({ me, witness }: CoinData, now = Date.now()): number =>
  witness.reduce((sum, invited) => sum + coinFromInvited(invited, now), earned(me, OWN_RATES, now));
