import { checkedField, EMPTY_FIELD, type InputFieldState, typing } from '@/components/fieldState';
import { PASSWORD_MISMATCH, passwordError } from '@/rules/passwordRules';
import { validateUserId } from '@/rules/userIdRules';

/** The state of the registration form. The functions below give the next one. */
export interface RegistrationFields {
  id: InputFieldState;
  password: InputFieldState;
  again: InputFieldState;
  /** The service has answered whether the ID is free or taken. */
  idChecked: boolean;
}

export const EMPTY_FORM: RegistrationFields = {
  id: EMPTY_FIELD,
  password: EMPTY_FIELD,
  again: EMPTY_FIELD,
  idChecked: false,
};

/** The service knows IDs in small letters only, whatever the keyboard gives. */
export function typeId(fields: RegistrationFields, text: string): RegistrationFields {
  const value = text.toLowerCase();
  const isValid = !validateUserId(value);
  return { ...fields, id: { value, error: '', isValid }, idChecked: !isValid && fields.idChecked };
}

/** The ID loses the focus. An error that it already has stays until the ID is changed. */
export function blurId(fields: RegistrationFields): RegistrationFields {
  if (!fields.id.value || fields.id.error) return fields;
  const id = checkedField(fields.id, validateUserId(fields.id.value));
  return { ...fields, id, idChecked: id.isValid && fields.idChecked };
}

export const applyIdCheck = (fields: RegistrationFields, isTaken: boolean): RegistrationFields => ({
  ...fields,
  id: checkedField(fields.id, isTaken ? 'ID_Duplicated' : ''),
  idChecked: true,
});

export type PasswordField = 'password' | 'again';

const OTHER = { password: 'again', again: 'password' } as const;

/** One of the two passwords is typed. Once they are the same, neither is said to differ any more. */
export function typePassword(
  fields: RegistrationFields,
  name: PasswordField,
  value: string,
): RegistrationFields {
  const other = fields[OTHER[name]];
  const agrees = other.error === PASSWORD_MISMATCH && other.value === value;
  return { ...fields, [name]: typing(value), ...(agrees && { [OTHER[name]]: typing(value) }) };
}

/** One of the two passwords loses the focus: when they differ, the error goes to that one. */
export function blurPassword(fields: RegistrationFields, name: PasswordField): RegistrationFields {
  const field = fields[name];
  const other = fields[OTHER[name]];
  if (!field.value) return fields;
  const differs = other.value !== '' && other.value !== field.value;
  const error = passwordError(field.value) || (differs ? PASSWORD_MISMATCH : '');
  const left = { ...fields, [name]: checkedField(field, error) };
  return other.value && !error ? { ...left, [OTHER[name]]: checkedField(other) } : left;
}

export const isComplete = ({ id, password, again, idChecked }: RegistrationFields): boolean =>
  idChecked &&
  id.value !== '' &&
  password.value !== '' &&
  password.value === again.value &&
  [id, password, again].every(({ error }) => !error);
