import { View } from 'react-native';
import { sizedStyles } from '@/components/sizedStyles';
import { PictureAnimation, preloadPictures } from '@/platform/PictureAnimation';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import FIGHT_ANIMATION_DATA from '@/views/velmo/static/lottie/animation_fight4.json';
import FIGHT_ANIMATION_DATA_B from '@/views/velmo/static/lottie/animation_fight5.json';
import FIGHT_ANIMATION_DATA_C from '@/views/velmo/static/lottie/animation_fight6.json';

const MAIN = { source: FIGHT_ANIMATION_DATA, folder: 'lottie/animation_fight4' };
const SWORDS = { source: FIGHT_ANIMATION_DATA_B, folder: 'lottie/animation_fight5' };
const GLOVES = { source: FIGHT_ANIMATION_DATA_C, folder: 'lottie/animation_fight6' };

/** The background for a number that was drawn from 0 to 10. */
function backgroundOf(randomNumber: number) {
  if (randomNumber >= 3 && randomNumber < 5) return SWORDS;
  if (randomNumber >= 5 && randomNumber < 7) return GLOVES;
  return randomNumber >= 0 && randomNumber <= 10 ? MAIN : undefined;
}

export function preloadBackground(randomNumber: number): void {
  const background = backgroundOf(randomNumber);
  if (background) preloadPictures(background.source);
}

/** The moving background of a fight. */
export function FightAnimation({ randomNumber }: { randomNumber: number }) {
  const styles = stylesFor(useGameMetrics());
  const background = backgroundOf(randomNumber);
  return (
    <View style={styles.container}>
      {background && <PictureAnimation {...background} style={styles.animation} />}
    </View>
  );
}

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  container: { top: -5 },
  animation: { width, height: heightW },
}));
