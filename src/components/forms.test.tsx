import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { IconTextInput, type InputFieldState } from './IconTextInput';

describe('AppButton', () => {
  it.each([BUTTON_TYPE.submit, BUTTON_TYPE.cancel])(
    'answers a press in the %s look',
    async (type) => {
      const onPress = jest.fn();
      render(<AppButton title="Go on" type={type} onPress={onPress} testID="go" />);
      await userEvent.press(screen.getByRole('button', { name: 'Go on' }));
      expect(onPress).toHaveBeenCalledTimes(1);
      expect(screen.getByTestId('go')).toBeEnabled();
    },
  );

  it.each([BUTTON_TYPE.disabled, undefined])('takes no press in the look %s', async (type) => {
    const onPress = jest.fn();
    render(<AppButton title="Go on" type={type} onPress={onPress} />);
    const button = screen.getByRole('button', { name: 'Go on' });
    await userEvent.press(button);
    expect(onPress).not.toHaveBeenCalled();
    expect(button).toBeDisabled();
  });
});

describe('IconTextInput', () => {
  const show = (value: Partial<InputFieldState>, onEndEditing = jest.fn()) => {
    render(
      <IconTextInput
        value={{ value: 'a', error: '', ...value }}
        placeholder="E-mail"
        onChangeText={jest.fn()}
        onEndEditing={onEndEditing}
      />,
    );
    return onEndEditing;
  };

  it.each([{ isValid: true }, { isvalid: true }])('marks a field with %j as checked', (state) => {
    show(state);
    expect(screen.getByRole('image')).toBeVisible();
  });

  it('marks no other field', () => {
    show({ error: ['Too short'] });
    expect(screen.queryByRole('image')).toBeNull();
  });

  it('tells its screen that editing has ended, and nothing else', () => {
    const onEndEditing = show({});
    fireEvent(screen.getByLabelText('E-mail'), 'endEditing', { nativeEvent: { text: 'a' } });
    expect(onEndEditing.mock.calls).toEqual([[]]);
  });
});
