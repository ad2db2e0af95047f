import type { LayerSpecification, Map as MapEngine } from 'maplibre-gl';

/** Gives layers that are on the map already new colours. They fade from the old ones. */
export function repaint(map: MapEngine, layers: readonly LayerSpecification[]): void {
  const changed = new Map(layers.map((layer) => [layer.id, layer]));
  const style = map.getStyle();
  // The map compares the styles and changes only what differs.
  map.setStyle({ ...style, layers: style.layers.map((layer) => changed.get(layer.id) ?? layer) });
}
