import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import type { MapShapesProps } from './mapProps';

/** Shapes on the map. The fewer of these there are, the smoother the map moves. */
export const MapShapes = ({ id, shapes, layers }: MapShapesProps) => (
  <GeoJSONSource id={id} data={shapes}>
    {layers.map(({ below, ...layer }) => (
      <Layer key={layer.id} beforeId={below} {...layer} />
    ))}
  </GeoJSONSource>
);
