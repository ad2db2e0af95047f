/*
 * Draws the picture of an item in the middle of a disc, with a small badge for the level near its
 * top. The disc is placed absolutely, so it takes no room from the condition and the buttons
 * beside it, and its place counts from the body of the window that holds it.
 */
import { Image, ImageBackground, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, radius, spacing } from '@/config/theme';
import type { WornItem } from '@/store/game/content';
import { iconLevel } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import disc from '@/views/velmo/static/cicrle-infor.png';

/** The item with its level, over the other things in its window. */
export const ItemDisc = ({ item: { imageUrl, level } }: { item: WornItem }) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <ImageBackground source={disc} style={styles.disc}>
      <Image source={imageUrl} style={styles.item} />
      <View style={styles.level}>
        <Image accessibilityLabel="Level" source={iconLevel} style={styles.star} />
        <AppText weight="strong" style={styles.text}>
          {level}
        </AppText>
      </View>
    </ImageBackground>
  );
};

/**
 * At a width of 400 the disc is 180 wide and reaches from 36 to 216 from the start, and from 24 to
 * 204 from the top. ItemDetailModal places its prices from 0.52 of the width, just under the
 * disc's end at 0.51, so a change of top or height here must be matched there.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  disc: {
    position: 'absolute',
    top: 0.06 * width,
    start: 0.09 * width,
    width: 0.45 * width,
    height: 0.45 * width,
    alignItems: 'center',
    justifyContent: 'center',
  },
  item: { width: width / 3.2, height: width / 3, resizeMode: 'contain' },
  level: {
    position: 'absolute',
    top: '1%',
    start: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: spacing.small,
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors.card,
  },
  star: { width: 18, height: 18 },
  text: { fontSize: 15 },
}));
