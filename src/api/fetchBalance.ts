/*
 * Resolves to a bare number by one of three paths: the kind's entry in `transferApi`, Zibu's own
 * request, or the address and route listed for the kind.
 */
import { KIND_API_URLS } from '@/config/appConfig';
import { api } from '.';
import type { AssetKind } from './contract/records';
import { kindRoutes } from './contract/walletRoutes';
import { accepted, ask } from './http';
import { envelopeAlt, envelopeWithAppName } from './payloadCipher';
import { type Session, transferApi } from './transferApi';

/** What the user can spend of any kind of asset. */
export async function fetchBalance(session: Session, kind: AssetKind): Promise<number> {
  if (kind === 'sKova' || kind === 'cKova' || kind === 'Dorvik') {
    return transferApi[kind].balance(session);
  }
  if (kind === 'zibu') {
    return accepted(await api.fetchZibuBalance(await envelopeAlt(session))).data.balance;
  }
  // `kind` is narrowed to the remaining kinds here, so it can index both tables.
  const body = await envelopeWithAppName(session);
  return (await ask(KIND_API_URLS[kind], kindRoutes.balance[kind], body)).data.balance;
}
