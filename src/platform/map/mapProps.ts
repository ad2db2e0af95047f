import type { MapProps } from '@maplibre/maplibre-react-native';
import type { ReactNode } from 'react';

export type MapStyle = Exclude<MapProps['mapStyle'], string>;
type Layer = MapStyle['layers'][number];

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
