/*
 * Holds the fields of the registration form and runs its two requests, the check of an ID and the
 * registration. The rules for the fields are in pure functions that take the present state and
 * give the next, while this hook adds the toasts, the requests and the navigation. An ID must have
 * passed its check before a press registers it.
 */
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { failureText } from '@/api/failures';
import type { InputFieldState } from '@/components/fieldState';
import { useLatestState } from '@/components/useLatestState';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { isIdTaken } from './isIdTaken';
import { openEmailStep } from './openEmailStep';
import {
  applyIdCheck,
  blurId,
  blurPassword,
  EMPTY_FORM,
  isComplete,
  type PasswordField,
  typeId,
  typePassword,
} from './registrationFields';
import { submitRegistration } from './submitRegistration';

type FieldName = 'id' | PasswordField;

/** What the registration form holds, and what it does at the user's presses. */
export function useRegistrationForm(
  navigation: NativeStackNavigationProp<Routes, 'RegistrationForm'>,
) {
  const dispatch = useAppDispatch();
  // The setter returns the state it has just made, so blur can read a new error without waiting
  // for a render.
  const [fields, setFields] = useLatestState(EMPTY_FORM);
  const [isChecking, setIsChecking] = useState(false);
  const { busy, start } = useTask();
  /** The ID whose check is under way. Once the user has changed it, the answer is ignored. */
  const asked = useRef<string>(undefined);
  const { id, password } = fields;

  const showFormToast = (message: string) => showMessage(dispatch, message);

  /** Checks a field that loses the focus, and tells the user when it has an error. */
  const blur = (name: FieldName) => {
    const left = setFields((now) => (name === 'id' ? blurId(now) : blurPassword(now, name)));
    const { error } = left[name];
    if (error) showFormToast(error);
    return left;
  };

  // Clearing the asked ID makes a running check unwanted and lets the same ID be asked for again.
  const endCheck = () => {
    asked.current = undefined;
    setIsChecking(false);
  };

  const handleIdChange = (text: string) => {
    endCheck();
    setFields((now) => typeId(now, text));
  };

  const checkIdAvailability = async () => {
    const userId = id.value;
    // A second press while the same ID is being checked sends nothing.
    if (asked.current === userId) return;
    asked.current = userId;
    setIsChecking(true);
    const isWanted = () => asked.current === userId && navigation.isFocused();
    try {
      const isTaken = await isIdTaken(userId);
      // After a change of the ID, a newer check may own the asked ID and the spinner, so a late
      // answer must leave both alone.
      if (!isWanted()) return;
      setFields((now) => applyIdCheck(now, isTaken));
      if (isTaken) showFormToast('ID_Duplicated');
    } catch (error) {
      logFailure('checking an ID', error);
      if (!isWanted()) return;
      showFormToast(failureText(error));
    }
    endCheck();
  };

  const register = async () => {
    const { success, message } = await submitRegistration(dispatch, id.value, password.value);
    if (message) showFormToast(message);
    // The message is shown even if the user has left the form, but a late success must not open
    // the next step over another page.
    if (!success || !navigation.isFocused()) return;
    openEmailStep(navigation, { autoEmailDetection: true, isVelmoraApp: true });
  };

  const handleRegisterPress = () => {
    // At a press the last field keeps the focus, so nothing has checked it yet.
    const left = blur('again');
    // The checks run from the passwords to the ID and stop at the first problem, so one press
    // shows one toast. With good passwords and a valid but unchecked ID, the user sees Check_ID
    // and nothing is sent.
    if (!left.again.isValid || !left.password.isValid) return;
    if (!left.id.isValid) blur('id');
    else if (!left.idChecked) showFormToast('Check_ID');
    else start(register);
  };

  return {
    fields,
    isChecking,
    isBusy: busy,
    isReady: isComplete(fields) && !busy,
    change: (name: FieldName) => (typed: InputFieldState) =>
      setFields((now) =>
        name === 'id' ? { ...now, id: typed } : typePassword(now, name, typed.value),
      ),
    blur,
    handleIdChange,
    checkIdAvailability,
    handleRegisterPress,
  };
}
