import { Animated, StyleSheet, View } from 'react-native';
import { colors, spacing } from '@/config/theme';

interface PagerDotsProps {
  count: number;
  /** How far the pages are scrolled. */
  offset: Animated.Value;
  pageWidth: number;
}

/** Shows which page is in sight; while the user swipes, one dot fades into the next. */
export const PagerDots = ({ count, offset, pageWidth }: PagerDotsProps) => (
  <View style={styles.containerDot}>
    {Array.from({ length: count }, (_, page) => {
      const opacity = offset.interpolate({
        inputRange: [(page - 1) * pageWidth, page * pageWidth, (page + 1) * pageWidth],
        outputRange: [0, 1, 0],
        extrapolate: 'clamp',
      });
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its page.
        <View key={page} style={styles.dot}>
          <Animated.View style={[styles.current, { opacity }]} />
        </View>
      );
    })}
  </View>
);

const SIZE = 7;

const styles = StyleSheet.create({
  containerDot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.block,
  },
  dot: {
    width: SIZE,
    height: SIZE,
    marginHorizontal: 5,
    borderRadius: 5,
    backgroundColor: colors.disabled,
  },
  current: { width: SIZE, height: SIZE, borderRadius: 5, backgroundColor: colors.action },
});
