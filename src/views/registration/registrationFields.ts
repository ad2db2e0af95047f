import { EMPTY_FIELD, type InputFieldState, judged } from '@/components/FormInputField';
import { validatePassword } from '@/rules/passwordRules';
import { validateUserId } from '@/rules/userIdRules';

/** What the registration form holds, and how it judges it. */
export interface RegistrationFields {
  id: InputFieldState;
  password: InputFieldState;
  again: InputFieldState;
  /** Whether the service has said if the ID is free. */
  idChecked: boolean;
}

export const NOTHING_TYPED: RegistrationFields = {
  id: EMPTY_FIELD,
  password: EMPTY_FIELD,
  again: EMPTY_FIELD,
  idChecked: false,
};

/** The ID is written in small letters, whatever the keyboard gives. */
export function typeId(fields: RegistrationFields, text: string): RegistrationFields {
  const value = text.toLowerCase();
  const isValid = !validateUserId(value);
  return { ...fields, id: { value, error: '', isValid }, idChecked: !isValid && fields.idChecked };
}

export function leaveId(fields: RegistrationFields): RegistrationFields {
  if (!fields.id.value) return fields;
  const id = judged(fields.id, validateUserId(fields.id.value));
  return { ...fields, id, idChecked: id.isValid && fields.idChecked };
}

export const answerId = (fields: RegistrationFields, isTaken: boolean): RegistrationFields => ({
  ...fields,
  id: judged(fields.id, isTaken ? 'ID_Duplicated' : ''),
  idChecked: true,
});

export type PasswordField = 'password' | 'again';

/** The field just left is the one to blame when the two differ. */
export function leavePassword(fields: RegistrationFields, name: PasswordField): RegistrationFields {
  const field = fields[name];
  const twinName = name === 'password' ? 'again' : 'password';
  const twin = fields[twinName];
  if (!field.value) return fields;
  const broken = validatePassword(field.value);
  if (broken.length) return { ...fields, [name]: judged(field, broken) };
  if (!twin.value) return { ...fields, [name]: judged(field, '') };
  if (twin.value !== field.value) {
    return { ...fields, [name]: judged(field, 'Validate_pw.not_match') };
  }
  return { ...fields, [name]: judged(field, ''), [twinName]: judged(twin, '') };
}

/** What to tell the user of a field; every broken rule for passwords stands in one text. */
export const errorText = ({ error }: InputFieldState): string =>
  typeof error === 'string' ? error : error.length ? 'invvalid_pass' : '';

export const isComplete = ({ id, password, again, idChecked }: RegistrationFields): boolean =>
  idChecked &&
  id.value !== '' &&
  password.value !== '' &&
  password.value === again.value &&
  [id, password, again].every(({ error }) => !error.length);
