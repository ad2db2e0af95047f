import { useEffect, useMemo } from 'react';
import { useFetched } from '@/components/useFetched';
import { useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import type { MapRegion } from '@/platform/map/mapProps';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { useRedrawMap } from '@/views/land/useRedrawMap';
import { useThrottled } from './useThrottled';
import { loadVisibleTiles, refreshTiles } from './visibleTiles';

const THROTTLE_MS = 2000;

/**
 * Shows who owns land wherever the map has come to rest: first what this phone knows, and then what the
 * land service says. From far there are no tiles to show.
 */
export function useVisibleTiles(latest: MapRegion | undefined): void {
  const dispatch = useAppDispatch();
  const { ORBISFELD: schema } = useSchemaNames();
  const drawing = useAppSelector(({ orbisfeld }) => orbisfeld.DRAWING);
  const user = useAppSelector(({ orbisfeld }) => orbisfeld.USER);
  const region = useThrottled(latest, THROTTLE_MS);

  const redraw = useRedrawMap();

  useEffect(() => {
    if (region) dispatch(landMapActions.setRegion(region));
  }, [region, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `drawing` changes with the stored tiles.
  useEffect(() => {
    if (!region || !schema) return;
    loadVisibleTiles(region, schema).then(
      (tiles) => dispatch(landMapActions.setMapTiles(tiles)),
      (error) => logFailure('reading the tiles in sight', error),
    );
  }, [region, schema, drawing, dispatch]);

  // Each purchase changes `user`, and an answer from before it lacks the land just bought. The compiler would leave
  // the old object in place if only the ID and the token went into it.
  const wanted = useMemo(() => {
    const { mainnetId, token } = user;
    return region && schema && mainnetId && token
      ? { region, schema, user, credentials: { mainnetId, token } }
      : undefined;
  }, [region, schema, user]);
  const ask = async () => {
    const isNew = wanted && (await refreshTiles(wanted.region, wanted.schema, wanted.credentials));
    // Also if the map has moved on: these tiles are stored now, and nobody will call them new again.
    if (isNew) redraw();
  };
  useFetched(wanted, ask, {
    // The map is of use without them, and shows them once they come.
    tell: (error) => logFailure('asking for the tiles in sight', error),
  });
}
