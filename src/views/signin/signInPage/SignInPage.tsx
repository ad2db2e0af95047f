import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CODE_PROFILE_INCOMPLETE, LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { EMPTY_FIELD } from '@/components/fieldState';
import { LoadingModal } from '@/components/LoadingModal';
import { PressArea } from '@/components/PressArea';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useTask } from '@/components/useTask';
import { useTimeout } from '@/components/useTimeout';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { showMessage } from '@/helpers/feedback';
import { getToken } from '@/helpers/user/pushToken';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { splashActions } from '@/store/actionCreators';
import { useActionListener } from '@/store/actionListeners';
import { cleanUserId, makeCredentials } from './credentials';
import { loadSignIn, preloadSignIn } from './loadSignIn';
import { askForProfile, PROFILE_COMPLETION_TYPE } from './profileCompletion';
import { SignInFormFields } from './SignInFormFields';
import { SignInHeader } from './SignInHeader';
import { useReturningUser } from './useReturningUser';

/** The code for signing in loads this long after the page, so that the page is ready sooner. */
const SETTLED_MS = 1000;

/** The first page for everybody who isn't signed in. The last user finds the ID filled in. */
export function SignInPage({ navigation }: NativeStackScreenProps<Routes, 'SignInPage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const { lastUserId, forget, endAttempt } = useReturningUser();
  const [id, setId] = useState({ ...EMPTY_FIELD, value: lastUserId ?? '' });
  const [password, setPassword] = useState(EMPTY_FIELD);
  const { busy, start } = useTask();
  useHideToastOnLeave();
  useTimeout(preloadSignIn, SETTLED_MS);
  // The session can end while the e-mail page is still open above this one.
  useActionListener('UPDATE_SPLASH', ({ payload }) => {
    if (payload.isAuth && !navigation.isFocused()) navigation.popToTop();
  });

  const freeId = () => {
    forget();
    setId(EMPTY_FIELD);
  };

  const submitSignIn = async () => {
    const proof = { type: LOGIN_TYPE_PASSWORD, password: password.value } as const;
    const made = makeCredentials(id.value, proof, await getToken());
    if ('error' in made) {
      showMessage(dispatch, made.error);
      return;
    }

    await endAttempt();
    const { signIn } = await loadSignIn();
    const result = await signIn(dispatch, made.credentials, account);
    if (result.success && result.email) {
      dispatch(splashActions.updateSplash({ isAuth: false }));
    } else if (result.success) {
      navigation.navigate('EmailEntry', { autoEmailDetection: true, isVelmoraApp: true });
    } else if (result.code === CODE_PROFILE_INCOMPLETE) {
      const { token, email, nationality } = result;
      askForProfile(dispatch, navigation, {
        type: PROFILE_COMPLETION_TYPE,
        id: cleanUserId(id.value),
        token,
        email,
        nationality,
        password: password.value,
      });
    } else showMessage(dispatch, result.message);
  };
  const submit = () =>
    start(() => submitSignIn().catch(() => showMessage(dispatch, generalErrorText(t))));

  return (
    <ScreenContainer stickyHeader={false}>
      <SignInHeader />
      <LoadingModal isLoading={busy} />
      <SignInFormFields
        id={id}
        setId={setId}
        password={password}
        setPassword={setPassword}
        editableId={!lastUserId}
        onFreeId={freeId}
        onSubmit={submit}
      />
      <View style={styles.ways}>
        <PressArea
          accessibilityRole="link"
          onPress={() => navigation.navigate('FindPasswordPage', { isVelmoraApp: true })}
          style={styles.findPassword}
        >
          <AppText size="body" tone="action">
            {t('Forget_pass')}
          </AppText>
        </PressArea>
        <AppButton
          title={t('Login')}
          type={BUTTON_TYPE.submit}
          size="page"
          lowerCase
          onPress={submit}
          testID="signIn"
        />
        {!lastUserId && (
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
  newAccount: { marginTop: spacing.block },
});
