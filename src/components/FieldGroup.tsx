import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';

/** The `FormInputField`s of a form, one below the other. */
export const FieldGroup = ({ children }: PropsWithChildren) => (
  <View style={styles.fields}>{children}</View>
);

const styles = StyleSheet.create({
  fields: { gap: spacing.block, marginHorizontal: spacing.side, marginTop: spacing.block },
});
