import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyScreen } from '@/components/lazyScreen';
import { colors } from '@/config/theme';
import { useBackKey } from '@/platform/useBackKey';
import LandLoadingScreen from './intro/LandLoadingScreen';
import { useLandSignIn } from './useLandSignIn';
import { useLeaveLand } from './useLeaveLand';

const LandMapView = lazyScreen(() => import('./map/LandMapView'));

/** The land tab: a short intro, and then the map. Nothing of it stays when the user leaves. */
export default function LandScreen() {
  const isFocused = useIsFocused();
  return <View style={styles.page}>{isFocused && <Land />}</View>;
}

function Land() {
  const [loading, setLoading] = useState(true);
  const leave = useLeaveLand();
  useLandSignIn();

  useBackKey(() => {
    leave();
    return true;
  });
  useEffect(() => {
    // If this fails, the code is loaded when the map opens.
    LandMapView.preload().catch(() => undefined);
  }, []);

  return loading ? <LandLoadingScreen loadingDone={() => setLoading(false)} /> : <LandMapView />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
