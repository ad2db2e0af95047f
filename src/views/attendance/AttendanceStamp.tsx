import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { PressArea } from '@/components/PressArea';
import { useTimeout } from '@/components/useTimeout';
import { motion, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import type { Motion } from '@/platform/motion';
import stamp from '@/static/images/attendance/stamp-daily-circle.png';
import barredStamp from '@/static/images/attendance/stamp-daily-circle-disabled.png';
import adStamp from '@/static/images/attendance/stamp-with-ad.png';

/**
 * `open` until the user has checked in today, `barred` if the account can't check in any more, and `unknown` until
 * the services have answered.
 */
export type StampState = 'unknown' | 'open' | 'done' | 'barred';

interface AttendanceStampProps {
  state: StampState;
  /** Why it is still unknown, if a request has failed. */
  failure?: string;
  onPress: () => void;
  /** Offers an advertisement for more points, beside the open stamp. */
  adBonusScore?: boolean;
  showAdForScoreMore?: () => void;
}

const MAX_SIZE = 230;
const MIN_SIZE = 110;

/**
 * The button that checks in today, as large as the place that the calendar leaves. It shrinks away once the
 * day counts.
 */
export function AttendanceStamp(props: AttendanceStampProps) {
  const { state, failure, onPress, adBonusScore = false, showAdForScoreMore } = props;
  const { t } = useTranslation();
  const isOpen = state === 'open';
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);
  useTimeout(() => setIsThere(false), isThere && !isOpen ? motion.slow : null);

  const [room, setRoom] = useState(MAX_SIZE);
  const side = Math.max(MIN_SIZE, Math.min(MAX_SIZE, room));
  const size = { width: side, height: side };
  const isBarred = state === 'barred';
  const isUnknown = state === 'unknown';
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      style={[styles.room, (isThere || isBarred || isUnknown) && styles.taken]}
    >
      <View style={styles.place}>
        {isUnknown && (
          <View style={[styles.unknown, { height: side }]}>
            {failure && (
              <AppText tone="quiet" style={styles.failure}>
                {failure}
              </AppText>
            )}
            {/* It also turns after a failure, since the page tries again by itself. */}
            <View style={styles.ring}>
              <SectionSpinner />
            </View>
          </View>
        )}
        {isBarred && (
          <Image
            accessible
            accessibilityLabel={t('If_Score_0')}
            source={barredStamp}
            style={size}
          />
        )}
        {isThere && !isBarred && !isUnknown && (
          <AnimatedView motion={isOpen ? undefined : SHRINK}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('attendance_notice_msg')}
              testID="checkIn"
              disabled={!isOpen}
              onPress={onPress}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Image source={stamp} style={size} />
            </Pressable>
          </AnimatedView>
        )}
      </View>
      {adBonusScore && isOpen && (
        <PressArea
          accessibilityLabel={t('watch-btn-text')}
          onPress={showAdForScoreMore}
          style={styles.adStamp}
        >
          <Image source={adStamp} style={styles.adPicture} />
        </PressArea>
      )}
    </View>
  );
}

const SHRINK: Motion = {
  steps: [
    {
      from: { scale: 1, opacity: 1 },
      to: { scale: 0, opacity: 0 },
      ms: motion.slow,
      easing: [0.4, 0, 1, 1],
    },
  ],
};

const ABOVE_TABS = 26;

const styles = StyleSheet.create({
  room: { flexGrow: 1, marginHorizontal: spacing.side },
  taken: { minHeight: MIN_SIZE, marginBottom: ABOVE_TABS },
  // The stamp must not keep the room large after the calendar above it has grown.
  place: { position: 'absolute', bottom: 0, start: 0, end: 0, alignItems: 'center' },
  unknown: { alignSelf: 'stretch', justifyContent: 'center', gap: spacing.block },
  failure: { textAlign: 'center' },
  ring: { height: 50 },
  adStamp: { position: 'absolute', bottom: 0, end: '5%' },
  adPicture: { width: 75, height: 75 },
  pressed: { transform: [{ translateY: 6 }] },
});
