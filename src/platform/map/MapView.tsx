import {
  Camera,
  type CameraRef,
  type LngLat,
  type MapRef,
  Map as NativeMap,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { motion } from '@/config/theme';
import { MAP_ZOOM_MS, type MapPosition, type MapRegion, type MapViewProps } from './mapProps';

const pairOf = ({ longitude, latitude }: MapPosition): LngLat => [longitude, latitude];
const positionOf = ([longitude, latitude]: LngLat): MapPosition => ({ longitude, latitude });
const regionOf = ({ center, zoom, bounds: [west, south, east, north] }: ViewState): MapRegion => ({
  ...positionOf(center),
  zoom,
  northEast: { longitude: east, latitude: north },
  southWest: { longitude: west, latitude: south },
});

/** A map that the user can move, but neither turn nor zoom. It fills its frame. */
export function MapView(props: MapViewProps) {
  const { mapStyle, center, zoom, label, onReady, onPress, onSettled, children } = props;
  const map = useRef<MapRef>(null);
  const camera = useRef<CameraRef>(null);
  const [start] = useState(() => ({ center: pairOf(center), zoom }));
  const last = useRef({ center, zoom });
  const isReady = useRef(false);

  useEffect(() => {
    if (last.current.center === center) return;
    last.current.center = center;
    camera.current?.easeTo({ center: pairOf(center), duration: motion.slow });
  }, [center]);

  useEffect(() => {
    if (last.current.zoom === zoom) return;
    last.current.zoom = zoom;
    camera.current?.zoomTo(zoom, { duration: MAP_ZOOM_MS });
  }, [zoom]);

  const open = async () => {
    // Another style loads the map again.
    if (isReady.current) return;
    isReady.current = true;
    onReady();
    const view = await map.current?.getViewState();
    if (view) onSettled(regionOf(view));
  };

  return (
    <NativeMap
      ref={map}
      style={StyleSheet.absoluteFill}
      accessibilityLabel={label}
      mapStyle={mapStyle}
      touchZoom={false}
      doubleTapZoom={false}
      doubleTapHoldZoom={false}
      touchRotate={false}
      touchPitch={false}
      attribution={false}
      logo={false}
      compass={false}
      onDidFinishLoadingMap={open}
      onPress={({ nativeEvent }) => onPress(positionOf(nativeEvent.lngLat))}
      onRegionDidChange={({ nativeEvent }) => onSettled(regionOf(nativeEvent))}
    >
      <Camera ref={camera} initialViewState={start} />
      {children}
    </NativeMap>
  );
}
