import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { openLink } from '@/platform/links';
import { parseHtml, type TextRun } from './parseHtml';

interface HtmlTextProps {
  html: string;
  /** For the running text; headings keep their own size. */
  textStyle?: StyleProp<TextStyle>;
}

/** An HTML text drawn with the app's own texts. Its links open outside the app. */
export function HtmlText({ html, textStyle }: HtmlTextProps) {
  return (
    <View>
      {parseHtml(html).map(({ kind, at, runs }) => {
        const words = runs.map(wordsOf);
        if (kind === 'heading') {
          return (
            <AppText key={at} accessibilityRole="header" style={styles.heading}>
              {words}
            </AppText>
          );
        }
        if (kind === 'paragraph') {
          return (
            <AppText key={at} style={[styles.text, textStyle]}>
              {words}
            </AppText>
          );
        }
        return (
          <View key={at} style={styles.item}>
            <View style={styles.dot} />
            <AppText style={[styles.text, styles.itemText, textStyle]}>{words}</AppText>
          </View>
        );
      })}
    </View>
  );
}

/** Parts with a look of their own are plain `Text`s, which take their font from the text around them. */
function wordsOf({ text, bold, link }: TextRun, index: number) {
  const weight = bold && styles.bold;
  if (link !== undefined) {
    return (
      <Text
        key={`${index}`}
        accessibilityRole="link"
        onPress={() => openLink(link)}
        style={[styles.link, weight]}
      >
        {text}
      </Text>
    );
  }
  if (!weight) return text;
  return (
    <Text key={`${index}`} style={weight}>
      {text}
    </Text>
  );
}

const LINE = 1.5;
const DOT = 5;

const styles = StyleSheet.create({
  heading: {
    marginTop: spacing.section,
    marginBottom: spacing.small,
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
  },
  text: {
    marginBottom: spacing.block,
    fontSize: fontSize.body,
    lineHeight: fontSize.body * LINE,
  },
  item: { flexDirection: 'row' },
  itemText: { flex: 1, marginBottom: spacing.small },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: (fontSize.body * LINE - DOT) / 2,
    marginEnd: spacing.block,
    borderRadius: DOT,
    backgroundColor: colors.action,
  },
  bold: { fontWeight: fontWeight.strong },
  link: { color: colors.action },
});
