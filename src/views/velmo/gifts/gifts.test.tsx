/*
 * Runs the gift's way through the store on a game screen: from an available advertisement to the
 * list of odds, and from a reported reward to the request for a new balance.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { gameActions } from '@/store/game/gameActions';
import { adRewardActions } from '@/store/slices/ads';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import { GiftBox } from './GiftBox';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

/**
 * The reward is of unknown type, so that a test can also report one that matches no tier.
 */
const offer = (reward: unknown, isAvailable = true) =>
  adRewardActions.loadedRewardsIronVelmo({ luckyBox: { isAvailable, reward } });

test('the gift shows while there is an advertisement, and lists the odds', async () => {
  const { send, state } = await showGameScreen(<GiftBox />);
  expect(screen.queryByRole('button', { name: 'Lucky gift' })).toBeNull();

  await send(offer(null));
  fireEvent.press(screen.getByRole('button', { name: 'Lucky gift' }));
  const chances = await screen.findAllByText(/^\d+%$/);
  // The order is that of the tiers, and the chances add up to 100.
  expect(chances.map(({ props }) => props.children)).toEqual([
    '34%',
    '30%',
    '20%',
    '10%',
    '3%',
    '2%',
    '1%',
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(state().statusVelmoReducer.showRandomBox).toBe(false);
});

test.each<[unknown, string]>([
  ['3 Zibu', 'You have won 3 Zibu!'],
  [3, 'You have won Zibu!'],
])('a gift reported as %j is told as "%s", and the balance is read anew', async (won, text) => {
  const before = [offer(won), gameActions.showRewardRandomBoxPopup(true)];
  const { send, sent, state } = await showGameScreen(<GiftBox />, { before });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  // A second reward arrives while the first is on view and must not replace it. The case of the
  // number 3 is left out, because it matches no tier, so the window would still take the next one.
  if (won === '3 Zibu') {
    await send(offer('15 Zibu'));
    expect(screen.getByText(text)).toBeOnTheScreen();
  }

  fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
  expect(state().statusVelmoReducer.showRewardRandomBox).toBe(false);
  expect(sent('UPDATE_ZIBU').map(({ data }) => data)).toEqual([
    { userId: 'ann', token: 'pass', gameToken: 'game' },
  ]);
});
