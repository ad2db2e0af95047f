import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, spacing } from '@/config/theme';

interface CardShadowProps {
  width: number;
  height: number;
  borderRadius: number;
}

/** A raised card. Its children share out the height. */
export const CardShadow = ({
  width,
  height,
  borderRadius,
  children,
}: PropsWithChildren<CardShadowProps>) => (
  <View style={[styles.itemShadow, { width, borderRadius }]}>
    <View style={[styles.itemSide, { width, height, borderRadius }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  itemShadow: {
    shadowColor: colors.shadow,
    shadowOffset: { width: 1, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 10,
  },
  itemSide: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: spacing.medium,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.card,
    elevation: 5,
  },
});
