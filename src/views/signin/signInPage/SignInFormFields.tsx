import { useRef } from 'react';
import { FieldGroup } from '@/components/FieldGroup';
import { FormInputField } from '@/components/FormInputField';
import type { InputFieldState } from '@/components/fieldState';
import { IconButton } from '@/components/IconButton';
import type { FieldInput } from '@/components/TextField';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import crossIcon from '@/static/images/icon/close-notice.png';
import passwordIcon from '@/static/images/icon/Pass.png';
import idIcon from '@/static/images/icon/Profile.png';

const CROSS = { source: crossIcon, width: 14, height: 14 };

interface SignInFormFieldsProps {
  id: InputFieldState;
  setId: (state: InputFieldState) => void;
  password: InputFieldState;
  setPassword: (state: InputFieldState) => void;
  editableId?: boolean;
  /** Called by the cross in the field, when somebody else wants to sign in. */
  onFreeId: () => void;
  /** The keyboard's key below the password signs in too. */
  onSubmit: () => void;
}

export function SignInFormFields({
  id,
  setId,
  password,
  setPassword,
  editableId = true,
  onFreeId,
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
      >
        {!editableId && (
          <IconButton {...CROSS} label={t('stPincodeBtnChange1')} onPress={onFreeId} />
        )}
      </FormInputField>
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
