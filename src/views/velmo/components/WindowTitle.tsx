import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { fontSize, fontWeight } from '@/config/theme';

interface WindowTitleProps {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** The title of a window of the game. All of them are in capitals, as the agreed texts are. */
export const WindowTitle = ({ children, style }: WindowTitleProps) => (
  <AppText
    accessibilityRole="header"
    numberOfLines={1}
    adjustsFontSizeToFit
    maxFontSizeMultiplier={1.2}
    style={[styles.title, style]}
  >
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  title: {
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
