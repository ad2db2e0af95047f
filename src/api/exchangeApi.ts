import type { Pair } from '@/rules/exchangePairs';
import { api } from '.';
import type { HistoryRow } from './contract/records';
import type { SessionFields } from './contract/session';
import { accepted } from './http';
import { envelopeAlt, envelopeWithAppName } from './payloadCipher';

interface ExchangeRequest extends SessionFields {
  amount: number;
  /** The time of the newest row on the phone for one of the two kinds. Not for pairs with cKova. */
  lastSync?: string | null;
}

export const exchangeApi = {
  async exchange({ from, to }: Pair, request: ExchangeRequest): Promise<void> {
    const hasZibu = from === 'zibu' || to === 'zibu';
    const body = await (hasZibu ? envelopeAlt : envelopeWithAppName)(request);
    const send = () => {
      if (from === 'sKova') return api.exchangeByKindA(to, body);
      if (from === 'gKova') return api.exchangeCKovaZibuA(to, body);
      if (to === 'gKova') return api.exchangeCKovaZibuB(from, body);
      return api.exchangeByKindB(from, body);
    };
    accepted(await send());
  },

  /** Costs the user a fee. Not for sKova, cKova and Dorvik, which ask for a password. */
  async fullHistory(session: SessionFields, kind: string, otpKey: string): Promise<HistoryRow[]> {
    const body = await envelopeWithAppName({ ...session, otpKey });
    return accepted(await api.downloadHistoryByKind(false, kind, body)).data.rows;
  },
};
