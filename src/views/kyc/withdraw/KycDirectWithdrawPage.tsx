import type { NavigationProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { HeaderImage } from '@/components/HeaderImage';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { colors, fontSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/sent-photos.png';
import { useAppDispatch } from '@/store';
import { hidePopup, showPopup } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { updateUser } from '@/store/user/storedUser';
import { useSession } from '@/store/useSession';
import { showVerificationResult, withdrawPhotos } from '@/views/kyc/result/showVerificationResult';

/** Takes back the photos that a user has sent to verify their identity. */
export default function KycDirectWithdrawPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const title = t('withdrawal.title');
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const { busy, start } = useTask();

  const withdraw = async () => {
    const { navigation } = props;
    try {
      const isDecided = await showVerificationResult(dispatch, {
        userId,
        token,
        isWaiting: navigation.isFocused,
        openVerification: () => navigation.navigate('Kyc'),
      });
      if (isDecided) return navigation.goBack();
      // An earlier request has brought the result meanwhile, which closes this page.
      if (!navigation.isFocused()) return;
      await withdrawPhotos(userId, token);
    } catch (error) {
      return showRequestError(dispatch, error);
    }
    await updateUser(dispatch, userId, { isKycDirect: 0 });
    navigation.goBack();
  };
  const ask = () => {
    const close = () => hidePopup(dispatch);
    const confirm = () => {
      close();
      start(withdraw);
    };
    showPopup(dispatch, {
      title,
      message: t('withdrawal.question'),
      buttons: {
        cancel: { text: t('Cancel'), onPress: close },
        confirm: { text: t('Confirm'), onPress: confirm },
      },
    });
  };
  return (
    <View style={[styles.container, { paddingTop: top, paddingBottom: bottom }]}>
      <ScreenBackground />
      <LoadingModal isLoading={busy} />
      <ScreenHeader props={props} nonekova={title} />
      <ScrollView contentContainerStyle={styles.content}>
        <HeaderImage image={picture} />
        <View style={styles.texts}>
          {[t('withdrawal.arrived'), t('last_upto_14_days'), t('withdrawal.untilThen')].map(
            (text) => (
              <AppText key={text} style={styles.introTxt}>
                {text}
              </AppText>
            ),
          )}
        </View>
        <AppButton
          title={title}
          type={BUTTON_TYPE.cancel}
          size="page"
          onPress={ask}
          bgStyle={styles.withdraw}
          textStyle={styles.withdrawText}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.ground },
  content: { paddingHorizontal: spacing.side, paddingBottom: spacing.side },
  texts: {
    gap: spacing.block,
    paddingTop: spacing.block,
    paddingBottom: spacing.section,
  },
  introTxt: { fontSize: fontSize.body, lineHeight: 24, textAlign: 'center', color: colors.quiet },
  withdraw: { borderColor: colors.danger },
  withdrawText: { color: colors.danger },
});
