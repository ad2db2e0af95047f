/*
 * Lets the reader pick a chapter, with a button that shows the current title and a list that lies
 * over the text. Neither part keeps any state: the page above holds the chapter and whether the
 * list is open, and both parts report presses to it. Chapter numbers count from 1, while the
 * titles lie in an array from 0, so each part converts between the two. The titles are translation
 * keys and are translated at drawing time, which makes them follow the app's language.
 */
import { FlatList, Image, StyleSheet, useWindowDimensions } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, motion, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import { useBackKey } from '@/platform/useBackKey';
import mark from '@/static/images_v2/exchange/choose.png';
import { CHAPTER_TITLES } from './chapterTitles';

/**
 * The button doesn't know what a press leads to. It reports it, and the page turns isOpen around.
 */
interface ChapterButtonProps {
  selectedChapter: number;
  isOpen: boolean;
  onPress: () => void;
}

/** Names the chapter on view. A press opens the list of all chapters, and another one closes it. */
export function ChapterButton({ selectedChapter, isOpen, onPress }: ChapterButtonProps) {
  const { t } = useTranslation();
  // Chapter 1 is entry 0. A number outside the titles gives undefined, and then the button stays
  // without a text instead of translating a missing key.
  const title = CHAPTER_TITLES[selectedChapter - 1];
  return (
    <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.button}>
      <AppText numberOfLines={2} weight="strong" style={styles.title}>
        {title && t(title)}
      </AppText>
      <Image source={mark} style={[styles.mark, isOpen && styles.turned]} />
    </PressArea>
  );
}

/**
 * A press on a row calls selectChapter and not close, so whoever passes selectChapter has to close
 * the list there too, as WhitepaperPage does. Here close serves the back key.
 */
interface ChapterListProps {
  selectedChapter: number;
  selectChapter: (chapter: number) => void;
  close: () => void;
}

/** Lies over the text, which stays where it was scrolled to. */
export function ChapterList({ selectedChapter, selectChapter, close }: ChapterListProps) {
  const { t } = useTranslation();
  // Two lines fit into a row, also when the phone enlarges texts.
  const height = ROW * Math.max(useWindowDimensions().fontScale, 1);
  // The list is mounted just while it is open, so the key is taken over for that time. Returning
  // true marks the press as handled, as is usual for back handlers in React Native. Otherwise the
  // same press could also leave the page.
  useBackKey(() => {
    close();
    return true;
  });
  // Position 0 becomes chapter 1, the numbering that selectedChapter and selectChapter use.
  const chapterList = CHAPTER_TITLES.map((key, at) => ({ value: at + 1, name: t(key) }));
  // The list opens with two rows above the selected one: chapter 10 gives index 7, so chapter 8 is
  // at the top, and chapters 1 to 3 start at the beginning. Starting further down works because
  // getItemLayout tells where each row lies without measuring it. Its length must therefore equal
  // the height set on the rows. At a font scale of 1.5 a row is 72 high and the row at index 5
  // begins at 360, while at 0.85 it stays at 48. The translated names are the keys, so no two
  // titles may be the same in one language.
  return (
    <AnimatedView motion={OPENING} style={styles.list}>
      <FlatList
        accessibilityRole="radiogroup"
        data={chapterList}
        keyExtractor={({ name }) => name}
        initialScrollIndex={Math.max(selectedChapter - 3, 0)}
        initialNumToRender={chapterList.length}
        getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
        renderItem={({ item: { value, name } }) => (
          <PressArea
            accessibilityRole="radio"
            aria-checked={value === selectedChapter}
            onPress={() => selectChapter(value)}
            style={[styles.row, { height }]}
          >
            <AppText
              size="body"
              numberOfLines={2}
              tone={value === selectedChapter ? 'action' : 'text'}
            >
              {name}
            </AppText>
          </PressArea>
        )}
      />
    </AnimatedView>
  );
}

/**
 * The list begins transparent and 8 above its place. This constant, ROW and the styles stand below
 * the components that use them, which works because they are read when a component renders, after
 * the whole module has run.
 */
const OPENING = {
  steps: [{ from: { opacity: 0, translateY: -8 }, to: {}, ms: motion.quick }],
};

/** On most phones the last row on view is cut, which shows that there are more. */
const ROW = 48;

/**
 * The button has a minimum height, not a fixed one, so that a title of two lines can make it
 * taller. The list fills its parent, which in WhitepaperPage is the area below the button, so the
 * button stays free to close it. Its hidden overflow cuts the rows at the rounded upper corners.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    minHeight: 50,
    gap: spacing.small,
    marginHorizontal: spacing.side,
    marginVertical: spacing.medium,
    paddingHorizontal: spacing.block,
    paddingVertical: spacing.small,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  title: { flex: 1, fontSize: fontSize.heading },
  mark: { width: 20, height: 20 },
  turned: { transform: [{ rotate: '180deg' }] },
  list: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: spacing.side,
    borderTopStartRadius: radius.control,
    borderTopEndRadius: radius.control,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  row: { alignItems: 'flex-start', paddingHorizontal: spacing.block },
});
