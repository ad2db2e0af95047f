import { formatNumber } from '@/helpers/numbers';
import { exactSum } from '@/rules/exactSum';

/** What the player lacks for a price: `5,574 Dol to go`. */
export const toGo = (price: number, held: number, currency: 'Dol' | 'Zibu'): string =>
  `${formatNumber(exactSum(price, -held), 6)} ${currency} to go`;
