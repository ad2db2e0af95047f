import { render, screen } from '@testing-library/react-native';
import { fontFamily } from '@/config/theme';
import { switchLanguage } from '@/locales/switchLanguage';
import { announce } from '@/platform/announce';
import { AnnouncedText } from './AnnouncedText';
import { AppText } from './AppText';

jest.mock('@/platform/announce');

it('is another text once it has lost its spoken form, since Android would go on telling that', () => {
  render(<AppText>5ϟ</AppText>);
  const balance = screen.getByLabelText('5 Kova');
  screen.rerender(<AppText>6ϟ</AppText>);
  expect(balance).toBeOnTheScreen();
  screen.rerender(<AppText>Closed</AppText>);
  expect(balance).not.toBeOnTheScreen();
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
