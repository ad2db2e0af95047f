import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';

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
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.block, minHeight: 53 },
  icon: { width: 35, height: 35 },
});
