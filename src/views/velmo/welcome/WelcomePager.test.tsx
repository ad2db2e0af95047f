import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { gameActions } from '@/store/game/gameActions';
import { store } from '@/store/store';
import WelcomePager from './WelcomePager';

const isGreeted = () => store.getState().statusVelmoReducer.modalWelcome;

async function greet(ticks: number) {
  await act(async () => store.dispatch(gameActions.showWelcome(true)));
  const { unmount } = render(
    <Provider store={store}>
      <WelcomePager />
    </Provider>,
  );
  for (let tick = 0; tick < ticks; tick += 1) {
    fireEvent.press(screen.getByRole('checkbox', { name: "Don't show this again" }));
  }
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  unmount();
}

test('the greeting closes and stores the choice, and lets the player go on if the phone can’t', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  const stored = () => keyValueStore.get(STORAGE_KEYS.WELCOME_AGREEMENT);
  await greet(1);
  expect([isGreeted(), await stored()]).toEqual([false, '1']);
  await greet(2);
  expect([isGreeted(), await stored()]).toEqual([false, '0']);

  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('The phone is full'));
  await greet(1);
  expect([isGreeted(), await stored()]).toEqual([false, '0']);
});
