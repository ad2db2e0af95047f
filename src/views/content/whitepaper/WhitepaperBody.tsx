/*
 * Draws one chapter of the whitepaper from data. A chapter is an array of elements, and each one
 * is drawn according to its form: a plain string, an object recognised by one of its keys, or an
 * array of strings. The text brings its own font sizes along, so that they can differ between
 * languages, while the remaining styles are shared. Pictures and portraits are named by keys in
 * the data and looked up here in their tables.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { DirectionView } from '@/platform/DirectionView';
import { pictureSize, whitepaperPictures } from './pictures';
import { teamPortraits } from './teamPortraits';
import type { ChapterElement, WhitepaperText } from './whitepaperText';

interface WhitepaperBodyProps {
  /**
   * Besides the chapters, it carries textSize for the running text and nameSize for the names of
   * the team.
   */
  text: WhitepaperText;
  /** The number of the chapter to draw, from 1. */
  activePicker: number;
}

/**
 * Chapter 1 is entry 0, and a number without a chapter draws an empty body. The key contains the
 * chapter, so after a change from 3 to 4 the first element goes from '3.0' to '4.0' and is mounted
 * anew instead of taking over the one from the old chapter.
 */
export const WhitepaperBody = ({ text, activePicker }: WhitepaperBodyProps) => (
  // All three texts run from left to right, even where the rest of the app doesn't.
  <DirectionView direction="ltr" style={styles.body}>
    {text.chapters[activePicker - 1]?.map((element, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the elements of a chapter never change.
      <Element key={`${activePicker}.${at}`} element={element} text={text} />
    ))}
  </DirectionView>
);

/**
 * The string has to be tested first, because the `in` operator throws on a string. After that each
 * test narrows the type for its branch. A new kind of element needs a branch of its own before the
 * last return, which expects something that can be drawn as text.
 */
function Element({ element, text }: { element: ChapterElement; text: WhitepaperText }) {
  const { width } = useWindowDimensions();
  // Later entries win in a React Native style array. So the size of the text comes after the
  // shared style, and the branches below append their own style to this one, for example to
  // replace the regular weight by bold. The line height stays 22 whatever the text size is.
  const words = [styles.textStyles, { fontSize: text.textSize }];
  if (typeof element === 'string') return <AppText style={words}>{element}</AppText>;
  if ('heading' in element)
    return (
      <AppText accessibilityRole="header" style={[words, styles.heading]}>
        {element.heading}
      </AppText>
    );
  if ('takeaway' in element)
    return <AppText style={[words, styles.takeaway]}>{element.takeaway}</AppText>;
  // The number comes from the data and isn't counted here, since a chapter can start again at 1 or
  // put paragraphs between two numbers. The English chapter 2 has two lists from 1 to 3.
  if ('number' in element)
    return (
      <View style={styles.viewContainerNumber}>
        <View style={styles.viewBoderNumber}>
          <AppText style={styles.textNumber}>{element.number}</AppText>
        </View>
        <AppText style={[words, styles.itemText]}>{element.text}</AppText>
      </View>
    );
  // The size depends on the width of the window, and useWindowDimensions draws the element again
  // when that changes, for example when the phone is turned. The box doesn't keep the proportions
  // of the image, so "contain" fits the whole image into it without distortion.
  if ('picture' in element)
    return (
      <View style={styles.picture}>
        <Image
          source={whitepaperPictures[element.picture].source}
          resizeMode="contain"
          style={pictureSize(element.picture, width)}
        />
        <AppText style={[words, styles.heading, styles.caption]}> {element.caption} </AppText>
      </View>
    );
  // The portrait is both the key of the picture and the React key, so it may occur just once
  // within a team. At a width of 33% three people fit into a row: 23 people fill seven rows and
  // leave two in the eighth.
  if ('team' in element)
    return (
      <View style={styles.team}>
        {element.team.map(({ portrait, name, role }) => (
          <View key={portrait} style={styles.viewItemTeam}>
            <Image source={teamPortraits[portrait]} style={styles.portrait} />
            <AppText style={[styles.textName, { fontSize: text.nameSize }]}>{name}</AppText>
            <AppText style={styles.role}>{role}</AppText>
          </View>
        ))}
      </View>
    );
  // What is left is an array of strings, which becomes one paragraph. The parts are joined without
  // anything between them, so a space has to stand in the strings themselves, as at the end of
  // "this small fact. " in the English preface.
  return <AppText style={words}>{element}</AppText>;
}

/**
 * The outer size of the circle around a number. The border takes 1 at the top and 1 at the bottom,
 * which leaves 13 inside, and that is the line height of the number, RING - 2. A thicker border
 * would need a larger difference there.
 */
const RING = 15;

/**
 * The offset of 5 brings the circle, 15 high, close to the middle of the first line of its text,
 * which is 22 high. The flex on itemText makes long texts wrap beside the circle instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  body: { margin: spacing.medium, paddingHorizontal: spacing.side - 10 },
  textStyles: {
    color: colors.text,
    fontWeight: fontWeight.regular,
    lineHeight: 22,
    paddingBottom: spacing.medium,
  },
  heading: { paddingTop: spacing.small, fontWeight: fontWeight.bold },
  takeaway: { fontWeight: fontWeight.bold, fontStyle: 'italic' },
  viewContainerNumber: { flexDirection: 'row', paddingLeft: 15, alignContent: 'center' },
  viewBoderNumber: {
    top: 5,
    width: RING,
    height: RING,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors.text,
  },
  textNumber: { fontSize: 11, lineHeight: RING - 2, textAlign: 'center' },
  itemText: { flex: 1, paddingLeft: spacing.medium },
  picture: { alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.small },
  caption: { textAlign: 'center' },
  team: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spacing.side,
    paddingVertical: spacing.block,
  },
  viewItemTeam: { width: '33%', alignItems: 'center' },
  portrait: { width: 72, height: 72, marginBottom: spacing.small },
  textName: { lineHeight: 18, paddingBottom: 5, textAlign: 'center' },
  role: { fontSize: fontSize.tiny, lineHeight: 16, color: colors.quiet, textAlign: 'center' },
});
