/*
 * Draws a small rounded badge with a title and, if asked for, a star in front of it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, fontWeight, radius } from '@/config/theme';
import star from '@/static/images/profile/star.png';

interface ProfileBadgeProps {
  /**
   * Used for both the border and the title. It stands last in the title's styles, so it wins over
   * them.
   */
  color: string;
  title: string;
  isStar?: boolean;
}

export const ProfileBadge = ({ color, title, isStar = false }: ProfileBadgeProps) => (
  <View style={[styles.badge, { borderColor: color }]}>
    {isStar && <Image source={star} style={styles.star} />}
    <AppText size="tiny" style={[styles.title, isStar && styles.starTitle, { color }]}>
      {title}
    </AppText>
  </View>
);

/**
 * The title has a minimum width, so that badges with short titles don't get too narrow. With a
 * star that minimum is 56 instead of 50.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 24,
    paddingVertical: 1,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: radius.full,
    backgroundColor: colors.clear,
  },
  star: { width: 15, height: 15 },
  title: { minWidth: 50, fontWeight: fontWeight.strong, textAlign: 'center' },
  starTitle: { minWidth: 56 },
});
