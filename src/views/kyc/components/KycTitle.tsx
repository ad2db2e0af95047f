import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, spacing } from '@/config/theme';
import { kycTextStyles } from '../styles/kycTextStyles';

/** Stands above the terms and on the last page. */
export const KycTitle = () => (
  <View style={styles.title}>
    <AppText accessibilityRole="header" style={kycTextStyles.h2}>
      Identity verification
    </AppText>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: spacing.small },
  line: { width: 72, borderTopWidth: 2, borderColor: colors.second },
});
