import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';

interface BottomFadeProps {
  height: number;
  /** Of what lies below the scrolled part, by its name in the theme. */
  into: 'card' | 'ground';
}

/** Fades out what is scrolled at its lower edge, which shows that it goes on there. */
export const BottomFade = ({ height, into }: BottomFadeProps) => (
  <View pointerEvents="none" style={[styles.fade, LOOKS[into], { height }]} />
);

const lookInto = (color: string) =>
  cssBackground([`linear-gradient(180deg, ${color}00 0%, ${color} 100%)`]);

const LOOKS = { card: lookInto(colors.card), ground: lookInto(colors.ground) };

const styles = StyleSheet.create({
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0 },
});
