import { useRef } from 'react';
import { FieldGroup } from '@/components/FieldGroup';
import { FormInputField } from '@/components/FormInputField';
import type { InputFieldState } from '@/components/fieldState';
import type { FieldInput } from '@/components/TextField';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import passwordIcon from '@/static/images/icon/Pass.png';
import idIcon from '@/static/images/icon/Profile.png';

interface SignInFormFieldsProps {
  id: InputFieldState;
  setId: (state: InputFieldState) => void;
  password: InputFieldState;
  setPassword: (state: InputFieldState) => void;
  editableId?: boolean;
  /** The keyboard's own key sends the form. */
  onSubmit: () => void;
}

export function SignInFormFields({
  id,
  setId,
  password,
  setPassword,
  editableId = true,
  onSubmit,
}: SignInFormFieldsProps) {
  const { t } = useTranslation();
  const passwordInput = useRef<FieldInput>(null);
  return (
    <FieldGroup>
      <FormInputField
        testID="signInId"
        valueObj={id}
        setValue={setId}
        placeholder={t('ID')}
        icon={idIcon}
        editable={editableId}
        inputColor={editableId ? undefined : colors.quiet}
        autoComplete="username"
        textContentType="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <FormInputField
        testID="signInPassword"
        ref={passwordInput}
        valueObj={password}
        setValue={setPassword}
        placeholder={t('Password')}
        icon={passwordIcon}
        password
        returnKeyType="go"
        onSubmitEditing={onSubmit}
      />
    </FieldGroup>
  );
}
