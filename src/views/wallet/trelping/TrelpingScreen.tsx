import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { EmptyNote } from '@/components/EmptyNote';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { TRELPING_NAME } from '@/config/textConstants';
import { radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { TrelpingFooter } from './TrelpingFooter';
import { TRELPING_ROW_HEIGHT, TrelpingHeadings, TrelpingListRow } from './TrelpingRow';
import { useFirstVisit } from './useFirstVisit';
import { useTrelpings } from './useTrelpings';

/** The user's Trelpings, ten a page, and the button that asks for the next one. */
export default function TrelpingScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  const isFirstVisit = useFirstVisit();
  const { shown, openPage, button, request, isRequesting, knowledge } = useTrelpings();
  const isEmpty = shown?.pageCount === 0;
  const isUnknown = !knowledge.isKnown && !knowledge.failure;
  useHideToastOnLeave();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <ScreenBackground />
      <WalletHeader text={TRELPING_NAME} info visited={!isFirstVisit} />
      <TrelpingHeadings />
      {/* A new page begins at its top. */}
      <ScrollView key={shown?.page} style={styles.list} contentContainerStyle={styles.rows}>
        {isEmpty && !isUnknown && (
          <>
            <EmptyNote {...knowledge} />
            <AppText size="body" tone="quiet" style={styles.meaning}>
              {t('trelping.meaning')}
            </AppText>
          </>
        )}
        {shown && (
          <View style={[styles.card, { maxHeight: shown.rows.length * TRELPING_ROW_HEIGHT }]}>
            {shown.rows.map((record) => (
              <TrelpingListRow key={record.id} record={record} />
            ))}
          </View>
        )}
      </ScrollView>
      {shown && (
        <TrelpingFooter
          page={shown.page}
          pageCount={shown.pageCount}
          openPage={openPage}
          button={button}
          onRequest={request}
        />
      )}
      <LoadingModal
        // While there is no list yet, the user waits for it.
        isLoading={isRequesting || (isEmpty && isUnknown)}
        onRequestClose={isRequesting ? undefined : goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flex: 1 },
  rows: { flexGrow: 1, paddingHorizontal: spacing.side },
  meaning: { textAlign: 'center' },
  // Its rows share the height that is left.
  card: { flexGrow: 1, borderRadius: radius.card, overflow: 'hidden' },
});
