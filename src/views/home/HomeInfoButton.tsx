import type { NavigationProp } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';
import { pellgroveNewImage } from '@/components/commonIcons';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';

/** Leads back to the game, which is still open below the main pages. */
export function HomeInfoButton({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { direction, t } = useTranslation();
  // The picture's flat side lies at the edge of the window.
  const scaleX = direction === 'rtl' ? -1 : 1;
  return (
    <PressArea
      accessibilityLabel={t('spoken.toGame')}
      onPress={() => navigation.navigate('GameStart', undefined, { pop: true })}
      style={styles.button}
    >
      <Image source={pellgroveNewImage} style={[styles.picture, { transform: [{ scaleX }] }]} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 45, end: 0, zIndex: 99 },
  picture: { width: 72, height: 47 },
});
