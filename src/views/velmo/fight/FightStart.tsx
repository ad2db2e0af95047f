/*
 * Shows the price of a fight or the obstacle to it, and opens the question that leads to one. A
 * press doesn't request the match: it puts a popup with the rival's id into the store, and the
 * request follows when the player confirms.
 */
import { StyleSheet } from 'react-native';
import { FIGHT_SPINS } from '@/config/game/gameConstants';
import { ANY_RIVAL } from '@/config/game/gameIds';
import { POPUP_KINDS } from '@/config/game/popups';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { fightObstacle, timeOfFight } from '@/rules/fightRules';
import { fightCost } from '@/rules/gameRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { GameButton } from '@/views/velmo/components/GameButton';
import { ReadyIn } from '@/views/velmo/components/ReadyIn';

interface FightStartProps {
  /** Without one, the service looks for a rival. */
  rivalId?: string;
  /**
   * Runs before the question opens, so the screen can prepare the scene meanwhile.
   */
  onPress: () => void;
}

/** What a fight costs, or why there can't be one, and the button that asks for it. */
export function FightStart({ rivalId, onPress }: FightStartProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  // A certain rival costs no spins, so a player without any can still fight one. The flag tells
  // the rules which case applies.
  const obstacle = fightObstacle(user, rivalId !== undefined);
  // For any rival the note reads "2 spins and 1 energy", for a certain one just the energy. A
  // player without a rank pays as on level 1.
  const spins = rivalId === undefined ? `${FIGHT_SPINS} spins and ` : '';

  const ask = () => {
    onPress();
    dispatch(gameActions.statusPopupNoti({ type: POPUP_KINDS.match, param: rivalId ?? ANY_RIVAL }));
  };
  return (
    <>
      <ReadyIn
        reason={
          obstacle?.message ??
          `A fight takes ${spins}${fightCost(user.rank?.level ?? 1)}\u00A0energy.`
        }
        time={obstacle && timeOfFight(user, rivalId !== undefined)}
        size="small"
        maxFontSizeMultiplier={1.3}
        tone={obstacle ? 'coin' : 'quiet'}
        style={styles.note}
      />
      <GameButton disabled={obstacle !== undefined} onPress={ask}>
        {t('FIGHT')}
      </GameButton>
    </>
  );
}

const styles = StyleSheet.create({
  // Between the trees of the scenery.
  note: { width: '60%', marginBottom: spacing.block, textAlign: 'center' },
});
