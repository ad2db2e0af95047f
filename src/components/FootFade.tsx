import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';

interface FootFadeProps {
  height: number;
  /** Of what lies below the scrolled part, by its name in the theme. */
  into: 'card' | 'ground';
}

/** Lies over the foot of a scrolled part, and shows that it goes on below the edge. */
export const FootFade = ({ height, into }: FootFadeProps) => (
  <View pointerEvents="none" style={[styles.fade, LOOKS[into], { height }]} />
);

const lookInto = (color: string) =>
  cssBackground([`linear-gradient(180deg, ${color}00 0%, ${color} 100%)`]);

const LOOKS = { card: lookInto(colors.card), ground: lookInto(colors.ground) };

const styles = StyleSheet.create({
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
