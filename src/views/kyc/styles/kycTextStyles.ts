import { StyleSheet } from 'react-native';
import { markRoom } from '@/components/markRoom';
import { colors, fontSize, fontWeight } from '@/config/theme';

const MAIN = colors.action;
const PRIMARY = colors.text;
const SECONDARY = colors.faint;
/** The usual colour of text, which is a light one on the app's dark ground. */
const BLACK = colors.quiet;

const ALIGNMENT = 'center';

const plain = { fontWeight: fontWeight.regular, letterSpacing: -0.2 } as const;
const bold = { fontWeight: fontWeight.bold, letterSpacing: -0.2 } as const;

/** The look that all pages about identity verification share. */
export const kycTextStyles = StyleSheet.create({
  mainColor: { color: MAIN },
  primaryColor: { color: PRIMARY },
  secondaryColor: { color: SECONDARY },
  blackColor: { color: BLACK },
  styleText: { ...plain, fontSize: fontSize.body, lineHeight: 24, color: BLACK },
  text18: { ...bold, ...markRoom, fontSize: fontSize.heading, lineHeight: 24, color: BLACK },
  styleTextBold: { ...bold, fontSize: fontSize.body, lineHeight: 24, color: BLACK },
  h2: {
    ...bold,
    ...markRoom,
    fontSize: 24,
    lineHeight: 32,
    textAlign: ALIGNMENT,
    color: PRIMARY,
  },
  fontWBold: { fontWeight: fontWeight.bold },
  flexRow: { flexDirection: 'row', alignItems: ALIGNMENT },
});
