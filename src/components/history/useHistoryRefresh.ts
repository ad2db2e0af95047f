import { useEffect, useEffectEvent } from 'react';
import { useRefreshCooldown } from '@/components/useRefreshCooldown';
import type { HistorySchema } from '@/database/history';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { walletActions } from '@/store/actionCreators';

interface RefreshedHistory {
  schema: HistorySchema | undefined;
  /** When the history was last refreshed. */
  refreshKey: string;
  /** Fetches the new rows, and tells whether there were any. */
  sync: () => Promise<boolean>;
}

/** Fetches the new rows of a history when it opens, and when the user presses the button for it. */
export function useHistoryRefresh({ schema, refreshKey, sync }: RefreshedHistory) {
  const dispatch = useAppDispatch();
  const syncOnOpen = useEffectEvent(async () => {
    // The list goes back to its first page, so it is left alone if there is nothing new.
    if (await sync()) dispatch(walletActions.refreshHistory());
  });
  useEffect(() => {
    if (schema) syncOnOpen().catch((error) => logFailure('looking for new transfers', error));
  }, [schema]);

  return useRefreshCooldown(refreshKey, async () => {
    await sync();
  });
}
