import type { Session } from '@/api/transferApi';
import { useRestingRefresh } from '@/components/useRestingRefresh';
import type { HistorySchema } from '@/database/history';
import { syncHistory } from '@/helpers/historySync';

interface RefreshedHistory {
  kind: {
    /** The number of the asset kind. */
    index: number;
    /** When the history was last refreshed. */
    refreshKey: string;
  };
  session: Session;
  schemas: readonly (HistorySchema | undefined)[];
}

export const useHistoryRefresh = ({ kind, session, schemas }: RefreshedHistory) =>
  useRestingRefresh(kind.refreshKey, () =>
    syncHistory(kind.index, session.userId, session.token, schemas),
  );
