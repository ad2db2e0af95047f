import { useEffect, useEffectEvent, useRef } from 'react';
import { useReducedMotion } from '../reducedMotion';
import type { MapPosition, MapRegion, MapViewProps } from './mapProps';

interface Move {
  /** Missing if the map stays where it is. */
  center?: MapPosition;
  zoom: number;
  duration: number;
}

interface Engine {
  isReady: boolean;
  /** What the map shows now, if that is known. */
  region: () => MapRegion | undefined;
  move: (to: Move) => void;
}

/** How long the map takes from one zoom to another. */
const ZOOM_MS = 700;

const GLIDE_MS = 300;

/** How long the map takes to a new place. It glides to what is near, and far away it just appears. */
function moveTime(shown: MapRegion | undefined, { longitude, latitude }: MapPosition): number {
  if (!shown) return 0;
  const { northEast, southWest } = shown;
  const isNear =
    Math.abs(longitude - shown.longitude) <
      2 * Math.abs(northEast.longitude - southWest.longitude) &&
    Math.abs(latitude - shown.latitude) < 2 * (northEast.latitude - southWest.latitude);
  return isNear ? GLIDE_MS : 0;
}

/** Moves the map whenever it gets another centre or zoom. Call the result each time that the map has come to rest. */
export function useMapMoves(
  { center, zoom }: Pick<MapViewProps, 'center' | 'zoom'>,
  { isReady, ...engine }: Engine,
): (shown: MapRegion) => void {
  const last = useRef({ center, zoom });
  const isOnItsWay = useRef(false);
  const isBeginning = useRef(false);
  const isStill = useReducedMotion();

  const begin = (to: Move) => {
    isBeginning.current = true;
    engine.move({ ...to, duration: isStill ? 0 : to.duration });
    isBeginning.current = false;
  };

  const follow = useEffectEvent(() => {
    const isElsewhere = last.current.center !== center;
    if (!isElsewhere && last.current.zoom === zoom) return;
    last.current = { center, zoom };
    const duration = isElsewhere ? moveTime(engine.region(), center) : ZOOM_MS;
    // A new movement ends the last one. So it also leads to where the last one has not arrived yet.
    isOnItsWay.current ||= isElsewhere;
    begin({ ...(isOnItsWay.current && { center }), zoom, duration });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `follow` compares them with the last ones.
  useEffect(() => {
    if (isReady) follow();
  }, [isReady, center, zoom]);

  return (shown) => {
    // The map may report the end of the last movement while it begins the next one.
    if (isBeginning.current) return;
    isOnItsWay.current = false;
    // A touch has stopped it between two levels, where there are no tiles to see or to press.
    if (Math.round(shown.zoom) !== zoom) begin({ zoom, duration: ZOOM_MS });
  };
}
