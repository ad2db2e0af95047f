import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { ScreenBackground } from '@/components/ScreenBackground';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';

/** Each kind of coin with its explanation. */
const DEFINITIONS = [
  ['wTrelping4', 'wTrelping5'],
  ['wTrelping6', 'wTrelping7'],
  ['wTrelping8', 'wTrelping15'],
  ['wTrelping9', 'wTrelping16'],
  ['wTrelping10', 'wTrelping17'],
  ['wTrelping11', 'wTrelping18'],
  ['wTrelping12', 'wTrelping19'],
  ['wTrelping13', 'wTrelping20'],
  ['wTrelping14', 'wTrelping21'],
] as const;

/** Explains Trelping. */
export default function TrelpingInfoPage() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenBackground />
      <WalletHeader text={t('wTrelpingTitle')} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.section }]}
      >
        <AppText style={styles.paragraph}>{t('wTrelping1')}</AppText>
        <AppText style={styles.paragraph}>{t('wTrelping2')}</AppText>
        <AppText style={styles.lastParagraph}>{t('wTrelping3')}</AppText>
        {DEFINITIONS.map(([heading, definition]) => (
          <View key={heading} style={styles.definition}>
            <AppText style={styles.heading}>{t(heading)}</AppText>
            <AppText tone="quiet" size="body">
              {t(definition)}
            </AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const lastParagraph = { fontSize: fontSize.body, lineHeight: 25 };

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingTop: spacing.small, paddingHorizontal: spacing.side },
  paragraph: { ...lastParagraph, marginBottom: 20 },
  lastParagraph,
  definition: { marginTop: 30, gap: 5 },
  heading: { fontSize: fontSize.heading, fontWeight: fontWeight.strong },
});
