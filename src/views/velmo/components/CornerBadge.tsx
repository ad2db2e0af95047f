import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, spacing } from '@/config/theme';

interface CornerBadgeProps {
  icon: ImageSourcePropType;
  figure: number;
  /** What screen readers say in place of icon and figure. */
  label: string;
  /** Its place on the picture. */
  style: StyleProp<ViewStyle>;
}

/** A figure in the upper end corner of a picture. */
export const CornerBadge = ({ icon, figure, label, style }: CornerBadgeProps) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={label}
    style={[styles.badge, style]}
  >
    <Image source={icon} style={styles.icon} />
    <AppText size="small" weight="strong" tone="coin" maxFontSizeMultiplier={1}>
      {figure}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.hair,
    minWidth: 52,
    height: 24,
    paddingHorizontal: spacing.hair,
    borderWidth: 1.5,
    borderColor: colors.coin,
    borderTopEndRadius: 10,
    borderBottomStartRadius: 10,
    backgroundColor: colors.card,
  },
  icon: { width: 14, height: 14 },
});
