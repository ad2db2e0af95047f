import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { Ground } from '@/components/Ground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { scoreLegend, scoreRuleColumns } from './scoreRules';

const ITEMS = ['item1', 'item2', 'item3'] as const;

/** Explains the attendance score: what it is good for, and the colours of the days. */
export default function AttendanceScoreRulesPage(
  props: NativeStackScreenProps<Routes, 'AttendanceRules'>,
) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Ground />
      <ScreenHeader props={props} nonekova={t('Attendance_Score')} isForAll />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <View style={styles.containerTable}>
          {scoreRuleColumns.map((column, at) => (
            <View key={column.title} style={[styles.containerItemTable, at < 2 && styles.divided]}>
              <View style={styles.headerTable}>
                <AppText style={styles.heading}>{t(column.title)}</AppText>
              </View>
              {ITEMS.map((item) => (
                <View key={item} style={[styles.itemTable, item !== 'item3' && styles.underlined]}>
                  <AppText style={styles.textTable}>
                    {column[item]}
                    {at === 2 && t('Days')}
                  </AppText>
                </View>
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

const { height } = Dimensions.get('window');

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.side },
  containerTable: {
    flexDirection: 'row',
    marginTop: spacing.small,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  containerItemTable: { flex: 1 },
  divided: { borderEndWidth: 0.5, borderColor: colors.line },
  headerTable: {
    minHeight: height / 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    backgroundColor: colors.raised,
  },
  heading: { fontSize: fontSize.small, fontWeight: fontWeight.strong, textAlign: 'center' },
  itemTable: { minHeight: height / 20, justifyContent: 'center' },
  underlined: { borderBottomWidth: 0.5, borderColor: colors.line },
  textTable: { fontSize: fontSize.small, textAlign: 'center' },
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
});
