import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { colors, controlSize, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface PagerDotsProps {
  count: number;
  /** How far the pages are scrolled. */
  offset: Animated.Value;
  pageWidth: number;
  onOpen: (page: number) => void;
}

/**
 * Shows which page is in sight; while the user swipes, one dot fades into the next. A press on a dot
 * opens its page, since a mouse can't swipe.
 */
export function PagerDots({ count, offset, pageWidth, onOpen }: PagerDotsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.containerDot}>
      {Array.from({ length: count }, (_, page) => {
        const opacity = offset.interpolate({
          inputRange: [(page - 1) * pageWidth, page * pageWidth, (page + 1) * pageWidth],
          outputRange: [0, 1, 0],
          extrapolate: 'clamp',
        });
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its page.
            key={page}
            accessibilityRole="button"
            accessibilityLabel={t('spoken.page', { page: page + 1 })}
            onPress={() => onOpen(page)}
            style={styles.area}
          >
            <View style={styles.dot}>
              <Animated.View style={[styles.current, { opacity }]} />
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const SIZE = 7;

const styles = StyleSheet.create({
  containerDot: { flexDirection: 'row', justifyContent: 'center' },
  area: {
    width: controlSize.touch,
    height: controlSize.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: SIZE,
    height: SIZE,
    borderRadius: radius.full,
    backgroundColor: colors.disabled,
  },
  current: { width: SIZE, height: SIZE, borderRadius: radius.full, backgroundColor: colors.action },
});
