import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { loadPageAnew } from '@/platform/loadPageAnew';
import { lazyScreen } from './lazyScreen';

jest.mock('@/platform/loadPageAnew');

const Waiting = () => <Text>waiting</Text>;
const Page = ({ name }: { name: string }) => <Text>{name}</Text>;

test('a screen shows once its code has loaded, or at once if it was loaded before', async () => {
  const Ahead = lazyScreen(async () => ({ default: Page }), Waiting);
  render(<Ahead name="one" />);
  expect(screen.getByText('waiting')).toBeVisible();
  expect(await screen.findByText('one')).toBeVisible();

  await Ahead.preload();
  render(<Ahead name="two" />);
  expect(screen.getByText('two')).toBeVisible();
});

test('while the code takes long, a screen reader hears that the app is at work', async () => {
  const Slow = lazyScreen(() => new Promise<never>(() => {}));
  render(<Slow />);
  expect(await screen.findByRole('progressbar', { name: 'Processing' })).toBeVisible();
});

test('code that did not load is requested again, after a while and when the screen opens', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  const load = jest.fn(async () => ({ default: Page }));
  load.mockRejectedValueOnce(new Error('No connection'));
  const Page2 = lazyScreen(load, Waiting);
  load.mockRejectedValueOnce(new Error('No connection'));
  const { unmount } = render(<Page2 name="one" />);
  await waitFor(() => expect(load).toHaveBeenCalledTimes(1));
  unmount();
  render(<Page2 name="one" />);
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  expect(screen.getByText('waiting')).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText('one')).toBeVisible();
  expect(load).toHaveBeenCalledTimes(3);
  expect(loadPageAnew).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('when a second try fails too, the page loads anew, unless the user has left the screen', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  const load = jest.fn<Promise<{ default: typeof Waiting }>, []>();
  load.mockRejectedValue(new Error('Not found'));
  const Gone = lazyScreen(load);
  const { unmount } = render(<Gone />);
  await act(() => jest.advanceTimersByTimeAsync(2999));
  expect(loadPageAnew).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(loadPageAnew).toHaveBeenCalledTimes(1);
  let fail = () => {};
  load.mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('Not found'));
      }),
  );
  await act(() => jest.advanceTimersByTimeAsync(3000));
  unmount();
  fail();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(loadPageAnew).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
