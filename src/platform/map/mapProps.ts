import type { MapProps } from '@maplibre/maplibre-react-native';
import type { ReactNode } from 'react';

export type MapStyle = Exclude<MapProps['mapStyle'], string>;
type Layer = MapStyle['layers'][number];

/** How long the map takes from one zoom to another. */
export const MAP_ZOOM_MS = 700;

export interface MapPosition {
  longitude: number;
  latitude: number;
}

/** What the map shows once it stands still. */
export interface MapRegion extends MapPosition {
  zoom: number;
  northEast: MapPosition;
  southWest: MapPosition;
}

const GLIDE_MS = 300;

/** How long the map takes to a new place. It glides to what is near, and far away it just appears. */
export function moveTime(
  shown: MapRegion | undefined,
  { longitude, latitude }: MapPosition,
): number {
  if (!shown) return 0;
  const { northEast, southWest } = shown;
  const isNear =
    Math.abs(longitude - shown.longitude) <
      2 * Math.abs(northEast.longitude - southWest.longitude) &&
    Math.abs(latitude - shown.latitude) < 2 * (northEast.latitude - southWest.latitude);
  return isNear ? GLIDE_MS : 0;
}

export interface MapViewProps {
  mapStyle: MapStyle;
  /** The map moves here whenever it gets a new object. In between, the user moves it. */
  center: MapPosition;
  /** 0 shows the world on 512 pixels, and each level doubles them. The user can't change it. */
  zoom: number;
  /** For those who can't see the map. */
  label: string;
  onReady: () => void;
  onPress: (position: MapPosition) => void;
  onSettled: (region: MapRegion) => void;
  /** `MapShapes`, from the lowest to the highest. */
  children?: ReactNode;
}

type Drawn<Type extends Layer['type']> = Omit<Extract<Layer, { type: Type }>, 'source'>;

/** One way in which shapes are drawn, with a name of its own on the whole map. */
export type ShapeLayer = (Drawn<'fill'> | Drawn<'line'> | Drawn<'symbol'>) & {
  /** A layer of the map's style that stays above this one. */
  below?: string;
};

export interface MapShapesProps {
  /** Stays the same. No other shapes on the map may have it. */
  id: string;
  shapes: GeoJSON.GeoJSON;
  /** They stay the same but for their colours. */
  layers: readonly ShapeLayer[];
}
