import { WALLET_HISTORY_SCHEMAS } from '@/config/walletAssetKinds';
import type { HistorySchema } from '@/database/history';
import { useSchemaNames } from '@/database/useSchemaNames';

/** The tables of the user's histories, each at the number of its asset kind. */
export function useHistorySchemas(): readonly (HistorySchema | undefined)[] {
  const names = useSchemaNames();
  return WALLET_HISTORY_SCHEMAS.map((key) => names[key]);
}
