/*
 * Shows a row of three cards: the shield with its time left, the number of lucky charms, and an
 * empty one that fills the row. The shield card depends on two flags, one held here and one in the
 * store. Both must be true for the countdown to show; otherwise the card has a dash.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { Countdown, SHIELD_COUNTDOWN } from '@/views/velmo/components/Countdown';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import clover from '@/views/velmo/static/spin/lucky-inv.png';
import shield from '@/views/velmo/static/spin/shield.png';
import { cardStylesFor } from './inventoryLayout';

/** The time is read when the tab opens. After that the countdown tells when the shield ends. */
function useIsShieldActive(shieldTime: number): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // This flag lives in the store, so it can turn false while the tab stays open, without the
  // effect below running again.
  const isNotOver = useAppSelector((state) => state.statusVelmoReducer.stateShowTime);
  const [wasRunning, setWasRunning] = useState(false);

  useEffect(() => {
    // Leaving the tab makes this false and coming back compares the times anew, so a shield that
    // ended meanwhile isn't shown as running.
    const isRunning = isFocused && shieldTime > serviceNow();
    setWasRunning(isRunning);
    // The flag may still be false from an earlier shield, which would hide the countdown of a new
    // one.
    if (isRunning) dispatch(gameActions.handleShowTime(true));
  }, [dispatch, isFocused, shieldTime]);
  // The local flag alone would stay true after the shield's end, since passing time doesn't
  // trigger the effect.
  return wasRunning && isNotOver;
}

/** What the reel has brought: the time left of the shield, and the lucky charms. */
export function Winnings() {
  const cardStyles = cardStylesFor(useGameMetrics());
  const won = useAppSelector((state) => state.userVelmoReducer.userPellgrove.spinItem);
  // A player without winnings gets 0 for both: a shield time of 0 is long past and gives the dash,
  // and the charms read 0.
  const { shieldTime = 0, lucky = 0 } = won ?? {};
  const isShieldActive = useIsShieldActive(shieldTime);
  return (
    <View style={cardStyles.row}>
      <View accessible style={[cardStyles.place, cardStyles.card]}>
        <Image accessibilityLabel="Shield" source={shield} style={cardStyles.picture} />
        <View style={cardStyles.corner}>
          {isShieldActive ? (
            <Countdown startTime={shieldTime} item={{ time: 0 }} name={SHIELD_COUNTDOWN} />
          ) : (
            <AppText tone="quiet" style={cardStyles.figure}>
              –
            </AppText>
          )}
        </View>
      </View>
      <View accessible style={[cardStyles.place, cardStyles.card]}>
        <Image accessibilityLabel="Lucky charms" source={clover} style={cardStyles.picture} />
        <AppText maxFontSizeMultiplier={1} style={[cardStyles.corner, cardStyles.figure]}>
          {lucky}
        </AppText>
      </View>
      <View style={[cardStyles.place, cardStyles.card]} />
    </View>
  );
}
