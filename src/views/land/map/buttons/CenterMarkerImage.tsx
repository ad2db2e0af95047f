import { Image, StyleSheet, View } from 'react-native';
import pin from '@/static/Orbisfeld/images/orbisfeld/location_control4.png';

/** Points at the middle of the map, whose surroundings the tiles will show. */
export const CenterMarkerImage = () => (
  <View pointerEvents="none" style={styles.middle}>
    <Image source={pin} style={styles.pin} />
  </View>
);

const SIZE = 45;

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // Its point is near its lower edge.
  pin: { width: SIZE, height: SIZE, marginBottom: 0.85 * SIZE },
});
