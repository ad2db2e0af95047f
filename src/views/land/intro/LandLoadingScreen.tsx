import { useEffect, useState } from 'react';
import {
  Image,
  PixelRatio,
  type ScaledSize,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { AppText } from '@/components/AppText';
import { LoadingBar } from '@/components/LoadingBar';
import { sizedStyles } from '@/components/sizedStyles';
import { useInterval } from '@/components/useInterval';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { logFailure } from '@/helpers/logFailure';
import { AnimatedView } from '@/platform/AnimatedView';
import { EASE_IN_OUT, type Motion } from '@/platform/motion';
import background from '@/static/Orbisfeld/images/landLoading3.png';
import largePoint from '@/static/Orbisfeld/images/point01.png';
import smallPoint from '@/static/Orbisfeld/images/point02.png';
import sky from '@/static/Orbisfeld/images/sky.png';
import { useAppDispatch } from '@/store';
import { readMapSettings } from '@/views/land/mapSettings';
import { ensureMapSettingDefaults } from './ensureMapSettingDefaults';

const STEP_MS = 500;

/** The short scene before the map, which loads in the meantime. It takes three steps or more. */
export default function LandLoadingScreen({ loadingDone }: { loadingDone: () => void }) {
  const window = useWindowDimensions();
  const styles = stylesFor(window);
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState(0);
  const [isDone, setIsDone] = useState(false);

  useInterval(
    () => {
      if (progress < 1) return setProgress(progress + Math.random());
      setIsDone(true);
      loadingDone();
    },
    isDone ? null : STEP_MS,
  );
  useEffect(() => {
    ensureMapSettingDefaults()
      .catch((error) => logFailure('storing the map settings', error))
      .then(() => readMapSettings(dispatch))
      .catch((error) => logFailure('reading the map settings', error));
  }, [dispatch]);

  return (
    <View testID="landIntro" style={styles.window}>
      <Image source={background} style={styles.background} />
      <View style={styles.area}>
        <AnimatedView motion={DRIFT} style={styles.sky}>
          <Image source={sky} style={styles.whole} />
        </AnimatedView>
        <AppText style={styles.title}>Orbisfeld</AppText>
        <AppText style={styles.line}>The whole world in tiles.</AppText>
        <AppText style={styles.line}>Find one that is yours.</AppText>
      </View>
      <View style={styles.area}>
        <AnimatedView motion={SMALL_BOB} style={styles.smallPoint}>
          <Image source={smallPoint} resizeMode="contain" style={styles.whole} />
        </AnimatedView>
        <AnimatedView motion={LARGE_BOB} style={styles.largePoint}>
          <Image source={largePoint} resizeMode="contain" style={styles.whole} />
        </AnimatedView>
      </View>
      <View style={styles.footer}>
        <LoadingBar
          value={progress}
          width={window.width - 2 * spacing.side}
          height={12}
          stepMs={STEP_MS}
        />
      </View>
    </View>
  );
}

/** Goes down faster than it comes up again. */
function bobbing(height: number, ms: number): Motion {
  const [high, low] = [{ translateY: -height }, { translateY: 0 }];
  return {
    repeats: [
      { from: high, to: low, ms: 0.6 * ms, easing: EASE_IN_OUT },
      { from: low, to: high, ms: 0.4 * ms, easing: EASE_IN_OUT },
    ],
  };
}
const SMALL_BOB = bobbing(24, 700);
const LARGE_BOB = bobbing(30, 1000);

const DRIFT: Motion = {
  repeats: { from: { translateX: 500 }, to: { translateX: -500 }, ms: 6000 },
};

const { roundToNearestPixel } = PixelRatio;

const stylesFor = sizedStyles(({ width, height }: ScaledSize) => ({
  window: { flex: 1, overflow: 'hidden', backgroundColor: colors.ground },
  background: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  whole: { width: '100%', height: '100%' },
  area: { flex: 4.5 },
  sky: { position: 'absolute', start: 0, width: 500, height: 160 },
  title: {
    marginTop: roundToNearestPixel(0.2 * height),
    marginBottom: spacing.medium,
    fontSize: 30,
    fontWeight: fontWeight.bold,
    color: colors.action,
    textAlign: 'center',
  },
  line: { fontSize: fontSize.body, textAlign: 'center' },
  smallPoint: {
    position: 'absolute',
    start: roundToNearestPixel(0.16 * width),
    width: roundToNearestPixel(0.12 * width),
    height: roundToNearestPixel(0.2 * height),
  },
  largePoint: {
    position: 'absolute',
    top: 60,
    end: 40,
    width: roundToNearestPixel(0.4 * width),
    height: roundToNearestPixel(0.4 * height),
  },
  footer: { flex: 1, alignItems: 'center' },
}));
