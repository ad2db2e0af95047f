import type { BalanceKind } from '@/api/balanceApi';
import type { TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import { DECIMALS } from '@/config/generalConstants';
import { COIN_NAME, TOKENIZING_SIGN } from '@/config/textConstants';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { formatNumber } from '@/helpers/numbers';
import { TOKENIZING_FEES } from '@/rules/fees';

/** The coins in the order in which users see them. */
export const TOKENIZING_COINS = [COIN_NAME, 'DORVIK'] as const satisfies TokenizingCoin[];

export const COIN_SIGNS: Record<TokenizingCoin, string> = {
  KOVA: KOVA_SIGN,
  DORVIK: TOKENIZING_SIGN,
};

/** What each coin is called in the rest of the wallet. */
export const PAID_WITH = { KOVA: 'cKova', DORVIK: 'Dorvik' } as const satisfies Record<
  TokenizingCoin,
  BalanceKind
>;

/** To the last decimal. */
export const coinAmount = (coin: TokenizingCoin, amount: number): string =>
  `${formatNumber(amount, DECIMALS)}${COIN_SIGNS[coin]}`;

export const feeLabel = (coin: TokenizingCoin): string => `Fee (${TOKENIZING_FEES[coin]}%)`;

/** The beginning and the end of an address or the like, by which users recognise it. */
export const shortText = (text: string, kept: number): string =>
  text.length > 2 * kept ? `${text.slice(0, kept)}…${text.slice(-kept)}` : text;
