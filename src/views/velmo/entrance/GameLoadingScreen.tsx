/*
 * Fills the screen on the way into the game: logo and lettering at the top, and below them the
 * gender choice, a message with a retry button, or the loading bar. The props decide in that
 * order, so an open choice goes before a failed load. The store controls two further layers, the
 * busy animation and the popup for an ended session, whichever of the three is shown.
 */
import { Image, ImageBackground, View } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { LoadingBar } from '@/components/LoadingBar';
import { ScreenBackground } from '@/components/ScreenBackground';
import { sizedStyles } from '@/components/sizedStyles';
import { fontSize, spacing } from '@/config/theme';
import { useBackKey } from '@/platform/useBackKey';
import { useAppSelector } from '@/store';
import { GameButton } from '@/views/velmo/components/GameButton';
import GameLoadingAnimation from '@/views/velmo/components/GameLoadingAnimation';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { SessionModal } from '@/views/velmo/popup/SessionModal';
import background from '@/views/velmo/static/bgLoading.png';
import lettering from '@/views/velmo/static/logo-text-velmora-login.png';
import logo from '@/views/velmo/static/logo-velmora-login.png';
import { GenderChoice } from './GenderChoice';
import { STEP_MS } from './useGameEntrance';

interface GameLoadingScreenProps {
  /** From 0 for an empty bar to 1 for a full one. It may grow further. */
  valueLoading: number;
  /** Shows the gender choice in place of the bar. */
  chooseGender: boolean;
  /** Given when the game could not be loaded: shows a button that tries again. */
  onRetry?: () => void;
}

/** What a signed-in user sees until the game opens. */
export default function GameLoadingScreen(props: GameLoadingScreenProps) {
  // Kept apart from the styles because the bar takes its width as a number: 0.7 of the window, or
  // 273 where that is 390 wide.
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const { valueLoading, chooseGender, onRetry } = props;
  // Compared with `true`, so that a value not yet set shows no popup.
  const isExpired = useAppSelector((state) => state.userVelmoReducer.expiredToken === true);
  // In React Native's back handling, true means that the press has been dealt with and goes no
  // further.
  useBackKey(() => true);
  return (
    <View style={styles.container}>
      <ScreenBackground lit />
      <ImageBackground source={background} style={styles.bg} imageStyle={styles.ground}>
        <Image
          accessibilityLabel="Velmora"
          source={logo}
          resizeMode="contain"
          style={styles.icon}
        />
        <Image source={lettering} resizeMode="contain" style={styles.iconText} />
      </ImageBackground>
      {chooseGender ? (
        <GenderChoice />
      ) : (
        <View style={styles.progress}>
          {onRetry ? (
            <Unreachable onRetry={onRetry} />
          ) : (
            <LoadingBar
              value={valueLoading}
              width={0.7 * metrics.width}
              height={10}
              stepMs={STEP_MS}
            />
          )}
        </View>
      )}
      <GameLoadingAnimation />
      {isExpired && <SessionModal />}
    </View>
  );
}

const UNREACHABLE = "The game can't be reached right now.\nCheck your connection and try again.";

/**
 * Takes the bar's place in the same positioned block, so the message too begins at 60 % of the
 * window's height. It fetches the styles itself, which gives it the same sizes as the screen
 * around it.
 */
const Unreachable = ({ onRetry }: { onRetry: () => void }) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View style={styles.unreachable}>
      <AnnouncedText style={styles.message}>{UNREACHABLE}</AnnouncedText>
      <GameButton testID="gameRetry" onPress={onRetry}>
        Try again
      </GameButton>
    </View>
  );
};

/**
 * Works with `heightW`, the whole window, and not with `height`, which leaves out the system bars
 * on newer Android. In a window of 390 by 844 the logo size is min(390, 438.88) = 390, and the
 * logo 130 wide. At 390 by 640 it is 332.8, and the logo about 111 wide.
 */
const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => {
  // On a low phone the logo is smaller, or the chosen character would cover it.
  const logoSize = Math.min(width, 0.52 * heightW);
  // `bg` starts one point before the window and is one point wider, so it still ends exactly at
  // the far edge.
  return {
    container: { flex: 1 },
    bg: {
      flex: 1,
      width: width + 1,
      marginStart: -1,
      padding: 0.15 * width,
      paddingTop: heightW / 10,
      alignItems: 'center',
    },
    // Without it the picture would keep its own height.
    ground: { height: 'auto' },
    icon: { width: logoSize / 3, height: logoSize / 3.5 },
    iconText: { width: logoSize / 2.5, height: logoSize / 7.5 },
    progress: {
      position: 'absolute',
      top: 0.6 * heightW,
      start: 0,
      end: 0,
      paddingHorizontal: spacing.section,
      alignItems: 'center',
    },
    unreachable: { alignItems: 'center', gap: spacing.side },
    message: { fontSize: fontSize.body, lineHeight: 24, textAlign: 'center' },
  };
});
