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
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { Ground } from '@/components/Ground';
import { HtmlText } from '@/components/html/HtmlText';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { AGREED_MARK } from '@/config/textConstants';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { showMessage } from '@/helpers/feedback';
import { setItem } from '@/helpers/storageService';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';

type TermsRoute = 'TermsAgreementPage' | 'SecondTermsAgreementPage';

export type TermsScreenProps<Name extends TermsRoute> = NativeStackScreenProps<Routes, Name>;

interface TermsPageProps extends TermsScreenProps<TermsRoute> {
  html: string;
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
export function TermsPage({ html, agreementKey, next, navigation, route }: TermsPageProps) {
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
      <Ground lit />
      <BackHeader title={t('Terms')} handelBack={() => navigation.goBack()} />
      <ScrollView
        style={styles.document}
        contentContainerStyle={styles.content}
        onScroll={followReading}
        scrollEventThrottle={50}
      >
        <HtmlText html={html} />
      </ScrollView>
      <View style={[styles.containerAction, { paddingBottom: bottom + spacing.block }]}>
        <PressArea
          accessibilityRole="checkbox"
          accessibilityState={{ checked: agreed }}
          onPress={() => setAgreed(!agreed)}
          style={styles.agreement}
        >
          <View style={[styles.containerAccept, agreed && styles.ticked]}>
            {agreed && <View style={styles.circleAccept} />}
          </View>
          <AppText style={styles.textAgree}>{t('Agree_terms_service')}</AppText>
        </PressArea>
        <View style={styles.containerBtn}>
          <AppButton
            title={t('Accept')}
            lowerCase
            size="page"
            type={agreed ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
            onPress={accept}
          />
        </View>
      </View>
    </View>
  );
}

const RING = 22;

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
  agreement: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    marginHorizontal: spacing.side,
  },
  containerAccept: {
    width: RING,
    height: RING,
    marginEnd: spacing.small,
    borderWidth: 2,
    borderRadius: radius.full,
    borderColor: colors.quiet,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: colors.action },
  circleAccept: {
    width: RING / 2,
    height: RING / 2,
    borderRadius: radius.full,
    backgroundColor: colors.action,
  },
  textAgree: { flex: 1, fontSize: fontSize.small },
  containerBtn: { marginTop: spacing.small, marginHorizontal: spacing.side },
});
