import { Image, StyleSheet, View } from 'react-native';
import stars from '@/static/images/header-bg.png';
import lettering from '@/static/images/lettering.png';
import logo from '@/static/images/logo.png';

export const SignInHeader = () => (
  <View style={styles.header}>
    <Image source={stars} resizeMode="cover" style={styles.stars} />
    <Image source={logo} style={styles.logo} />
    <Image source={lettering} accessibilityLabel="Velmora" style={styles.lettering} />
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 50, paddingBottom: 10 },
  stars: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  logo: { width: 120, height: 120 },
  lettering: { width: 260, height: 90 },
});
