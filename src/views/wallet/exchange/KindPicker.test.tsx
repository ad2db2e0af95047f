/*
 * Checks that the back key closes the list before it leaves the page, and that the list opens
 * right below the picker in both directions of reading. Every test starts with an open list,
 * because `beforeEach` fakes the measurement, renders the page and presses the picker.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter, Modal, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { switchLanguage } from '@/locales/switchLanguage';
import { useBackKey } from '@/platform/useBackKey';
import { KindPicker } from './KindPicker';

const leavePage = jest.fn(() => true);
const choose = jest.fn();

function Page() {
  useBackKey(leavePage);
  return <KindPicker label="From" kind="sKova" options={['aKova', 'Zibu']} choose={choose} />;
}

/** The picker stands at the left of a page, below its header. */
const PLACE = { left: 34, top: 172, width: 110 };

const METRICS = {
  frame: { x: 0, y: 0, width: 750, height: 1334 },
  insets: { top: 24, bottom: 48, left: 0, right: 0 },
};

beforeEach(() => {
  // The picker opens inside the callback of `measure`, so without an answer here the list would
  // stay closed. The last two numbers are its place in the window.
  jest
    .mocked(View.prototype.measure)
    .mockImplementation((tell) => tell(0, 20, PLACE.width, 44, PLACE.left, PLACE.top));
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Page />
    </SafeAreaProvider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'From: sKova' }));
});

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

it('is closed by the back key, which leaves the page only after that', () => {
  pressBack();
  expect(screen.getByRole('button', { name: 'From: sKova' })).toBeCollapsed();
  expect(leavePage).not.toHaveBeenCalled();
  pressBack();
  expect(leavePage).toHaveBeenCalledTimes(1);
});

/**
 * In Arabic `start` counts from the right edge: 750 - 110 - 34 = 606.
 */
const SIDES = [
  { language: 'ar', start: 750 - 110 - 34 },
  { language: 'en', start: 34 },
] as const;
it.each(SIDES)(
  'opens its list below itself, in a window that holds all of it ($language)',
  async (row) => {
    // The list is already open here, so its place has to follow the new direction.
    await act(async () => switchLanguage(row.language));
    const window = screen.UNSAFE_getByType(Modal);
    const list = within(window).getByTestId('kindList');
    // The top is 172 + 44 + 4 = 220, just under the picker, and the bottom is 48 + 18 = 66, above
    // the inset.
    expect(list).toHaveStyle({ start: row.start, top: 172 + 44 + 4, bottom: 48 + 18 });
    fireEvent.press(within(list).getByRole('menuitem', { name: 'Zibu' }));
    expect(choose).toHaveBeenCalledWith('Zibu');
  },
);
