import type { PropsWithChildren, ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';

/** Settings that belong together, on a card below their title. */
export const SettingsGroup = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.group}>
    <AppText accessibilityRole="header" size="heading" weight="strong">
      {title}
    </AppText>
    <View style={styles.card}>{children}</View>
  </View>
);

interface SettingsRowProps {
  icon: ImageSourcePropType;
  children: ReactNode;
}

export const SettingsRow = ({ icon, children }: SettingsRowProps) => (
  <View style={styles.row}>
    <Image source={icon} style={styles.icon} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  group: { gap: spacing.medium },
  card: {
    paddingHorizontal: spacing.block,
    borderRadius: radius.card,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    minHeight: 60,
    // The first row's line lies above the card, where it is cut off.
    top: -1,
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  icon: { width: 35, height: 35 },
});
