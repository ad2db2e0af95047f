import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, radius, spacing } from '@/config/theme';
import hills from '@/views/velmo/static/scenery/hills.png';
import rays from '@/views/velmo/static/scenery/rays.png';

interface GamePageProps {
  /** The element `GameHeader`. */
  header: ReactNode;
  children?: ReactNode;
  /** Stands behind the content: rays in its middle, or hills at its foot. */
  scenery?: keyof typeof sceneries;
}

const sceneries = { rays, hills } satisfies Record<string, ImageSourcePropType>;

/** A screen of the game: its header, and below it the stage for everything else. */
export const GamePage = ({ header, scenery, children }: GamePageProps) => (
  <View style={styles.page}>
    {header}
    <View style={styles.stage}>
      {scenery && (
        <View pointerEvents="none" style={styles.scenery}>
          <Image source={sceneries[scenery]} style={styles[scenery]} />
        </View>
      )}
      {children}
    </View>
  </View>
);

interface PartProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * What a screen shows on its stage. It fills the stage, and scrolls where the window is too low for all of it.
 * A part that only has `flex` would give up its height before that, so it needs a `minHeight` too.
 */
export const GameStage = ({ children, style }: PartProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.filled, style]}>
    {children}
  </ScrollView>
);

/** The sheet at the foot of a screen, for what is counted and set there. */
export const GameSheet = ({ children, style }: PartProps) => (
  <View style={[styles.sheet, style]}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  stage: { flex: 1 },
  filled: { flexGrow: 1 },
  scenery: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  rays: { width: '100%', height: '100%', resizeMode: 'cover' },
  hills: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 'auto',
    aspectRatio: 390 / 122,
  },
  sheet: {
    paddingHorizontal: spacing.side,
    paddingVertical: spacing.block,
    borderTopStartRadius: radius.band,
    borderTopEndRadius: radius.band,
    backgroundColor: colors.card,
  },
});
