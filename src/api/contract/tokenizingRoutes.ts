import { type Answered, type Done, orderRoute, route } from './route';
import { SESSION } from './session';

/** The two coins that can be turned into tokens. KOVA is taken from cKova. */
export type TokenizingCoin = 'KOVA' | 'DORVIK';

/** The outside address to which a user's tokens go. */
export interface WalletAddressRecord {
  address: string;
  state: 'WAITING' | 'REGISTERED';
  /** Set once the service has found that the address is the user's. */
  confirmed: boolean;
  /** The user enters it in the outside wallet, to show that the address is theirs. */
  code: string;
  /** When it was registered, in ms. */
  date: number;
}

/** What a user can tokenize of one coin now. */
export interface TokenizeFigures {
  least: number;
  /** Amounts are whole multiples of it. */
  unit: number;
  /** What is left of the day's limit. Not every coin has one. */
  limit?: number;
}

export type TokenizingStatusData =
  | { status: 'START' }
  | { status: 'REGISTED'; wallet: WalletAddressRecord }
  | {
      status: 'TOKENIZING';
      wallet: WalletAddressRecord;
      figures: Record<TokenizingCoin, TokenizeFigures>;
    };

export interface TokenizingHistoryRow {
  /** In ms. */
  rowDate: number;
  /** The outside address. */
  address: string;
  /** What the user gave, what the service kept of it, and what was turned into tokens. */
  amount: number;
  feeAmount: number;
  closingAmount: number;
  /** The tokens are sent a little later than the request is made. */
  status: 'WAITING' | 'SENT';
  /** Empty until the tokens are sent. */
  txId: string;
}

const tokenize = { ...SESSION, password: 'text', amount: 'number' } as const;
const history = { ...SESSION, skip: 'number', limit: 'number' } as const;

/** Below `TOKENIZE_API_URL`. */
export const tokenizingRoutes = {
  status: route<Answered<TokenizingStatusData>>()('/status', SESSION, 'main'),
  register: route<Answered<WalletAddressRecord>>()(
    '/register',
    { ...SESSION, password: 'text', address: 'text' },
    'main',
  ),
  /** Gives up an address that isn't registered for good yet. */
  reset: route<Done>()('/reset', SESSION, 'main'),
  tokenize: {
    KOVA: orderRoute<Done>()('/tokenize-kova', tokenize, 'main'),
    DORVIK: orderRoute<Done>()('/tokenize-dorvik', tokenize, 'main'),
  },
  /** The newest row first. */
  history: {
    KOVA: route<Answered<{ rows: TokenizingHistoryRow[] }>>()('/history-kova', history, 'main'),
    DORVIK: route<Answered<{ rows: TokenizingHistoryRow[] }>>()('/history-dorvik', history, 'main'),
  },
};
