import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import type { MapShapesProps } from './mapProps';

/** Shapes on the map. */
export const MapShapes = ({ id, shapes, layers, below }: MapShapesProps) => (
  <GeoJSONSource id={id} data={shapes}>
    {layers.map((layer) => (
      <Layer key={layer.type} id={`${id}-${layer.type}`} beforeId={below} {...layer} />
    ))}
  </GeoJSONSource>
);
