import { render, screen, within } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { AppText } from './AppText';
import { DialogCard } from './ConfirmDialog';

test.each([
  ['of the usual size, the buttons stay in sight', 1, 0],
  ['that are enlarged, the buttons come after the last warning', 2, 1],
])('with texts %s', (_, fontScale, scrolled) => {
  Dimensions.set({ window: { width: 360, height: 760, scale: 3, fontScale } });
  render(
    <DialogCard buttons={{ confirm: { text: 'Send', onPress: jest.fn() } }}>
      <AppText>Coins that are sent can't be taken back.</AppText>
    </DialogCard>,
  );
  expect(screen.getByRole('button', { name: 'Send' })).toBeVisible();
  const text = within(screen.UNSAFE_getByType(ScrollView));
  expect(text.queryAllByRole('button')).toHaveLength(scrolled);
});
