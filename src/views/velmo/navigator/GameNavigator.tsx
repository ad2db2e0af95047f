import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store';
import { GameNavigatorStack } from './GameNavigatorStack';
import { GameOverlays } from './GameOverlays';
import { useGameContent } from './useGameContent';
import { useSessionNotice } from './useSessionNotice';

/** The game, for a user who has a character. */
export default function GameNavigator() {
  const isSignedIn = useAppSelector(({ account }) => !!account.userId && !!account.token);
  useGameContent();
  useSessionNotice();
  return (
    <View style={styles.whole}>
      {isSignedIn && <GameNavigatorStack />}
      <GameOverlays />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
