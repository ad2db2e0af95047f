import {
  Camera,
  type CameraRef,
  type LngLat,
  type MapRef,
  Map as NativeMap,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MapPosition, MapRegion, MapViewProps } from './mapProps';
import { useMapMoves } from './useMapMoves';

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
  const region = useRef<MapRegion>(undefined);
  const isReady = useRef(false);

  const endMove = useMapMoves(props, {
    isReady: true,
    region: () => region.current,
    move: ({ center: to, zoom: level, duration }) =>
      to
        ? camera.current?.easeTo({ center: pairOf(to), zoom: level, duration })
        : camera.current?.zoomTo(level, { duration }),
  });

  const settle = (view: ViewState) => {
    region.current = regionOf(view);
    endMove(region.current);
    onSettled(region.current);
  };
  const open = async () => {
    // Another style loads the map again.
    if (isReady.current) return;
    isReady.current = true;
    onReady();
    const view = await map.current?.getViewState();
    if (view) settle(view);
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
      onRegionDidChange={({ nativeEvent }) => settle(nativeEvent)}
    >
      <Camera ref={camera} initialViewState={start} />
      {children}
    </NativeMap>
  );
}
