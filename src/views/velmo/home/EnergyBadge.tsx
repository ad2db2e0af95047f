import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, fontWeight } from '@/config/theme';
import { iconEnergy } from '@/views/velmo/components/gameIcons';

interface EnergyBadgeProps {
  maxEnergy: number | undefined;
  /** Its place on the picture. */
  style: StyleProp<ViewStyle>;
}

/** Shows how much energy a building allows, in the corner of its picture. */
export const EnergyBadge = ({ maxEnergy, style }: EnergyBadgeProps) =>
  maxEnergy === undefined ? null : (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Room for ${maxEnergy} energy`}
      style={[styles.limitEnergy, style]}
    >
      <Image source={iconEnergy} style={styles.icon} />
      <AppText size="tiny" maxFontSizeMultiplier={1} style={styles.limitEnergyText}>
        {maxEnergy}
      </AppText>
    </View>
  );

const styles = StyleSheet.create({
  limitEnergy: {
    position: 'absolute',
    width: 42,
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.coin,
    borderTopEndRadius: 10,
    borderBottomStartRadius: 10,
    backgroundColor: colors.raised,
  },
  icon: { width: 11, height: 11 },
  limitEnergyText: { color: colors.coin, fontWeight: fontWeight.strong },
});
