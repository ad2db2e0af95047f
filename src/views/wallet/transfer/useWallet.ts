import type { SessionFields } from '@/api/contract/session';
import type { HistorySchema } from '@/database/history';
import { useSession } from '@/store/useSession';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import type { TransferKind } from './transferKinds';

/** One coin of the signed-in user: what every request about it needs. */
export interface Wallet {
  kind: TransferKind;
  session: SessionFields;
  schemas: readonly (HistorySchema | undefined)[];
}

export function useWallet(kind: TransferKind): Wallet {
  const { userId, token } = useSession();
  return { kind, session: { userId, token }, schemas: useHistorySchemas() };
}
