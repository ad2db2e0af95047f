import { render, screen, userEvent } from '@testing-library/react-native';
import { AppButton, BUTTON_TYPE } from './AppButton';

it.each([BUTTON_TYPE.submit, BUTTON_TYPE.cancel])(
  'a button of the type %s reacts to a press',
  async (type) => {
    const onPress = jest.fn();
    render(<AppButton title="Go on" type={type} onPress={onPress} testID="go" />);
    await userEvent.press(screen.getByRole('button', { name: 'Go on' }));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId('go')).toBeEnabled();
  },
);

it.each([BUTTON_TYPE.disabled, undefined])(
  'a button of the type %s ignores a press',
  async (type) => {
    const onPress = jest.fn();
    render(<AppButton title="Go on" type={type} onPress={onPress} />);
    const button = screen.getByRole('button', { name: 'Go on' });
    await userEvent.press(button);
    expect(onPress).not.toHaveBeenCalled();
    expect(button).toBeDisabled();
  },
);
