import { useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { useTimeout } from '@/components/useTimeout';
import { motion } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { MovingView } from '@/platform/MovingView';
import type { Motion } from '@/platform/motion';
import stamp from '@/static/images/attendance/stamp-daily-circle.png';
import barredStamp from '@/static/images/attendance/stamp-daily-circle-disabled.png';

interface AttendanceStampProps {
  /** `open` until the user has checked in today, `barred` if the account can't check in any more. */
  state: 'open' | 'done' | 'barred';
  onPress: () => void;
  /** The height that it can take without lying over the text above it. */
  room?: number;
}

const LARGEST = 230;
const SMALLEST = 150;

/** The button that checks in today. It shrinks away once the day counts. */
export function AttendanceStamp({ state, onPress, room = LARGEST }: AttendanceStampProps) {
  const { t } = useTranslation();
  const isOpen = state === 'open';
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);
  useTimeout(() => setIsThere(false), isThere && !isOpen ? motion.slow : null);

  const side = Math.max(SMALLEST, Math.min(LARGEST, room));
  const size = { width: side, height: side };
  if (state === 'barred') return <Image source={barredStamp} style={size} />;
  if (!isThere) return null;
  return (
    <MovingView motion={isOpen ? undefined : SHRINK}>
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
    </MovingView>
  );
}

const SHRINK: Motion = {
  steps: [
    {
      from: { scale: 1, opacity: 1 },
      to: { scale: 0, opacity: 0 },
      ms: motion.slow,
      curve: [0.4, 0, 1, 1],
    },
  ],
};

const styles = StyleSheet.create({
  pressed: { transform: [{ translateY: 6 }] },
});
