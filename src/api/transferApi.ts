import { KIND_API_URLS, WALLET_API_URL } from '@/config/appConfig';
import { api } from '.';
import type { HistoryRow } from './contract/records';
import type { Done } from './contract/route';
import type { SessionFields } from './contract/session';
import { dorvikRoutes, type Settlement, sKovaRoutes } from './contract/walletRoutes';
import { accepted, ask } from './http';
import { envelopeWithAppName } from './payloadCipher';

export interface Payment {
  receiver: string;
  amount: number;
  memo: string;
  password: string;
  /** The time of the newest row on this phone, in ms. */
  timestamp: number;
}

interface Transferred {
  /** All rows that the phone lacks, the newest first. Without them it has to ask. */
  rows?: HistoryRow[];
  /** What the user has sent since the year began. */
  yearTotal?: number;
}

interface TransferRequests {
  balance(session: SessionFields): Promise<number>;
  /** `success` false only says that nobody has this ID. */
  findReceiver(receiverId: string): Promise<Done>;
  transfer(session: SessionFields, payment: Payment): Promise<Transferred>;
  /** Costs the user a fee. */
  fullHistory(session: SessionFields, password: string): Promise<HistoryRow[]>;
}

const bodyOf = ({ userId, token }: SessionFields, { password, ...payment }: Payment) => ({
  ...payment,
  sender: userId,
  token,
  senderPassword: password,
});

const sKova: TransferRequests = {
  balance: async (session) =>
    (await ask(KIND_API_URLS.sKova, sKovaRoutes.balance, session)).data.sKovaBalance,
  findReceiver: async (receiverId) => (await api.checkReceiverId(receiverId)).data,
  async transfer(session, payment) {
    const body = bodyOf(session, payment);
    const { data, yearTotal } = await ask(KIND_API_URLS.sKova, sKovaRoutes.transfer, body);
    return { rows: data, yearTotal };
  },
  fullHistory: async (session, password) =>
    accepted(await api.downloadSKovaHistory(true, { ...session, password })).data,
};

const Dorvik: TransferRequests = {
  balance: async (session) =>
    accepted(await api.fetchDorvikBalance(await envelopeWithAppName(session))).data.balance,
  findReceiver: async (receiverId) =>
    (await api.checkWalletReceiver(await envelopeWithAppName({ receiverId }))).data,
  async transfer(session, payment) {
    const body = await envelopeWithAppName(bodyOf(session, payment));
    return accepted(await api.transferDorvik(body)).data;
  },
  fullHistory: async (session) =>
    accepted(await api.downloadDorvikHistory(true, await envelopeWithAppName(session))).data.rows,
};

const cKova: TransferRequests = {
  balance: async (session) =>
    accepted(await api.fetchCKovaBalance(await envelopeWithAppName(session))).data.balance,
  findReceiver: async (receiverId) =>
    (await api.checkCKovaReceiver(await envelopeWithAppName({ receiverId }))).data,
  async transfer({ userId, token }, { receiver, amount, memo, password }) {
    const body = await envelopeWithAppName({
      senderId: userId,
      senderToken: token,
      senderPassword: password,
      receiverId: receiver,
      amount,
      memo,
    });
    accepted(await api.transferCKova(body));
    return {};
  },
  fullHistory: async (session, password) => {
    const body = await envelopeWithAppName({ ...session, password });
    return accepted(await api.downloadCKovaHistory(true, body)).data.rows;
  },
};

/** The requests of the coins that users can send to each other. */
export const transferApi = { sKova, Dorvik, cKova };

/** The days that a settlement has paid for, by the hash of its row. */
export async function fetchSettlement(session: SessionFields, hash: string): Promise<Settlement> {
  const body = await envelopeWithAppName({ ...session, hash });
  return (await ask(WALLET_API_URL, dorvikRoutes.settlement, body)).data;
}
