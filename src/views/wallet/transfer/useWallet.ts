import type { Session } from '@/api/transferApi';
import type { HistorySchema } from '@/database/history';
import { useAppSelector } from '@/store';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import type { TransferKind } from './transferKinds';

/** One coin of the signed-in user: what every request about it needs. */
export interface Wallet<Kind = TransferKind> {
  kind: Kind;
  session: Session;
  schemas: readonly (HistorySchema | undefined)[];
}

export function useWallet<Kind>(kind: Kind): Wallet<Kind> {
  const { userId = '', token = '' } = useAppSelector(({ account }) => account);
  return { kind, session: { userId, token }, schemas: useHistorySchemas() };
}
