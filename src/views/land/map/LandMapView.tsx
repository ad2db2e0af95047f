import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/locales/useTranslation';
import { MapView } from '@/platform/map/MapView';
import { LandMenu } from '@/views/land/panels/LandMenu';
import { LandPopupHost } from '@/views/land/panels/LandPopupHost';
import { LandNoticePopup } from '@/views/land/purchase/LandNoticePopup';
import { PremiumPurchaseButton, PurchaseButton } from '@/views/land/purchase/PurchaseButtons';
import { PurchaseConfirmSheet } from '@/views/land/purchase/PurchaseConfirmSheet';
import { EDGE } from './buttons/buttonStyles';
import { CenterMarkerImage } from './buttons/CenterMarkerImage';
import { ChooseTileButton } from './buttons/ChooseTileButton';
import { ExitLandButton } from './buttons/ExitLandButton';
import { MapTypeButton } from './buttons/MapTypeButton';
import { MyLocationButton } from './buttons/MyLocationButton';
import { ZoomToggleButton } from './buttons/ZoomToggleButton';
import { MAP_STYLES } from './mapStyle';
import { SelectedCellLayer } from './SelectedCellLayer';
import { TileGrid } from './TileGrid';
import { TileLayer } from './TileLayer';
import { useLandMap } from './useLandMap';

/** The map of the world, divided into the tiles in which users own land. */
export default function LandMapView() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { isNear, isOnSale, mapType, selected, pressMiddle, ...map } = useLandMap();
  const label = selected ? `${t('Quadkey')} ${selected.quadKey}` : t('land');
  return (
    <View style={[styles.window, { marginBottom: bottom }]}>
      <MapView mapStyle={MAP_STYLES[mapType]} label={label} {...map}>
        <TileGrid />
        <TileLayer />
        {isOnSale && <SelectedCellLayer />}
      </MapView>
      {!isNear && <CenterMarkerImage />}
      <View pointerEvents="box-none" style={[styles.top, { top: EDGE + top }]}>
        <ExitLandButton />
        <MapTypeButton />
      </View>
      <View pointerEvents="box-none" style={styles.footer}>
        <ZoomToggleButton />
      </View>
      {isNear && (
        <View pointerEvents="box-none" style={styles.corner}>
          {isOnSale && <ChooseTileButton quadKey={selected?.quadKey} onPress={pressMiddle} />}
          <MyLocationButton />
        </View>
      )}
      {isNear && isOnSale && (
        <>
          <PurchaseButton />
          <PremiumPurchaseButton />
        </>
      )}
      <PurchaseConfirmSheet />
      <LandMenu />
      <LandPopupHost />
      <LandNoticePopup />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  top: { position: 'absolute', start: EDGE, gap: EDGE },
  footer: { position: 'absolute', bottom: EDGE, start: 0, end: 0, alignItems: 'center' },
  corner: { position: 'absolute', bottom: EDGE, start: EDGE, gap: EDGE },
});
