import { useEffect, useEffectEvent } from 'react';
import type { SessionFields } from '@/api/contract/session';
import { useRefreshCooldown } from '@/components/useRefreshCooldown';
import type { HistorySchema } from '@/database/history';
import { syncHistory } from '@/helpers/historySync';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { walletActions } from '@/store/actionCreators';

interface RefreshedHistory {
  kind: {
    /** The number of the asset kind. */
    index: number;
    /** When the history was last refreshed. */
    refreshKey: string;
  };
  session: SessionFields;
  schemas: readonly (HistorySchema | undefined)[];
}

/** Fetches the new rows of a history when it opens, and when the user presses the button for it. */
export function useHistoryRefresh({ kind, session, schemas }: RefreshedHistory) {
  const dispatch = useAppDispatch();
  const sync = () => syncHistory(kind.index, session.userId, session.token, schemas);

  const syncOnOpen = useEffectEvent(async () => {
    // The list goes back to its first page, so it is left alone if there is nothing new.
    if (await sync()) dispatch(walletActions.refreshHistory());
  });
  const schema = schemas[kind.index];
  useEffect(() => {
    if (schema) syncOnOpen().catch((error) => logFailure('looking for new transfers', error));
  }, [schema]);

  return useRefreshCooldown(kind.refreshKey, async () => {
    await sync();
  });
}
