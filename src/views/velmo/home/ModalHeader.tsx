import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, radius } from '@/config/theme';

interface ModalHeaderProps {
  title: string;
  height: number;
  fontSize: number;
}

/** The band with the title at the top of a window. */
export const ModalHeader = ({ title, height, fontSize }: ModalHeaderProps) => (
  <View style={[styles.header, { height }]}>
    <AppText
      accessibilityRole="header"
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={1.2}
      weight="strong"
      style={{ fontSize }}
    >
      {title}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopStartRadius: radius.window,
    borderTopEndRadius: radius.window,
    backgroundColor: colors.raised,
  },
});
