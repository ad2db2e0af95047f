import { fireEvent, render, screen } from '@testing-library/react-native';
import { KeyRow } from './KeyRow';

it('shows a private key at a press, in place of the button and its label', () => {
  render(<KeyRow title="Private key" value="5Kabc" isSecret />);
  expect(screen.queryByText('5Kabc')).toBeNull();
  const button = screen.getByRole('button', { name: 'View more: Private key' });
  fireEvent.press(button);
  expect(screen.getByText('5Kabc')).toBeVisible();
  // Android keeps a label once it is set, and tells it in place of the texts inside.
  expect(button).not.toBeOnTheScreen();
});
