import { useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';
import { AppText } from '@/components/AppText';
import { CheckRow } from '@/components/CheckRow';
import { HtmlText } from '@/components/html/HtmlText';
import { sizedStyles } from '@/components/sizedStyles';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { logFailure } from '@/helpers/logFailure';
import { setItem } from '@/helpers/storage/storageService';
import { DirectionView } from '@/platform/DirectionView';
import { useTurn } from '@/platform/openWindows';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useAppDispatch } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { buildTermsHtml } from '@/views/content/terms/buildTermsHtml';
import { GameModal } from '@/views/velmo/components/GameModal';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { PagerDots } from './PagerDots';
import { TERMS_SLIDE, WELCOME_POINTS, WELCOME_SLIDES, type WelcomeSlide } from './welcomeContent';

/** The onboarding, a carousel. It shows at each start of the game, until the player turns it off. */
export default function WelcomePager() {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const width = pageWidth(metrics);
  const dispatch = useAppDispatch();
  const [ticked, setTicked] = useState(false);
  const [isDue, setIsDue] = useState(true);
  const isOpen = useTurn(isDue);
  const isStill = useReducedMotion();
  const [offset] = useState(() => new Animated.Value(0));
  const pages = useRef<ScrollView>(null);
  const page = useRef(0);
  // When the window changes, the page in sight would stay as many pixels from the start as before.
  useLayoutEffect(() => {
    pages.current?.scrollTo({ x: page.current * width, animated: false });
  }, [width]);

  const close = () => {
    setIsDue(false);
    // A full phone greets the player again next time, but lets them play.
    setItem(STORAGE_KEYS.WELCOME_AGREEMENT, ticked ? '1' : '0', 'welcome').catch((error) =>
      logFailure('storing whether to greet again', error),
    );
  };

  return (
    <GameModal
      visible={isOpen}
      onClose={close}
      name="Welcome"
      onHidden={() => dispatch(gameActions.showWelcome(false))}
      style={styles.containerWelcome}
    >
      {/* It is English for everybody. */}
      <DirectionView direction="ltr" style={styles.english}>
        <Animated.ScrollView
          ref={pages}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
            useNativeDriver: true,
            listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
              page.current = Math.round(nativeEvent.contentOffset.x / width);
            },
          })}
        >
          {WELCOME_SLIDES.map((slide) =>
            slide.id === TERMS_SLIDE ? (
              <TermsSlide key={slide.id} {...slide} ticked={ticked} onTick={setTicked} />
            ) : (
              <PictureSlide key={slide.id} {...slide} />
            ),
          )}
        </Animated.ScrollView>
        <PagerDots
          count={WELCOME_SLIDES.length}
          offset={offset}
          pageWidth={width}
          onOpen={(page) => pages.current?.scrollTo({ x: page * width, animated: !isStill })}
        />
      </DirectionView>
    </GameModal>
  );
}

interface TermsSlideProps extends WelcomeSlide {
  ticked: boolean;
  onTick: (ticked: boolean) => void;
}

/** The first page, with the way not to be greeted again: many players never turn to the second. */
const TermsSlide = ({ content, ticked, onTick }: TermsSlideProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View style={styles.slide}>
      <AppText accessibilityRole="header" style={styles.title}>
        {content}
      </AppText>
      <ScrollView contentContainerStyle={styles.terms}>
        <HtmlText html={buildTermsHtml()} />
      </ScrollView>
      <CheckRow
        checked={ticked}
        onChange={onTick}
        label="Don't show this again"
        style={styles.choice}
      />
    </View>
  );
};

const PictureSlide = ({ img, content }: WelcomeSlide) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <ScrollView style={styles.slide} contentContainerStyle={styles.welcome}>
      {img && <Image source={img} style={styles.picture} />}
      <AppText style={styles.textContent}>{content}</AppText>
      {WELCOME_POINTS.map(({ id, content: point, icon }) => (
        <View key={id} style={styles.itemsWelcome}>
          <AppText style={styles.textItem}>{point}</AppText>
          <Image source={icon} style={styles.icon} />
        </View>
      ))}
    </ScrollView>
  );
};

/** That of the window, within its borders. */
const pageWidth = ({ width }: GameMetrics) => 0.9 * width - 2;

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const width = pageWidth(metrics);
  const pictureWidth = width - 48;
  return {
    containerWelcome: { height: 0.8 * metrics.height, padding: 0, overflow: 'hidden' },
    english: { flex: 1 },
    // As high as the window leaves it, or its end could not be scrolled into sight.
    slide: { flexShrink: 1, width, marginVertical: spacing.medium },
    title: {
      marginBottom: 6,
      fontSize: fontSize.heading,
      fontWeight: fontWeight.strong,
      textAlign: 'center',
    },
    terms: { flexGrow: 1, paddingHorizontal: spacing.side },
    choice: { alignSelf: 'center' },
    welcome: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.small,
    },
    picture: { width: pictureWidth, height: (pictureWidth * 180) / 274 },
    textContent: {
      marginTop: spacing.medium,
      paddingHorizontal: 25,
      fontSize: fontSize.body,
      lineHeight: 24,
      textAlign: 'center',
    },
    itemsWelcome: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: pictureWidth,
      gap: spacing.small,
    },
    textItem: { lineHeight: 40 },
    icon: { width: 30, height: 30, resizeMode: 'contain' },
  };
});
