import { useEffect, useState } from 'react';
import { useFetched } from '@/components/useFetched';
import { useTask } from '@/components/useTask';
import { realmGetPageSorted } from '@/database/realmStore';
import type { MyLandRow } from '@/database/userSchemas';
import { type UserSchemaNames, useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { signInToLand } from '@/views/land/signInToLand';
import { useRedrawMap } from '@/views/land/useRedrawMap';
import { refreshMyLands } from './refreshMyLands';

export const PAGE_LENGTH = 10;

interface LandPage {
  page: number;
  rows: MyLandRow[];
  /** Of all pages. */
  tiles: number;
  shares: number;
}

async function loadMyLandPage(
  schema: UserSchemaNames['MY_LAND'],
  page: number,
): Promise<LandPage | undefined> {
  const from = (page - 1) * PAGE_LENGTH;
  const read = await realmGetPageSorted(schema, from, from + PAGE_LENGTH, 'quadKey', PAGE_LENGTH);
  if (!read) return undefined;
  const { data: rows, totalRecord: tiles = 0, totalPage = 1, dataAll } = read;
  // After a refresh there may be fewer pages.
  if (page > totalPage) return loadMyLandPage(schema, totalPage);
  const sum = (kind: keyof MyLandRow) => dataAll?.sum(kind) ?? 0;
  const shares = sum('standard') + sum('standardCoupon') + sum('lbLand');
  return { page, rows, tiles, shares };
}

/** A page of the tiles in which the user holds land, as this phone knows them. */
export function useMyLands() {
  const dispatch = useAppDispatch();
  const redrawMap = useRedrawMap();
  const schemas = useSchemaNames();
  const schema = schemas.MY_LAND;
  const { userId, token } = useSession();
  // A new object makes the effect below read its page again. Until the service has named the user's land,
  // the phone can't tell an empty list from one that it never fetched: `isFresh` is false.
  const [wanted, setWanted] = useState({ page: 1, isFresh: false });
  const [shown, setShown] = useState<LandPage & { isFresh: boolean }>();
  const { busy, start } = useTask();

  useEffect(() => {
    if (!schema) return;
    let isWanted = true;
    loadMyLandPage(schema, wanted.page).then((read) => {
      if (read && isWanted) setShown({ ...read, isFresh: wanted.isFresh });
    });
    return () => {
      isWanted = false;
    };
  }, [schema, wanted]);

  const credentials = { mainnetId: userId, token };
  const fetchLand = async () => {
    await refreshMyLands(schemas, credentials);
    setWanted(({ page }) => ({ page, isFresh: true }));
    redrawMap();
    // Whoever has bought land elsewhere has less to spend, too.
    await signInToLand(credentials, schemas, dispatch);
  };
  // The phone may lack some of it: that from another phone, or that whose purchase ended after the user left the map.
  const { failure, refresh } = useFetched(schema, fetchLand, {
    // The list itself says why it has no rows yet.
    tell: (error) => logFailure('fetching the own land', error),
  });

  return {
    shown,
    failure,
    open: (page: number) => setWanted({ ...wanted, page }),
    isRefreshing: busy,
    refresh: () => start(() => refresh().catch((error) => showRequestError(dispatch, error))),
  };
}
