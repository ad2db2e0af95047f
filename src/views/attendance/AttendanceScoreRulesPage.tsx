/*
 * Draws a table of score rules and, below it, a legend that pairs colours with texts. Both come
 * from `scoreRules` as plain data, so this page holds only their layout. The rules are stored by
 * column, and the page turns them into rows by reading the same item key from each column. The
 * styles depend on the window's height and are therefore asked for at each render.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ScaledSize, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import { sizedStyles } from '@/components/sizedStyles';
import type { Routes } from '@/config/routes';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { scoreLegend, scoreRuleColumns } from './scoreRules';

/**
 * The rows of the table, from top to bottom. Each name is a key that every entry of
 * `scoreRuleColumns` must have, and `as const` lets the compiler check `column[item]`. For
 * `item2`, the row takes `item2` from the first column, then from the second, and so on. The
 * column at index 2 also gets the translated word for days after its value.
 */
const ITEMS = ['item1', 'item2', 'item3'] as const;

/** Explains the attendance score: what it is good for, and the colours of the days. */
export default function AttendanceScoreRulesPage(
  props: NativeStackScreenProps<Routes, 'AttendanceRules'>,
) {
  // `useWindowDimensions` renders the page again when the window changes, for example on rotation,
  // so the row heights follow the new size.
  const styles = stylesFor(useWindowDimensions());
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Each row of values is `accessible` as a whole, so a screen reader reads its cells together
  // instead of one by one. Column titles and legend texts serve as React keys and must therefore
  // differ from one another.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={t('Attendance_Score')} isForAll />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <View style={styles.containerTable}>
          <View style={[styles.row, styles.headerTable]}>
            {scoreRuleColumns.map(({ title }) => (
              <AppText
                key={title}
                maxFontSizeMultiplier={1.2}
                style={[styles.cell, styles.heading]}
              >
                {t(title)}
              </AppText>
            ))}
          </View>
          {ITEMS.map((item) => (
            <View key={item} accessible style={[styles.row, styles.itemTable]}>
              {scoreRuleColumns.map((column, at) => (
                <AppText key={column.title} style={styles.cell}>
                  {column[item]}
                  {at === 2 && t('Days')}
                </AppText>
              ))}
            </View>
          ))}
        </View>
        <View style={styles.containerScore}>
          {scoreLegend.map(({ color, content }) => (
            <View key={content} style={styles.itemScore}>
              <View style={[styles.itemColor, { backgroundColor: color }]} />
              <AppText style={styles.stylesText}>{content}</AppText>
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Heights are shares of the window: at a height of 800, the header row is at least 80 high and the
 * other rows at least 40. They are minimums, so longer texts can still make a row grow. `overflow:
 * 'hidden'` cuts the header's background to the table's round corners. A legend entry takes 33.3%
 * of the width, which puts three on a line and wraps the fourth.
 */
const stylesFor = sizedStyles(({ height }: ScaledSize) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.side },
  containerTable: {
    marginTop: spacing.small,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  headerTable: { minHeight: height / 10, backgroundColor: colors.raised },
  itemTable: { minHeight: height / 20, borderTopWidth: 0.5, borderColor: colors.line },
  cell: { flex: 1, paddingHorizontal: 5, fontSize: fontSize.small, textAlign: 'center' },
  heading: { fontWeight: fontWeight.strong },
  containerScore: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 30 },
  itemScore: { flexDirection: 'row', width: '33.3%', marginVertical: 12 },
  itemColor: {
    width: 30,
    height: 30,
    borderWidth: 2,
    borderColor: colors.line,
    borderRadius: 15,
  },
  stylesText: {
    marginStart: 7,
    marginTop: 5,
    fontSize: fontSize.small,
    fontWeight: fontWeight.strong,
  },
}));
