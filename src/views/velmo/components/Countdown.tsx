import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { useIsVisible } from '@/components/useIsVisible';
import { useTimeout } from '@/components/useTimeout';
import { useVisibleInterval } from '@/components/useVisibleInterval';
import { colors, fontWeight } from '@/config/theme';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { remainingText } from './useTimeLeft';

export const ACTIVITY_COUNTDOWN = 'activity';
export const SHIELD_COUNTDOWN = 'shield';

interface CountdownProps {
  /** When the time began, in ms. */
  startTime: number;
  /** `time` is how long it lasts, in ms. An activity counts only while the player is at it. */
  item: { time: number; id?: number; name?: string };
  /** At its end, an activity's countdown offers the reward, and that of a shield hides itself. */
  name: typeof ACTIVITY_COUNTDOWN | typeof SHIELD_COUNTDOWN;
}

/** Reads the service's clock each second, and at once when the user comes back to it. */
export function Countdown({ startTime, item, name }: CountdownProps) {
  const dispatch = useAppDispatch();
  const [now, setNow] = useState(serviceNow);
  const current = useAppSelector((state) => state.userVelmoReducer.userPellgrove.activity?.id);
  const isShield = name === SHIELD_COUNTDOWN;
  const isCounting = isShield || (item.id !== undefined && item.id === current);
  const left = isCounting ? startTime + item.time - now : 0;
  const isOver = isCounting && left <= 0;
  const isRunning = isCounting && !isOver;
  const update = () => setNow(serviceNow());
  useVisibleInterval(update, isRunning ? 1000 : null);
  // On other tabs too, the menu marks a finished activity.
  useTimeout(update, useIsVisible() || !isRunning ? null : left);

  const tellEnd = useEffectEvent(() => {
    if (isShield) dispatch(gameActions.handleShowTime(false));
    else dispatch(gameActions.showActivityReward(true));
  });
  useEffect(() => {
    if (isOver) tellEnd();
  }, [isOver]);

  const [first, second] = remainingText(Math.max(0, left) / 1000);
  return (
    <AppText
      size="tiny"
      maxFontSizeMultiplier={isShield ? 1 : 1.2}
      style={isShield ? styles.shield : styles.activity}
    >
      {/* The place on the shield's card is small. */}
      {isShield || !second ? first : `${first} ${second}`}
    </AppText>
  );
}

const styles = StyleSheet.create({
  // The labels of buttons are in capitals, but units aren't.
  activity: { color: colors.onAction, fontWeight: fontWeight.strong, textTransform: 'none' },
  shield: { color: colors.text, fontWeight: fontWeight.strong },
});
