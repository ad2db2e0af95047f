import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormInputField } from './FormInputField';
import { EMPTY_FIELD, type InputFieldState } from './fieldState';
import { IconTextInput } from './IconTextInput';
import { TextField } from './TextField';

const noop = () => {};

it.each([
  ['FormInputField', <FormInputField key={1} valueObj={EMPTY_FIELD} setValue={noop} testID="it" />],
  [
    'IconTextInput',
    <IconTextInput
      key={2}
      value={EMPTY_FIELD}
      onChangeText={noop}
      onEndEditing={noop}
      testID="it"
    />,
  ],
])('%s looks different while it is typed into', (_, field) => {
  render(field);
  const look = () => JSON.stringify(screen.toJSON());
  const atRest = look();
  fireEvent(screen.getByTestId('it'), 'focus');
  expect(look()).not.toBe(atRest);
  fireEvent(screen.getByTestId('it'), 'blur');
  expect(look()).toBe(atRest);
});

it('a field with an example in it keeps its own name', () => {
  render(<TextField value="5" onChangeText={noop} placeholder="0" accessibilityLabel="Amount" />);
  // Android tells the placeholder of a field with a text, but not its label.
  expect(screen.getByLabelText('Amount').props.placeholder).toBe('Amount');
});

const show = (value: Partial<InputFieldState>, onEndEditing = jest.fn()) => {
  render(
    <IconTextInput
      value={{ ...EMPTY_FIELD, value: 'a', ...value }}
      placeholder="E-mail"
      onChangeText={jest.fn()}
      onEndEditing={onEndEditing}
    />,
  );
  return onEndEditing;
};

it('ticks a good value, and no other', () => {
  show({ isValid: true });
  expect(screen.getByRole('image')).toBeVisible();
  show({ error: 'Too short' });
  expect(screen.queryByRole('image')).toBeNull();
});

it('calls `onEndEditing` without arguments', () => {
  const onEndEditing = show({});
  fireEvent(screen.getByLabelText('E-mail'), 'endEditing', { nativeEvent: { text: 'a' } });
  expect(onEndEditing.mock.calls).toEqual([[]]);
});
