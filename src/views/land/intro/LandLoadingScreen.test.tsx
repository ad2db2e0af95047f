import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { store } from '@/store/store';
import { ensureMapSettingDefaults } from './ensureMapSettingDefaults';
import LandLoadingScreen from './LandLoadingScreen';

/** In short steps, since the screen is only drawn again after each of them. */
async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= 250) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 250)));
  }
}

const show = (loadingDone: () => void) =>
  render(
    <Provider store={store}>
      <LandLoadingScreen loadingDone={loadingDone} />
    </Provider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the intro ends once, one step after its bar is full, and never after it was left', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.7);
  const done = jest.fn();
  const { unmount } = show(done);
  await pass(1499);
  expect(done).not.toHaveBeenCalled();
  await pass(1);
  expect(done).toHaveBeenCalledTimes(1);
  await pass(2000);
  expect(done).toHaveBeenCalledTimes(1);
  unmount();

  const left = jest.fn();
  const second = show(left);
  await pass(1200);
  second.unmount();
  await pass(2000);
  expect(left).not.toHaveBeenCalled();
});

const { STORED_NUMBER_SHOW_TEXT: FILTER, STORED_COLOR_MARKER_MINE: COLOR } = STORAGE_KEYS;

test.each([
  ['missing ones', {}, ['4090', '#3CE0B4']],
  ['unusable ones', { [FILTER]: '', [COLOR]: 'pink' }, ['4090', '#3CE0B4']],
  ['the user’s own', { [FILTER]: '0', [COLOR]: '#FFC857' }, ['0', '#FFC857']],
])('the map finds settings that it can use in place of %s', async (_, stored, expected) => {
  await keyValueStore.removeMany([FILTER, COLOR]);
  for (const [key, text] of Object.entries(stored)) await keyValueStore.set(key, text);
  await ensureMapSettingDefaults();
  expect([await keyValueStore.get(FILTER), await keyValueStore.get(COLOR)]).toEqual(expected);
});
