import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { BackHeader } from '@/components/BackHeader';
import { CheckRow } from '@/components/CheckRow';
import { HtmlText } from '@/components/html/HtmlText';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { Routes } from '@/config/routes';
import { AGREED_MARK } from '@/config/textConstants';
import { colors, spacing } from '@/config/theme';
import { setItem } from '@/helpers/storage/storageService';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import type { Terms } from '@/views/content/terms/loadTerms';

type AgreementRoute = 'TermsAgreementPage' | 'SecondTermsAgreementPage';

export type AgreementScreenProps<Name extends AgreementRoute> = NativeStackScreenProps<
  Routes,
  Name
>;

interface AgreementPageProps extends AgreementScreenProps<AgreementRoute> {
  /** Undefined while they load. */
  terms: Terms | undefined;
  /** The storage key of the agreement. */
  agreementKey: string;
  /** Opened with the same parameters as this page. */
  next: 'SecondTermsAgreementPage' | 'RegistrationForm';
}

/** The three heights are rounded, so that the end can seem to be a little further down. */
const TOLERANCE = 1;

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - TOLERANCE;

/** Terms can be accepted once they are read to their end, or the circle below them is ticked. */
export function AgreementPage({
  terms,
  agreementKey,
  next,
  navigation,
  route,
}: AgreementPageProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [agreed, setAgreed] = useState(false);

  const followReading = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isAtEnd(nativeEvent)) setAgreed(true);
  };

  const accept = async () => {
    try {
      await setItem(agreementKey, AGREED_MARK, 'agreed to terms');
    } catch {
      showMessage(dispatch, generalErrorText(t));
      return;
    }
    // The user may have gone back meanwhile.
    if (navigation.isFocused()) navigation.navigate(next, route.params);
  };

  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <ScreenBackground lit />
      <BackHeader title={t('Terms')} handelBack={() => navigation.goBack()} />
      {terms ? (
        <>
          <ScrollView
            style={styles.document}
            contentContainerStyle={styles.content}
            onScroll={followReading}
            // Android leaves out the last event, the one at the end, when it may send fewer than these.
            scrollEventThrottle={16}
          >
            <DirectionView direction={terms.direction}>
              <HtmlText html={terms.html} />
            </DirectionView>
          </ScrollView>
          <View style={[styles.containerAction, { paddingBottom: bottom + spacing.block }]}>
            <CheckRow
              checked={agreed}
              onChange={setAgreed}
              label={t('Agree_terms_service')}
              style={styles.agreement}
            />
            <View style={styles.containerBtn}>
              <AppButton
                title={t('Accept')}
                size="page"
                type={agreed ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
                onPress={accept}
              />
            </View>
          </View>
        </>
      ) : (
        <SectionSpinner />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.ground },
  document: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing.side, paddingBottom: spacing.block },
  containerAction: {
    paddingTop: spacing.small,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  agreement: { marginHorizontal: spacing.side },
  containerBtn: { marginTop: spacing.small, marginHorizontal: spacing.side },
});
