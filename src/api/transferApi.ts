import { KIND_API_URLS, WALLET_API_URL } from '@/config/appConfig';
import { api } from '.';
import { ask, askUnchecked } from './ask';
import type { HistoryRow } from './contract/records';
import type { Done } from './contract/route';
import type { SessionFields } from './contract/session';
import {
  cKovaRoutes,
  dorvikRoutes,
  kindRoutes,
  type Settlement,
  sKovaRoutes,
} from './contract/walletRoutes';
import type { Orders, Transfer } from './orderTypes';

export interface Payment extends Transfer {
  password: string;
  /** The time of the newest row on this phone, in ms. */
  timestamp: number;
}

interface TransferRequests<Answer> {
  balance(session: SessionFields): Promise<number>;
  /** `success` false only says that nobody has this ID. */
  findReceiver(receiverId: string): Promise<Done>;
  transfer(session: SessionFields, payment: Payment, idempotencyKey: string): Promise<Answer>;
  /** Costs the user a fee, once for all requests with the same idempotency key. */
  fullHistory(
    session: SessionFields,
    password: string,
    idempotencyKey: string,
  ): Promise<HistoryRow[]>;
}

const bodyOf = ({ userId, token }: SessionFields, { password, ...payment }: Payment) => ({
  ...payment,
  sender: userId,
  token,
  senderPassword: password,
});

const sKova: TransferRequests<Orders['sKova']['answer']> = {
  balance: async (session) =>
    (await ask(KIND_API_URLS.sKova, sKovaRoutes.balance, session)).data.sKovaBalance,
  findReceiver: async (receiverId) => (await api.checkReceiverId(receiverId)).data,
  transfer: (session, payment, key) =>
    ask(KIND_API_URLS.sKova, sKovaRoutes.transfer, bodyOf(session, payment), key),
  fullHistory: async (session, password, key) =>
    (await ask(KIND_API_URLS.sKova, sKovaRoutes.fullHistory, { ...session, password }, key)).data,
};

const Dorvik: TransferRequests<Orders['Dorvik']['answer']> = {
  balance: async (session) =>
    (await ask(WALLET_API_URL, dorvikRoutes.balance, session)).data.balance,
  findReceiver: async (receiverId) =>
    (await askUnchecked(WALLET_API_URL, dorvikRoutes.findReceiver, { receiverId })).data,
  transfer: (session, payment, key) =>
    ask(WALLET_API_URL, dorvikRoutes.transfer, bodyOf(session, payment), key),
  fullHistory: async (session, _, key) =>
    (await ask(WALLET_API_URL, dorvikRoutes.fullHistory, session, key)).data.rows,
};

const cKova: TransferRequests<Orders['cKova']['answer']> = {
  balance: async (session) =>
    (await ask(KIND_API_URLS.cKova, kindRoutes.balance.cKova, session)).data.balance,
  findReceiver: async (receiverId) =>
    (await askUnchecked(KIND_API_URLS.cKova, cKovaRoutes.findReceiver, { receiverId })).data,
  transfer({ userId, token }, { receiver, amount, memo, password }, key) {
    const body = {
      senderId: userId,
      senderToken: token,
      senderPassword: password,
      receiverId: receiver,
      amount,
      memo,
    };
    return ask(KIND_API_URLS.cKova, cKovaRoutes.transfer, body, key);
  },
  fullHistory: async (session, password, key) =>
    (await ask(KIND_API_URLS.cKova, cKovaRoutes.fullHistory, { ...session, password }, key)).data
      .rows,
};

/** The requests of the coins that users can send to each other. */
export const transferApi = { sKova, Dorvik, cKova };

/** The days that a settlement has paid for, by the hash of its row. */
export const fetchSettlement = async (session: SessionFields, hash: string): Promise<Settlement> =>
  (await ask(WALLET_API_URL, dorvikRoutes.settlement, { ...session, hash })).data;
