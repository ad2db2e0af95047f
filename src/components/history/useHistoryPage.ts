import { useEffect, useState } from 'react';
import type { HistoryRow } from '@/api/contract/records';
import { getLastSyncTimestamp } from '@/api/historySync';
import { useIsInFront } from '@/components/useIsVisible';
import type { HistorySchema } from '@/database/history';
import { realmGetPageSortedBy } from '@/database/realmStore';
import { useAppSelector } from '@/store';

export const PAGE_LENGTH = 10;

interface HistoryPage {
  rows: HistoryRow[];
  /** Of the whole history. */
  total: number;
  page: number;
  /** The sync point. Of a history without rows, the phone has everything since then. */
  since: number;
}

/**
 * A page of a history, the newest row first. After `refreshHistory` it shows the first again. It is also read when
 * the user comes back, since a payment on another page may have stored new rows.
 */
export function useHistoryPage(schema: HistorySchema | undefined, syncKey: string | undefined) {
  const refresh = useAppSelector(({ wallets }) => wallets.history.refresh);
  const version = `${schema} ${refresh}`;
  const [chosen, setChosen] = useState({ version, page: 1 });
  const [shown, setShown] = useState<HistoryPage>();
  const page = chosen.version === version ? chosen.page : 1;
  const isInFront = useIsInFront();

  // biome-ignore lint/correctness/useExhaustiveDependencies: with `version` and `isInFront` the rows may have changed.
  useEffect(() => {
    let isCurrent = true;
    const from = (page - 1) * PAGE_LENGTH;
    Promise.all([
      realmGetPageSortedBy(schema, from, from + PAGE_LENGTH),
      getLastSyncTimestamp(syncKey),
    ]).then(([read, since]) => {
      if (read && isCurrent)
        setShown({ rows: read.data, total: read.length, page, since: Number(since) });
    });
    return () => {
      isCurrent = false;
    };
  }, [schema, syncKey, page, version, isInFront]);

  return { shown, page, open: (next: number) => setChosen({ version, page: next }) };
}
