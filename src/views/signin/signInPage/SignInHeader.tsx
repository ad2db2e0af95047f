import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { spacing } from '@/config/theme';
import stars from '@/static/images/header-bg.png';
import lettering from '@/static/images/lettering.png';
import logo from '@/static/images/logo.png';

/** The space above the logo, as a part of the window's height. */
const FREE_ABOVE = 0.11;

export function SignInHeader() {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.header, { paddingTop: height * FREE_ABOVE }]}>
      <Image source={stars} resizeMode="cover" style={styles.stars} />
      <Image source={logo} style={styles.logo} />
      <Image source={lettering} accessibilityLabel="Velmora" style={styles.lettering} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingBottom: spacing.small },
  stars: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  logo: { width: 120, height: 120 },
  lettering: { width: 260, height: 90 },
});
