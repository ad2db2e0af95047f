import {
  Camera,
  type CameraRef,
  type LngLat,
  Map as NativeMap,
} from '@maplibre/maplibre-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { motion } from '@/config/theme';
import { MAP_ZOOM_MS, type MapPosition, type MapViewProps } from './mapProps';

const pairOf = ({ longitude, latitude }: MapPosition): LngLat => [longitude, latitude];
const positionOf = ([longitude, latitude]: LngLat): MapPosition => ({ longitude, latitude });

/** A map that the user can move, but neither turn nor zoom. It fills its frame. */
export function MapView(props: MapViewProps) {
  const { mapStyle, center, zoom, label, onReady, onPress, onSettled, children } = props;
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

  return (
    <NativeMap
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
      // Another style loads the map again.
      onDidFinishLoadingMap={() => {
        if (!isReady.current) onReady();
        isReady.current = true;
      }}
      onPress={({ nativeEvent }) => onPress(positionOf(nativeEvent.lngLat))}
      onRegionDidChange={({ nativeEvent: { center: middle, bounds } }) => {
        const [west, south, east, north] = bounds;
        onSettled({
          ...positionOf(middle),
          northEast: { longitude: east, latitude: north },
          southWest: { longitude: west, latitude: south },
        });
      }}
    >
      <Camera ref={camera} initialViewState={start} />
      {children}
    </NativeMap>
  );
}
