import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { InertView } from '@/platform/InertView';
import { useAppSelector } from '@/store';
import { GameNavigatorStack } from './GameNavigatorStack';
import { GameOverlays } from './GameOverlays';
import { useGameContent } from './useGameContent';
import { useSessionNotice } from './useSessionNotice';

/** The game, for a user who has a character. */
export default function GameNavigator() {
  const isSignedIn = useAppSelector(({ account }) => !!account.userId && !!account.token);
  const isCovered = useAppSelector(
    ({ statusVelmoReducer: status }) =>
      !!status[PHONE_VERIFY_OVERLAY] || !!status[PHONE_CODE_OVERLAY],
  );
  useGameContent();
  useSessionNotice();
  return (
    <View style={styles.whole}>
      <InertView isInert={isCovered} style={styles.whole}>
        {isSignedIn && <GameNavigatorStack />}
      </InertView>
      <GameOverlays isGameFocused={useIsFocused()} />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
