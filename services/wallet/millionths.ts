import { Refusal } from '../server/refusal';

/** Amounts have up to six decimals. They are stored as whole millionths, so that sums stay exact. */
const ONE = 1_000_000;

export const fromMillionths = (amount: number): number => amount / ONE;

/** Rounds, because the phone's own sums may be off by a tiny fraction. */
export function toMillionths(amount: number): number {
  const millionths = Math.round(amount * ONE);
  if (millionths <= 0) throw new Refusal(400, 'The amount must be above 0.');
  if (!Number.isSafeInteger(millionths)) throw new Refusal(400, 'The amount is too large.');
  return millionths;
}
