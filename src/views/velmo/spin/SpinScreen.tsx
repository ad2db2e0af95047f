/*
 * Puts the slot machine together: header, ribbon, reel, quantities, button and counts. The chosen
 * quantity goes into useSpin, whose state drives the reel and decides between STOP and SPIN. The
 * figures come from the store, where an answer arrives before the reel has stopped, so one flag
 * tells the header, the ribbon and the counts when they may show it. The store's lock disables the
 * other controls during a series, while STOP stays usable.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppSelector } from '@/store';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GamePage, GameStage } from '@/views/velmo/components/GamePage';
import { GAME_COLORS, type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { useOutcome } from '@/views/velmo/components/useOutcome';
import { AdRewardOffer } from '@/views/velmo/header/AdRewardOffer';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import { PrizeRibbon } from './PrizeRibbon';
import { Reel } from './Reel';
import { reelSize } from './reelMotion';
import { SpinCounts } from './SpinCounts';
import { QUANTITIES_HEIGHT, SpinQuantities, type SpinQuantity } from './SpinQuantities';
import { isTurning } from './spinReducer';
import { canSpin, useSpin } from './useSpin';

/** The game's slot machine. Its reel spins again and again until the player stops it. */
export default function SpinScreen() {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const buttonSize = { width: metrics.width / 2, height: isShort(metrics) ? 50 : 60 };
  const user = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const isLocked = useAppSelector((state) => state.statusVelmoReducer.stateLockAction);
  const [quantity, setQuantity] = useState<SpinQuantity>(1);
  // The plus button toggles this, and the offer gets the setter too, so that it can close itself.
  const [isOffering, setIsOffering] = useState(false);
  const { spinState, start, stop } = useSpin(quantity);
  useSpinPurchase();

  // Also true before the first spin. There is no result then, and the ribbon shows its greeting.
  const isResultShown = !isTurning(spinState);
  return (
    <GamePage
      scenery="rays"
      header={<GameHeader name={GAME_SCREEN_NAMES.spin} statusResult={isResultShown} />}
    >
      <GameStage>
        <View style={styles.stage}>
          <PrizeRibbon result={isResultShown ? spinState.result?.text : undefined} />
          <View style={styles.reel}>
            <Reel spinState={spinState} />
            <SpinQuantities quantity={quantity} disabled={isLocked} onChoose={setQuantity} />
          </View>
          {spinState.repeats ? (
            <GameButton cancel {...buttonSize} onPress={stop}>
              <Label>STOP</Label>
            </GameButton>
          ) : (
            <GameButton
              {...buttonSize}
              disabled={isLocked || !canSpin(user, quantity)}
              onPress={start}
            >
              <Label>SPIN</Label>
            </GameButton>
          )}
        </View>
        <SpinCounts
          spin={user.spin ?? 0}
          extraSpin={user.spinItem?.extraSpin ?? 0}
          nextRefill={user.nextRefill}
          isResultShown={isResultShown}
          disabled={isLocked}
          onMore={() => setIsOffering(!isOffering)}
        />
      </GameStage>
      <AdRewardOffer typeAds="spin" openNotice={isOffering} setOpenNotice={setIsOffering} />
    </GamePage>
  );
}

/** Says how buying spins has ended. */
function useSpinPurchase(): void {
  // The store keeps one answer for purchases of different kinds, so the kind of the popup has to
  // tell whether this one was for spins.
  const answer = useAppSelector((state) => state.userVelmoReducer.successBuyItem);
  const isForSpins = useAppSelector(
    (state) => state.statusVelmoReducer.typeModal === POPUP_KINDS.buySpin,
  );
  // The screen can stay mounted behind another one, hence the check for focus. useIsFocused stands
  // first in the condition because a hook must run on each render; behind the && it would be
  // skipped at times.
  useOutcome(answer, { isActive: useIsFocused() && isForSpins });
}

/**
 * The text doesn't grow with the phone's font setting, because the button's height is fixed at 50
 * or 60.
 */
const Label = ({ children }: { children: string }) => (
  <AppText
    size="title"
    weight="bold"
    maxFontSizeMultiplier={1}
    style={{ color: GAME_COLORS.BTN_TEXT, lineHeight: 32 }}
  >
    {children}
  </AppText>
);

/**
 * Shared by the button's height and the reel's margin, so that both shrink at the same window
 * height.
 */
const isShort = ({ heightW }: GameMetrics) => heightW < 700;

/**
 * The padding makes room for the quantities and the margin takes the same amount back. With
 * quantities 200 high and a reel of 150 in a short window, overhang is 25: padding 25 and margin 5
 * - 25 = -20 leave the reel the distance of 5 it would have without them.
 */
const stylesFor = sizedStyles((metrics: GameMetrics) => {
  /** How far the quantities reach above and below a small reel. */
  const overhang = Math.max(0, (QUANTITIES_HEIGHT - reelSize(metrics)) / 2);
  return {
    stage: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'space-evenly',
      // The light of a jackpot is larger than the stage of a short window.
      overflow: 'hidden',
    },
    reel: {
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      // It holds the quantities too: a screen reader's finger finds nothing outside of its parent's edges.
      paddingVertical: overhang,
      marginVertical: (isShort(metrics) ? 5 : 20) - overhang,
    },
  };
});
