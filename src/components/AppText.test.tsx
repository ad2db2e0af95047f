import { act, render, screen } from '@testing-library/react-native';
import { fontFamily } from '@/config/theme';
import { switchLanguage } from '@/locales/switchLanguage';
import { announce } from '@/platform/announce';
import { AnnouncedText } from './AnnouncedText';
import { AppText } from './AppText';

jest.mock('@/platform/announce');

it('stays the same text when it gets a spoken form, and clears that when it loses it', () => {
  render(<AppText testID="balance">-</AppText>);
  const balance = screen.getByTestId('balance');
  for (const [text, label] of [
    ['5ϟ', '5 Kova'],
    // Android would go on telling the last label if there were none.
    ['Closed', ''],
    ['6ϟ', '6 Kova'],
  ]) {
    screen.rerender(<AppText testID="balance">{text}</AppText>);
    expect(balance).toHaveProp('accessibilityLabel', label);
  }
});

it('draws the signs of the coins in our own font, also where the words have another', async () => {
  await switchLanguage('vi');
  render(<AppText>Phí: {5}ϟ</AppText>);
  expect(screen.getByText('ϟ')).toHaveStyle({ fontFamily });
  expect(screen.getByText('Phí: 5ϟ')).not.toHaveStyle({ fontFamily });
  expect(screen.getByLabelText('Phí: 5 Kova')).toBeOnTheScreen();
});

it('tells news as it appears and as it changes, once each', () => {
  render(<AnnouncedText>5ϟ sent</AnnouncedText>);
  screen.rerender(<AnnouncedText tone="action">5ϟ sent</AnnouncedText>);
  screen.rerender(<AnnouncedText>No answer</AnnouncedText>);
  expect(jest.mocked(announce).mock.calls).toEqual([['5 Kova sent'], ['No answer']]);
});

describe('in capitals', () => {
  const title = (text: string) => <AppText style={{ textTransform: 'uppercase' }}>{text}</AppText>;
  afterEach(async () => {
    jest.restoreAllMocks();
    await act(() => switchLanguage('en'));
  });

  it('keeps the letters of names in Turkish, which has a capital of its own for the i', async () => {
    await switchLanguage('tr');
    render(title('Trelping iste'));
    expect(screen.getByText('TRELPING İSTE')).toBeOnTheScreen();
    screen.rerender(<AppText>Trelping iste</AppText>);
    expect(screen.getByText('Trelping iste')).toBeOnTheScreen();
  });

  it('follows the language of the app on a Turkish phone', () => {
    const { toLocaleUpperCase } = String.prototype;
    jest.spyOn(String.prototype, 'toLocaleUpperCase').mockImplementation(function (
      this: string,
      tag = 'tr',
    ) {
      return toLocaleUpperCase.call(this, tag);
    });
    render(title('Sign in'));
    expect(screen.getByText('SIGN IN')).toBeOnTheScreen();
  });
});
