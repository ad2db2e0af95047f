import { type LngLat, Map as MapEngine, prewarm, setWorkerUrl } from 'maplibre-gl';
import { createContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { repaint } from '../browser/repaintMap';
import { MAP_WORKER } from './mapFiles.web';
import type { MapPosition, MapRegion, MapViewProps } from './mapProps';
import { useMapMoves } from './useMapMoves';

setWorkerUrl(MAP_WORKER);
// Starts the worker while the app still shows something else.
prewarm();

/** The map that shapes are drawn on, once it has loaded. */
export const MapContext = createContext<MapEngine | undefined>(undefined);

const pairOf = ({ longitude, latitude }: MapPosition): [number, number] => [longitude, latitude];
const positionOf = ({ lng, lat }: LngLat): MapPosition => ({ longitude: lng, latitude: lat });

function regionOf(map: MapEngine): MapRegion {
  const bounds = map.getBounds();
  return {
    ...positionOf(map.getCenter()),
    zoom: map.getZoom(),
    northEast: positionOf(bounds.getNorthEast()),
    southWest: positionOf(bounds.getSouthWest()),
  };
}

/** What a map without controls needs of the engine's style sheet. The browser must leave touches to it. */
const CANVAS = { position: 'absolute', touchAction: 'none', userSelect: 'none', cursor: 'grab' };

/** A map that the user can move, but neither turn nor zoom. It fills its frame. */
export function MapView(props: MapViewProps) {
  const { mapStyle, center, zoom, label, children } = props;
  const frame = useRef<View>(null);
  const [map, setMap] = useState<MapEngine>();
  const [isDrawn, setIsDrawn] = useState(false);
  const lastStyle = useRef(mapStyle);

  const press = useEffectEvent((at: LngLat) => props.onPress(positionOf(at)));
  const ready = useEffectEvent(() => props.onReady());
  const settle = useEffectEvent((moved: MapEngine) => {
    const region = regionOf(moved);
    endMove(region);
    props.onSettled(region);
  });
  const create = useEffectEvent(
    (container: HTMLElement) =>
      new MapEngine({
        container,
        style: mapStyle,
        center: pairOf(center),
        zoom,
        attributionControl: false,
        scrollZoom: false,
        boxZoom: false,
        doubleClickZoom: false,
        touchZoomRotate: false,
        touchPitch: false,
        dragRotate: false,
        keyboard: false,
      }),
  );

  useEffect(() => {
    const container: unknown = frame.current;
    if (!(container instanceof HTMLElement)) return;
    const created = create(container);
    Object.assign(created.getCanvas().style, CANVAS);
    // The frame tells what the map shows. The engine would say “Map” in English, and take the focus for keys.
    Object.assign(created.getCanvas(), { ariaHidden: 'true', tabIndex: -1 });
    created.on('click', ({ lngLat }) => press(lngLat));
    created.on('moveend', () => settle(created));
    created.once('style.load', () => {
      setMap(created);
      settle(created);
      ready();
    });
    // A browser gets the pieces over the line, which can take seconds.
    created.once('load', () => setIsDrawn(true));
    return () => created.remove();
  }, []);

  useEffect(() => {
    if (!map || lastStyle.current === mapStyle) return;
    lastStyle.current = mapStyle;
    repaint(map, mapStyle.layers);
  }, [map, mapStyle]);

  const endMove = useMapMoves(props, {
    isReady: map !== undefined,
    region: () => map && regionOf(map),
    move: ({ center: to, ...move }) => map?.easeTo({ ...move, ...(to && { center: pairOf(to) }) }),
  });

  return (
    <View style={StyleSheet.absoluteFill}>
      <View ref={frame} role="img" aria-label={label} style={StyleSheet.absoluteFill} />
      {!isDrawn && <ActivityIndicator color={colors.action} size="large" style={styles.waiting} />}
      <MapContext value={map}>{map && children}</MapContext>
    </View>
  );
}

const styles = StyleSheet.create({
  // Below the marker in the middle.
  waiting: { position: 'absolute', top: '60%', start: 0, end: 0 },
});
