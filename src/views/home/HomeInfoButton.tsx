import type { NavigationProp } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';
import { pellgroveNewImage } from '@/components/commonIcons';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';

/** Leads back to the game, which is still open below the main pages. */
export const HomeInfoButton = ({ navigation }: { navigation: NavigationProp<Routes> }) => (
  <PressArea
    accessibilityLabel="Back to the game"
    onPress={() => navigation.navigate('GameStart', undefined, { pop: true })}
    style={styles.button}
  >
    <Image source={pellgroveNewImage} style={styles.picture} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 45, end: 0, zIndex: 99 },
  picture: { width: 72, height: 47 },
});
