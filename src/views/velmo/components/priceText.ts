import { formatNumber } from '@/helpers/numbers';
import { exactSum } from '@/rules/exactSum';

type Currency = 'Dol' | 'Zibu';

/** What the player lacks for a price: `5,574 Dol to go`. */
export const toGo = (price: number, held: number, currency: Currency): string =>
  `${formatNumber(exactSum(price, -held), 6)} ${currency} to go`;

/** A price, and what the player lacks for it: `Repair for 2 Zibu: 0.5 Zibu to go`. */
export function priceText(what: string, price: number, held: number, currency: Currency): string {
  const text = `${what} for ${formatNumber(price, 6)} ${currency}`;
  return held < price ? `${text}: ${toGo(price, held, currency)}` : text;
}
