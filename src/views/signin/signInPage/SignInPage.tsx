import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { PressArea } from '@/components/PressArea';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useTimeout } from '@/components/useTimeout';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useActionListener } from '@/store/actionListeners';
import { preloadSignIn } from './loadSignIn';
import { SignInFormFields } from './SignInFormFields';
import { SignInHeader } from './SignInHeader';
import { useSignInForm } from './useSignInForm';

/** The code for signing in loads this long after the page, so that the page is ready sooner. */
const SETTLED_MS = 1000;

/** The first page for everybody who isn't signed in. The last user finds the ID filled in. */
export function SignInPage({ navigation }: NativeStackScreenProps<Routes, 'SignInPage'>) {
  const { t } = useTranslation();
  const { busy, notice, findPassword, fields } = useSignInForm(navigation);
  useHideToastOnLeave();
  useTimeout(preloadSignIn, SETTLED_MS);
  // The session can end while the e-mail page is still open above this one.
  useActionListener('UPDATE_SPLASH', ({ payload }) => {
    if (payload.isAuth && !navigation.isFocused()) navigation.popToTop();
  });

  return (
    <ScreenContainer stickyHeader={false}>
      <SignInHeader />
      <LoadingModal isLoading={busy} />
      <SignInFormFields {...fields} />
      <View style={styles.ways}>
        <PressArea accessibilityRole="link" onPress={findPassword} style={styles.findPassword}>
          <AppText size="body" tone="action">
            {t('Forget_pass')}
          </AppText>
        </PressArea>
        <AppButton
          title={t('Login')}
          type={BUTTON_TYPE.submit}
          size="page"
          lowerCase
          onPress={fields.onSubmit}
          testID="signIn"
        />
        {notice && (
          <AnnouncedText size="body" style={styles.notice}>
            {notice}
          </AnnouncedText>
        )}
        {fields.editableId && (
          <AppButton
            title={t('New_Account')}
            type={BUTTON_TYPE.cancel}
            size="page"
            lowerCase
            onPress={() => navigation.navigate('TermsAgreementPage')}
            bgStyle={styles.newAccount}
            testID="newAccount"
          />
        )}
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  ways: { paddingHorizontal: spacing.side, paddingBottom: spacing.section },
  findPassword: { alignSelf: 'flex-end' },
  notice: { marginTop: spacing.block, textAlign: 'center' },
  newAccount: { marginTop: spacing.block },
});
