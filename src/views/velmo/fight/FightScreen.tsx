/*
 * Leads a fight through its stages on one screen. The start button is shown until useFight
 * delivers a fight; the fight's stage then decides between the two cards meeting, the window with
 * the rounds and the dialog with the result. Closing the dialog and ending the fight are separate
 * steps, so the result can stay drawn until the dialog is hidden.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import type { Routes } from '@/config/routes';
import { ModalWindow } from '@/platform/ModalWindow';
import { GameModal } from '@/views/velmo/components/GameModal';
import { GamePage } from '@/views/velmo/components/GamePage';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import { preloadBackground } from './FightAnimation';
import { Fighters } from './Fighters';
import { FightResult } from './FightResult';
import { FightRounds } from './FightRounds';
import { FightStart } from './FightStart';
import { useFight } from './useFight';

interface FightScreenProps {
  /**
   * Params with an id name a certain rival. Without them any rival will do.
   */
  route?: Pick<RouteProp<Routes, 'FightScreen'>, 'params'>;
}

export default function FightScreen({ route }: FightScreenProps) {
  const styles = stylesFor(useGameMetrics());
  // While isSecret is set, the header doesn't update its values, since a higher balance would
  // reveal a win before the rounds are over.
  const { fight, isSecret, close, end } = useFight();
  // Kept in state because the number is drawn at the press but used only when the rounds open.
  const [background, setBackground] = useState(0);
  const start = () => {
    // Gives a whole number from 0 to 9: a random 0.37 becomes 3.
    const number = Math.floor(10 * Math.random());
    // The timer below uses the local number, as background would still hold the previous one in
    // this closure.
    setBackground(number);
    // While the player reads the question, there is time for it.
    setTimeout(() => preloadBackground(number), 500);
  };
  return (
    <>
      <GamePage
        header={<GameHeader name={GAME_SCREEN_NAMES.fight} updateZibu={!isSecret} />}
        scenery="hills"
      >
        <Fighters rival={fight?.match.rival} />
        <View style={styles.footer}>
          {fight ? (
            <AppText size="heading" weight="strong">
              {fight.stage === 'meeting' && 'Get ready!'}
            </AppText>
          ) : (
            <FightStart rivalId={route?.params?.id} onPress={start} />
          )}
        </View>
      </GamePage>
      <ModalWindow visible={fight?.stage === 'rounds'}>
        {fight && <FightRounds fight={fight} randomNumber={background} />}
      </ModalWindow>
      <GameModal
        visible={fight?.stage === 'result'}
        onClose={close}
        name={fight?.match.result.rounds.win ? 'You have won the fight' : 'You have lost the fight'}
        onHidden={end}
        style={styles.result}
      >
        {fight && <FightResult match={fight.match} />}
      </GameModal>
    </>
  );
}

/**
 * At a height of 600, three quarters would be 450, so the result takes 480 instead; at 800 it
 * takes 600.
 */
const stylesFor = sizedStyles(({ height }: GameMetrics) => ({
  // The cards keep their height when the button gives way to the text.
  footer: { minHeight: 110, alignItems: 'center', justifyContent: 'center' },
  // On low phones the character needs more of the window.
  result: { height: Math.max(0.75 * height, 480), alignItems: 'center' },
}));
