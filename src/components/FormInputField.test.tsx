import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/config/theme';
import { announce } from '@/platform/announce';
import { FormInputField, R_TYPE_CHECK, R_TYPE_CONFIRM } from './FormInputField';
import { EMPTY_FIELD, type InputFieldState } from './fieldState';

jest.mock('@/platform/announce');

type Props = Partial<ComponentProps<typeof FormInputField>>;

interface PageProps extends Props {
  start: InputFieldState;
  states: InputFieldState[];
}

function Page({ start, states, ...props }: PageProps) {
  const [state, setState] = useState(start);
  const keep = (next: InputFieldState) => {
    states.push(next);
    setState(next);
  };
  return <FormInputField testID="field" {...props} valueObj={state} setValue={keep} />;
}

/** Returns a list that collects every state which the field passes to its page. */
function show({ valueObj = EMPTY_FIELD, ...props }: Props = {}) {
  const states: InputFieldState[] = [];
  render(<Page {...props} start={valueObj} states={states} />);
  return states;
}

const field = () => screen.getByTestId('field');
const colorOfText = () => StyleSheet.flatten(field().props.style).color;

it('removes the error with the first changed character', () => {
  const onChange = jest.fn();
  const states = show({ valueObj: { value: 'ab', error: 'short', isValid: false }, onChange });
  fireEvent.changeText(field(), 'abc');
  expect(states).toEqual([{ value: 'abc', error: '', isValid: false }]);
  expect(onChange).toHaveBeenCalledWith('abc');
});

it('tells a screen reader its name beside the text, and its error until the text changes', () => {
  const valueObj = { value: 'ab', error: 'Validate_pw.not_match', isValid: false };
  show({ valueObj, placeholder: 'Password' });
  // Android tells the placeholder and the hint of a field with a text, but not its label.
  expect(field().props).toMatchObject({
    placeholder: 'Password',
    accessibilityHint: 'Password does not match',
  });
  fireEvent.changeText(field(), 'abc');
  expect(field().props.placeholder).toBe('Password');
  expect(field().props.accessibilityHint).toBeUndefined();
});

it('keeps blanks out of a password', () => {
  const onChange = jest.fn();
  const states = show({ password: true, onChange });
  fireEvent.changeText(field(), ' my pass1 ');
  expect(states).toEqual([{ value: 'mypass1', error: '', isValid: false }]);
  expect(onChange).toHaveBeenCalledWith(' my pass1 ');
});

it('has no button that shows the password', () => {
  show({ password: true });
  expect(field().props.secureTextEntry).toBe(true);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});

it('has no check button beside a text that can’t be edited', () => {
  show({ editable: false, r_type: R_TYPE_CHECK, r_title: 'Check' });
  expect(screen.queryByText('Check')).toBeNull();
  expect(colorOfText()).toBe(colors.danger);
});

it.each([
  { checked: false, isValid: false, error: '', title: 'Check', pressed: 0 },
  { checked: false, isValid: true, error: '', title: 'Check', pressed: 1 },
  { checked: true, isValid: false, error: 'taken', title: 'X', pressed: 0 },
  { checked: true, isValid: true, error: '', title: 'V', pressed: 0 },
  { checked: true, isValid: false, error: '', title: 'Check', pressed: 0 },
])('the check button shows $title with $checked, $isValid and "$error"', async (state) => {
  const toggleRight = jest.fn();
  const { checked, title, pressed, ...valueObj } = state;
  show({
    valueObj: { value: 'alice', ...valueObj },
    r_type: R_TYPE_CHECK,
    r_title: 'Check',
    checked,
    toggleRight,
  });
  await userEvent.press(screen.getByText(title));
  expect(toggleRight).toHaveBeenCalledTimes(pressed);
  // The page tells a failed check itself.
  expect(jest.mocked(announce).mock.calls).toEqual(title === 'V' ? [['Verified']] : []);
});

it.each([
  { value: 'secret12', password: 'secret12', mark: 'Verified' },
  { value: 'secret12', password: 'secret13', mark: 'Password does not match' },
  { value: 'short12', password: 'short12', mark: 'Password does not match' },
  { value: 'secret12', password: undefined, mark: 'Password does not match' },
])('compares "$value" with the password "$password": $mark', ({ value, password, mark }) => {
  const state = (text: string) => ({ ...EMPTY_FIELD, value: text });
  show({
    valueObj: state(value),
    passwordObj: password === undefined ? undefined : state(password),
    r_type: R_TYPE_CONFIRM,
  });
  expect(screen.getByRole('image', { name: mark })).toBeVisible();
});

it('says nothing about a password that has not been repeated yet', () => {
  show({ valueObj: EMPTY_FIELD, passwordObj: EMPTY_FIELD, r_type: R_TYPE_CONFIRM });
  expect(screen.queryByRole('image')).toBeNull();
});
