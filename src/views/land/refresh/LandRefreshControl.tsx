import { StyleSheet, View } from 'react-native';
import LandRefreshButton from './LandRefreshButton';

/** The refresh button in its place over the map: above the one that leads back to the start. */
export default function LandRefreshControl() {
  return (
    <View style={styles.place}>
      <LandRefreshButton />
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', bottom: 70, start: 10 } });
