import { LAND_NAME } from '@/config/textConstants';
import type { HttpAnswer } from './httpAnswer';
import type { HistoryRow } from './records';
import { type Answered, type AnyRoute, type Done, orderRoute, type Refused, route } from './route';
import { SESSION } from './session';

/** What the user can spend, and a further amount that is locked. */
export interface Balance {
  balance: number;
  reserved: number;
}

type Rows = Answered<{ rows: HistoryRow[] }>;

/** `timestamp` is the time of the newest row on the phone, in ms. Only newer ones are wanted. */
const SINCE = { ...SESSION, timestamp: 'number' } as const;
const BY_PASSWORD = { ...SESSION, password: 'text' } as const;
const RECEIVER = { receiverId: 'text' } as const;

/** For sKova and Dorvik. The answer holds all rows since `timestamp`, not just the transfer. */
const TRANSFER = {
  amount: 'number',
  sender: 'text',
  receiver: 'text',
  token: 'text',
  timestamp: 'number',
  senderPassword: 'text',
  memo: 'text',
} as const;

/** Requests about sKova aren't encrypted, and some of their fields have names of their own. */
export const sKovaRoutes = {
  balance: route<Answered<{ sKovaBalance: number }>>()('/balance', SESSION),
  /** `yearTotal` is what the user has sent since the year began. */
  transfer: orderRoute<Answered<HistoryRow[]> & { yearTotal: number }>()('/transfer', TRANSFER),
  history: route<Answered<HistoryRow[]>>()('/history', SINCE),
  fullHistory: orderRoute<Answered<HistoryRow[]>>()('/full-history', BY_PASSWORD),
  fullHistoryAlt: orderRoute<Answered<HistoryRow[]>>()('/full-history-alt', BY_PASSWORD),
};

/** A settlement pays a land owner for some days. In histories it comes from this ID. */
export const SETTLEMENT_PEER = LAND_NAME;

export interface SettlementDay {
  amount: number;
  landCount: number;
  /** As a number: 20261231. */
  date: number;
}

export interface Settlement {
  /** What the days add up to. */
  amount: number;
  created: number;
  /** The two rows in the history: what was paid, and the fee. */
  rewardAmount: number;
  rewardHash: string;
  feeAmount: number;
  feeHash: string;
  days: SettlementDay[];
}

export const dorvikRoutes = {
  balance: route<Answered<Balance>>()('/balance', SESSION, 'main'),
  findReceiver: route<Done>()('/find-receiver', RECEIVER, 'main'),
  transfer: orderRoute<Rows>()('/transfer', TRANSFER, 'main'),
  history: route<Rows>()('/history', SINCE, 'main'),
  fullHistory: orderRoute<Rows>()('/full-history', SESSION, 'main'),
  fullHistoryAlt: orderRoute<Rows>()('/full-history-alt', SESSION, 'main'),
  /** The days of a settlement, by the hash of its row. For all kinds of asset. */
  settlement: route<Answered<Settlement>>()('/settlement', { ...SESSION, hash: 'text' }, 'main'),
};

interface OrderOutcome {
  isMade: boolean;
  /** What the services have answered to the order. Missing if it is no longer known. */
  answer?: unknown;
  /** Why they have refused it. Missing if it hadn't come by now. */
  refusal?: HttpAnswer<Refused>;
}

/**
 * For an order whose answer was lost, by its idempotency key. If it isn't made, it never will be, even if it is still
 * on its way.
 */
export const cancelOrderRoute = route<Answered<OrderOutcome>>()(
  '/cancel-order',
  { ...SESSION, idempotencyKey: 'text' },
  'main',
);

/** cKova is the only one of the kinds below that users can send to each other. */
export const cKovaRoutes = {
  findReceiver: route<Done>()('/find-receiver', RECEIVER, 'main'),
  transfer: orderRoute<Done>()(
    '/transfer',
    {
      senderId: 'text',
      senderToken: 'text',
      senderPassword: 'text',
      receiverId: 'text',
      amount: 'number',
      memo: 'text',
    },
    'main',
  ),
  fullHistory: orderRoute<Rows>()('/full-history', BY_PASSWORD, 'main'),
  fullHistoryAlt: orderRoute<Rows>()('/full-history-alt', BY_PASSWORD, 'main'),
};

const balance = route<Answered<Balance>>()('/balance', SESSION, 'main');
const history = route<Rows>()('/history', SINCE, 'main');

const BY_KEY = { ...SESSION, otpKey: 'text' } as const;
const fullHistory = orderRoute<Rows>()('/full-history', BY_KEY, 'main');
const fullHistoryAlt = orderRoute<Rows>()('/full-history-alt', BY_KEY, 'main');

/** `lastSync` is the time of the newest row on the phone for one of the two kinds, as text. */
const EXCHANGE = { ...SESSION, amount: 'number', lastSync: 'textOrNull?' } as const;
const fromSKova = orderRoute<Done>()('/from-skova', EXCHANGE, 'main');
const toSKova = orderRoute<Done>()('/to-skova', EXCHANGE, 'main');
const fromGKova = orderRoute<Done>()('/from-gkova', EXCHANGE, 'main');
const toGKova = orderRoute<Done>()('/to-gkova', EXCHANGE, 'main');

const forFiveKinds = <R extends AnyRoute>(route: R) => ({
  gKova: route,
  lKova: route,
  aKova: route,
  mKova: route,
  rKova: route,
});

/** Requests that exist for several kinds, each at the address of its kind. */
export const kindRoutes = {
  balance: {
    ...forFiveKinds(balance),
    bKova: balance,
    zibu: route<Answered<Balance>>()('/balance', SESSION, 'alt'),
    cKova: balance,
  },
  history: {
    ...forFiveKinds(history),
    bKova: history,
    zibu: history,
    cKova: history,
    sKova: sKovaRoutes.history,
  },
  fullHistory: { ...forFiveKinds(fullHistory), bKova: fullHistory, zibu: fullHistory },
  fullHistoryAlt: { ...forFiveKinds(fullHistoryAlt), bKova: fullHistoryAlt, zibu: fullHistoryAlt },
  /** Exchange sKova for the kind, and the kind for sKova. */
  fromSKova: { ...forFiveKinds(fromSKova), cKova: fromSKova },
  toSKova: forFiveKinds(toSKova),
  /** Exchange gKova for the kind, and the kind for gKova. */
  fromGKova: { cKova: fromGKova, zibu: orderRoute<Done>()('/from-gkova', EXCHANGE, 'alt') },
  toGKova: { cKova: toGKova, zibu: orderRoute<Done>()('/to-gkova', EXCHANGE, 'alt') },
};
