import { GeoJSONSource, type LayerSpecification } from 'maplibre-gl';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { repaint } from '../browser/repaintMap';
import { MapContext } from './MapView.web';
import type { MapShapesProps } from './mapProps';

const layersOf = ({ id, layers }: MapShapesProps): LayerSpecification[] =>
  layers.map(({ below, ...layer }) => ({ ...layer, source: id }));

/** Shapes on the map. The fewer of these there are, the smoother the map moves. */
export function MapShapes(props: MapShapesProps) {
  const { id, shapes, layers } = props;
  const map = useContext(MapContext);
  const shown = useRef(props);

  const add = useEffectEvent(() => {
    map?.addSource(id, { type: 'geojson', data: shapes });
    for (const { below, ...layer } of layers) map?.addLayer({ ...layer, source: id }, below);
    shown.current = props;
  });
  const change = useEffectEvent(() => {
    const source = map?.getSource(id);
    if (shown.current.shapes !== shapes && source instanceof GeoJSONSource) source.setData(shapes);
    if (shown.current.layers !== layers && map) repaint(map, layersOf(props));
    shown.current = props;
  });

  useEffect(() => {
    add();
    return () => {
      // A map that the user has left is gone with all that was on it.
      if (!map?.style) return;
      for (const { id: layer } of layersOf(shown.current)) map.removeLayer(layer);
      map.removeSource(id);
    };
  }, [map, id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `change` compares them with what is shown.
  useEffect(() => change(), [shapes, layers]);

  return null;
}
