import { useFetched } from '@/components/useFetched';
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

/** Fetches the new rows of a history when the user comes to it, and when they press the button for it. */
export function useHistoryRefresh({ schema, refreshKey, sync }: RefreshedHistory) {
  const dispatch = useAppDispatch();
  // Whatever is stored must show, also if the user has left the page for a moment.
  const showNew = async () => {
    const hasNew = await sync();
    // The list goes back to its first page, so it is left alone if there is nothing new.
    if (hasNew) dispatch(walletActions.refreshHistory());
    return hasNew;
  };
  const news = useFetched(schema, showNew, {
    // The list itself says why it has no rows yet, and others can still be read.
    tell: (error) => logFailure('looking for new transfers', error),
  });
  const cooldown = useRefreshCooldown(refreshKey, async () => {
    await news.refresh();
    // Whoever asks for the newest transfers wants to see them, also if another page has fetched them already.
    dispatch(walletActions.refreshHistory());
  });
  // New rows are on the phone a moment before the list shows them, so until then it isn't known to be empty.
  return { ...cooldown, knowledge: { isKnown: news.answer === false, failure: news.failure } };
}
