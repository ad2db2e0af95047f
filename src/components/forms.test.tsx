/*
 * Tests the button and the two text inputs of forms through what a user or a screen reader meets:
 * roles, names, enabled state and events. The look is compared as a whole, so the tests don't
 * depend on certain colours or sizes.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { FormInputField } from './FormInputField';
import { EMPTY_FIELD, type InputFieldState } from './fieldState';
import { IconTextInput } from './IconTextInput';

describe('AppButton', () => {
  it.each([BUTTON_TYPE.submit, BUTTON_TYPE.cancel])(
    'reacts to a press with the type %s',
    async (type) => {
      const onPress = jest.fn();
      render(<AppButton title="Go on" type={type} onPress={onPress} testID="go" />);
      await userEvent.press(screen.getByRole('button', { name: 'Go on' }));
      expect(onPress).toHaveBeenCalledTimes(1);
      expect(screen.getByTestId('go')).toBeEnabled();
    },
  );

  // A button without a type counts as disabled, so a form has to enable it by giving one.
  it.each([BUTTON_TYPE.disabled, undefined])('ignores a press with the type %s', async (type) => {
    const onPress = jest.fn();
    render(<AppButton title="Go on" type={type} onPress={onPress} />);
    const button = screen.getByRole('button', { name: 'Go on' });
    await userEvent.press(button);
    expect(onPress).not.toHaveBeenCalled();
    expect(button).toBeDisabled();
  });
});

const noop = () => {};

// The elements stand in an array, hence the keys. Both inputs get the same `testID`, so one test
// body serves them.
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
  // The rendered tree with its styles as one string, so that any visible change counts.
  const look = () => JSON.stringify(screen.toJSON());
  const atRest = look();
  fireEvent(screen.getByTestId('it'), 'focus');
  expect(look()).not.toBe(atRest);
  fireEvent(screen.getByTestId('it'), 'blur');
  // Leaving the field must restore exactly the first look.
  expect(look()).toBe(atRest);
});

describe('IconTextInput', () => {
  // Renders the input with the value "a", unless the test overrides it, and returns the handler so
  // that its calls can be checked.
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
    // `screen` refers to the latest render, so the tick of the first one isn't found here.
    show({ error: 'Too short' });
    expect(screen.queryByRole('image')).toBeNull();
  });

  it('calls `onEndEditing` without arguments', () => {
    const onEndEditing = show({});
    fireEvent(screen.getByLabelText('E-mail'), 'endEditing', { nativeEvent: { text: 'a' } });
    // One call with an empty list of arguments: the event must not reach the handler.
    expect(onEndEditing.mock.calls).toEqual([[]]);
  });
});
