/*
 * Checks the message of the reward window and the way the entry to the lucky box behaves over
 * time. The second test uses the real store and a fake clock: offer changes whether a box is
 * available, pass lets seconds go by, and the number of storage reads shows whether the entry is
 * still waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { REWARD_KOVA_01, REWARD_LAND, REWARD_SCORE_5 } from '@/config/ecosystemConstants';
import { LUCKY_BOX_INTERVAL, luckyBoxRewardViews } from '@/config/luckyBoxRewards';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { i18n } from '@/locales/i18n';
import { adRewardActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { LuckyBoxEntry } from './LuckyBoxEntry';
import { LuckyBoxRewardModal } from './LuckyBoxRewardModal';

// The pattern has to match across the parts that the window puts together, with the amount in the
// middle. The last one ends in $, so nothing may follow the coupon.
test.each([
  [REWARD_KOVA_01, /^You will receive 0.1ϟ Gems as a gift/],
  [REWARD_SCORE_5, /^You will receive 5 attendance score/],
  [REWARD_LAND, /^You will receive 1 Orbisfeld Coupon$/],
])('the message tells what was won: reward %i', (won, message) => {
  const receive = jest.fn();
  const reward = luckyBoxRewardViews(i18n.t)[won];
  if (!reward) throw new Error('There is no such reward');
  render(<LuckyBoxRewardModal isRewarded reward={reward} onReceiveItem={receive} />);
  expect(screen.getByText(message)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Get gift' }));
  expect(receive).toHaveBeenCalledTimes(1);
});

const offer = (isAvailable: boolean) =>
  act(async () => {
    store.dispatch(adRewardActions.loadedRewardsIron({ luckyBox: { isAvailable } }));
  });
/**
 * Moves the clock in steps of one second, each in its own act, so that React can render and start
 * new timers between the steps.
 */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
}

test('the entry leads to a box while there is one, and else follows the wait for the next', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  // The stamp is written after the fake clock has started, so that it and the entry's later looks
  // use the same time. The wait thus begins at its full length.
  await keyValueStore.set(STORAGE_KEYS.LUCKY_BOX_STAMP, String(Date.now()));
  const read = jest.spyOn(keyValueStore, 'get');
  const navigate = jest.fn();
  render(
    <Provider store={store}>
      <LuckyBoxEntry navigation={{ navigate }} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenLastCalledWith('Referral');

  // One look every 3 s, until the wait is over.
  await pass(90);
  expect(read).toHaveBeenCalledTimes(LUCKY_BOX_INTERVAL / 3000);

  await offer(true);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenLastCalledWith('LuckyBoxGuide');
  // The count starts again at zero. The queued error stays unused while a box is on offer, because
  // nothing is read then, and so it hits the first read after the offer ends.
  read.mockClear().mockRejectedValueOnce(new Error('The storage is busy'));
  await pass(10);
  expect(read).not.toHaveBeenCalled();

  await offer(false);
  await pass(10);
  // The first of these reads fails. The second shows that one failure doesn't stop the entry from
  // looking again.
  expect(read).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
