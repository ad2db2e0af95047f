import { Refusal } from '../server/refusal';

/** Amounts have up to six decimals. Inside they are whole millionths, so that no sum ever drifts. */
const ONE = 1_000_000;

export const fromMillionths = (amount: number): number => amount / ONE;

/** An amount as a request names it. What lies below a millionth comes from the phone's own sums. */
export function toMillionths(amount: number): number {
  const millionths = Math.round(amount * ONE);
  if (millionths <= 0) throw new Refusal(400, 'The amount must be above 0.');
  if (!Number.isSafeInteger(millionths)) throw new Refusal(400, 'The amount is too large.');
  return millionths;
}
