import { useState } from 'react';
import { isInputRefused, refusalOf } from '@/api/failures';
import { changePassword } from '@/api/passwordResetApi';
import {
  blurConfirmation,
  blurFirst,
  EMPTY_CONFIRMED_FIELD,
  isPasswordConfirmed,
} from '@/components/confirmedField';
import { checkedField, EMPTY_FIELD, type InputFieldState, typing } from '@/components/fieldState';
import { useAutoAdvance } from '@/components/useAutoAdvance';
import { colors } from '@/config/theme';
import { PASSWORD_MISMATCH, passwordError } from '@/rules/passwordRules';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { storeHasPassword, useHasPassword } from './hasPassword';
import { usePasswordTask } from './usePasswordTask';

/** What the user types into the form, and the change of the password, after which `openNext` follows. */
export function usePasswordForm(openNext: () => void) {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const [old, setOld] = useState(EMPTY_FIELD);
  const [fresh, setFresh] = useState(EMPTY_CONFIRMED_FIELD);
  const [isChanged, setIsChanged] = useState(false);
  const { busy, start } = usePasswordTask();
  // After the user's change this page only waits to close, and asks for nothing more.
  const asksOld = useHasPassword(busy || isChanged);
  const { first, confirmation } = fresh;

  useAutoAdvance(isChanged, openNext);

  const submit = async () => {
    try {
      await changePassword(userId, token, first.value, asksOld ? old.value : '');
      await storeHasPassword();
      showMessage(dispatch, 'pincodeReqSc', colors.action);
      setIsChanged(true);
    } catch (failure) {
      showRequestError(dispatch, failure);
      // The form itself has checked the new password, so the refusal is about the old one.
      const refuse = (now: InputFieldState) =>
        now.value === old.value ? checkedField(now, refusalOf(failure)) : now;
      if (isInputRefused(failure)) setOld(refuse);
    }
  };

  return {
    /** Only for a user who has a password already. */
    old: asksOld && {
      value: old,
      onChangeText: (text: string) => setOld(typing(text)),
      // What is refused stays so until it is changed.
      onEndEditing: () =>
        setOld((now) => (now.error ? now : checkedField(now, passwordError(now.value)))),
    },
    first: {
      value: first,
      onChangeText: (text: string) => setFresh((now) => ({ ...now, first: typing(text) })),
      onEndEditing: () =>
        setFresh((now) => blurFirst(now, passwordError(now.first.value), PASSWORD_MISMATCH)),
    },
    confirmation: {
      value: confirmation,
      onChangeText: (text: string) => setFresh((now) => ({ ...now, confirmation: typing(text) })),
      onEndEditing: () =>
        setFresh((now) => (now.first.isValid ? blurConfirmation(now, PASSWORD_MISMATCH) : now)),
    },
    error: first.error || (asksOld && old.error) || (confirmation.value && confirmation.error),
    submit: {
      onPress: () => start(submit),
      ready: isPasswordConfirmed(fresh) && !(asksOld && passwordError(old.value)) && !isChanged,
      busy,
    },
  };
}
