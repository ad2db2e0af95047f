import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_MAP_CENTER } from '@/config/landMapConstants';
import { LAND_SALE_END } from '@/config/serviceSettings';
import { serviceNow } from '@/helpers/time/serviceClock';
import type { MapPosition, MapRegion } from '@/platform/map/mapProps';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { getStartLocation } from './startLocation';
import { cellAt } from './tileGeometry';
import { useVisibleTiles } from './useVisibleTiles';

const isSamePlace = (one: MapPosition, other: MapPosition) =>
  Math.hypot(one.longitude - other.longitude, one.latitude - other.latitude) < 0.01;

/** What the map shows, and what it does when the user moves or presses it. */
export function useLandMap() {
  const dispatch = useAppDispatch();
  const { ZOOM_LEVEL, CUR_REGION, CELL, mapType, isDisablePurchase } = useAppSelector(
    ({ orbisfeld }) => orbisfeld,
  );
  const [center, setCenter] = useState<MapPosition>(DEFAULT_MAP_CENTER);
  const [start, setStart] = useState<MapPosition>();
  const [region, setRegion] = useState<MapRegion>();
  // While the map moves closer, it still has the region that it showed from far. Most of that is about to leave it.
  const hasTiles = ZOOM_LEVEL === 7 && (!region || Math.round(region.zoom) === 7);
  useVisibleTiles(hasTiles ? region : undefined);

  const backToStart = useEffectEvent(() => {
    if (start) setCenter({ ...start });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is a request, whatever the value.
  useEffect(() => backToStart(), [CUR_REGION]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks at the clock whenever the map has moved.
  useEffect(() => {
    if (!isDisablePurchase && serviceNow() > LAND_SALE_END) {
      dispatch(landMapActions.setDisablePurchase(true));
    }
  }, [region, isDisablePurchase, dispatch]);

  const moveTo = useEffectEvent((found: MapPosition) => {
    // The answer may be late. It doesn't take the map away from somebody who has moved it or selected a
    // tile by then.
    const isUntouched = !CELL && (!region || isSamePlace(region, DEFAULT_MAP_CENTER));
    if (isUntouched) setCenter(found);
  });
  useEffect(() => {
    if (start) moveTo(start);
  }, [start]);

  const press = (position: MapPosition) => {
    if (isDisablePurchase) return;
    const cell = cellAt(position);
    if (cell.quadKey === CELL?.quadKey) dispatch(landMapActions.SetMapSelectCell(null));
    else if (hasTiles) dispatch(landMapActions.SetMapSelectCell(cell));
  };

  return {
    isNear: ZOOM_LEVEL === 7,
    isOnSale: !isDisablePurchase,
    mapType,
    selected: CELL,
    center,
    zoom: ZOOM_LEVEL,
    onReady: () => {
      getStartLocation().then(setStart);
    },
    onPress: press,
    pressMiddle: () => press(region ?? center),
    onSettled: setRegion,
  };
}
