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
): () => void {
  const last = useRef({ center, zoom });
  const isOnItsWay = useRef(false);
  const isStill = useReducedMotion();

  const follow = useEffectEvent(() => {
    const isElsewhere = last.current.center !== center;
    if (!isElsewhere && last.current.zoom === zoom) return;
    last.current = { center, zoom };
    const usual = isElsewhere ? moveTime(engine.region(), center) : ZOOM_MS;
    const duration = isStill ? 0 : usual;
    // A new movement ends the last one. So it also leads to where the last one has not arrived yet.
    const hasPlace = isElsewhere || isOnItsWay.current;
    engine.move({ ...(hasPlace && { center }), zoom, duration });
    // Afterwards, since the map may report the end of the last movement while it begins this one.
    isOnItsWay.current = hasPlace;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `follow` compares them with the last ones.
  useEffect(() => {
    if (isReady) follow();
  }, [isReady, center, zoom]);

  return () => {
    isOnItsWay.current = false;
  };
}
