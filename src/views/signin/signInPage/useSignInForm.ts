import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { CODE_PROFILE_INCOMPLETE, LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
import { EMPTY_FIELD } from '@/components/fieldState';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { getToken } from '@/helpers/user/pushToken';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { splashActions } from '@/store/actionCreators';
import { showMessage } from '@/store/feedback';
import { cleanUserId, makeCredentials } from './credentials';
import { loadSignIn } from './loadSignIn';
import { askForProfile, PROFILE_COMPLETION_TYPE } from './profileCompletion';
import { useReturningUser } from './useReturningUser';

/** The fields of the sign-in page, and the sign-in with what the user has typed. */
export function useSignInForm(navigation: NativeStackNavigationProp<Routes, 'SignInPage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const { lastUserId, notice, forget, endAttempt } = useReturningUser();
  const [id, setId] = useState({ ...EMPTY_FIELD, value: lastUserId ?? '' });
  const [password, setPassword] = useState(EMPTY_FIELD);
  const { busy, start } = useTask();

  const onFreeId = () => {
    forget();
    setId(EMPTY_FIELD);
  };

  const findPassword = () => {
    // Somebody has signed in here and gone back. With an ID that can be typed, the next page must not insist on theirs.
    if (!lastUserId && account.userId) forget();
    // It won't be right any more when the user comes back with a new one.
    setPassword(EMPTY_FIELD);
    navigation.navigate('FindPasswordPage', { isVelmoraApp: true });
  };

  const submit = async () => {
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
  const onSubmit = () =>
    start(() => submit().catch(() => showMessage(dispatch, generalErrorText(t))));

  const editableId = !lastUserId;
  return {
    busy,
    notice,
    findPassword,
    fields: { id, setId, password, setPassword, editableId, onFreeId, onSubmit },
  };
}
