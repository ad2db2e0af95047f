import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyScreen } from '@/components/lazyScreen';
import { replaceGameLists } from '@/database/gameRealmCache';
import { useAppSelector } from '@/store';
import GameLoadingScreen from './GameLoadingScreen';
import { useGameEntrance } from './useGameEntrance';
import { useIsActiveGame } from './useIsActiveGame';

const FullBar = () => <GameLoadingScreen valueLoading={1} chooseGender={false} />;

const GameNavigator = lazyScreen(() => import('@/views/velmo/navigator/GameNavigator'), FullBar);

/**
 * The first screen after the sign-in. It loads the game, and then shows it until the user signs
 * out.
 */
export default function GameRoot() {
  const { isOpen, ...loading } = useGameEntrance();
  const isActive = useIsActiveGame();
  const lists = useAppSelector((state) => state.userVelmoReducer.dataLocal);

  useEffect(() => {
    // If this fails, the code is loaded when the game opens.
    GameNavigator.preload().catch(() => undefined);
  }, []);

  useEffect(() => {
    if (isActive && lists) replaceGameLists(lists);
  }, [isActive, lists]);

  return (
    <View testID="game" style={styles.whole}>
      {isOpen ? isActive && <GameNavigator /> : <GameLoadingScreen {...loading} />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
