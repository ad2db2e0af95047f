import { screen, userEvent } from '@testing-library/react-native';
import type { LeaderboardEntry } from '@/api/contract/gameRecords';
import { GAME_PAYLOAD_PASSPHRASE } from '@/config/serviceSettings';
import { decryptWithKey } from '@/rules/passphraseCipher';
import type { AppAction } from '@/store/actionTypes';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import LeaderboardScreen from './LeaderboardScreen';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const walkers = (...names: string[]): AppAction => {
  const list = names.map((name, at) => ({ name, walkCount: names.length - at }));
  return {
    type: 'SUCCESS_GET_LEADERBOARD_WALK',
    getApiLBWalk: { status: 200, data: { success: true, message: '', data: { list } } },
  };
};

const players = (type: string, data: LeaderboardEntry[]): AppAction => ({
  type: 'SUCCESS_GET_LEADERBOARD',
  getApiLeaderBoard: { status: 200, data: { success: true, message: '', type, data } },
});

/** The last row is the user's own. */
const ranks = (count: number): LeaderboardEntry[] =>
  Array.from({ length: count }, (_, at) => ({
    name: at < count - 1 ? `player ${at + 1}` : 'ann',
    tier: 5,
    value: 1000 - at,
    position: at < count - 1 ? at + 1 : 123,
  }));

const refused = { status: 503, data: { success: false as const, message: 'Out of order.' } };

const open = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
const refresh = () => userEvent.press(screen.getByText('Place'));
const again = () => screen.queryByText('Try again');

test('shows steps first, then asks for the list that the user chooses', async () => {
  const { send, sent } = await showGameScreen(<LeaderboardScreen />);
  const [walk] = sent('GET_LEADERBOARD_WALK');
  expect(decryptWithKey(`${walk?.data.data}`, GAME_PAYLOAD_PASSPHRASE)).toBe(
    '{"userId":"ann","token":"pass"}',
  );
  await send(walkers('bob', 'cat', 'dan', 'eve'));
  expect(screen.getByText('Bob')).toBeOnTheScreen();
  expect(screen.getByText('2000')).toBeOnTheScreen();
  expect(screen.getByLabelText('3')).toBeOnTheScreen();
  expect(screen.getByText('4')).toBeOnTheScreen();

  await open('Walk');
  expect(screen.getByText('Bob')).toBeOnTheScreen();
  await open('Dol');
  expect(screen.queryByText('Bob')).toBeNull();
  expect(sent('GET_LEADERBOARD').map(({ data }) => data)).toEqual([
    { gameToken: 'game', userId: 'ann', type: 'value' },
  ]);
});

test('an answer that comes too late never fills another list', async () => {
  const { send } = await showGameScreen(<LeaderboardScreen />);
  await open('Rank');
  await send(walkers('bob'));
  expect(screen.queryByText('Bob')).toBeNull();
  await open('Dol');
  await send(players('tier', ranks(3)));
  expect(screen.queryByText('Ann')).toBeNull();
  await send(players('value', [{ name: 'fay', tier: 1, value: 0, position: 1 }]));
  expect(screen.getByText('Fay')).toBeOnTheScreen();
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('from eleven rows on, the user’s own row stands below the list with the real place', async () => {
  const { send } = await showGameScreen(<LeaderboardScreen />);
  await open('Rank');
  await send(players('tier', ranks(10)));
  expect(screen.getByText('Ann')).toBeOnTheScreen();
  expect(screen.queryByText('123')).toBeNull();
  await send(players('tier', ranks(11)));
  expect(screen.getByText('123')).toBeOnTheScreen();
  expect(screen.getAllByText('Ann')).toHaveLength(1);
  expect(screen.getAllByLabelText('Bronze II')).toHaveLength(11);
});

test('a refresh that fails is told and keeps the list, and the same press works again', async () => {
  const { send, sent } = await showGameScreen(<LeaderboardScreen />);
  await send({ type: 'SUCCESS_GET_LEADERBOARD_WALK', getApiLBWalk: undefined });
  await userEvent.press(screen.getByText('Try again'));
  expect(again()).toBeNull();
  await send(walkers('bob'));

  await refresh();
  await send({ type: 'SUCCESS_GET_LEADERBOARD_WALK', getApiLBWalk: refused });
  expect(screen.getByText('Out of order.')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('CONFIRM'));
  expect(screen.getByText('Bob')).toBeOnTheScreen();
  await refresh();
  expect(sent('GET_LEADERBOARD_WALK')).toHaveLength(4);
  await send(walkers('cat'));
  expect(screen.queryByText('Bob')).toBeNull();
});

test('asks again on each return, and says so quietly when there is nothing to show', async () => {
  const { send, sent, leave, comeBack } = await showGameScreen(<LeaderboardScreen />);
  await leave();
  await send({ type: 'SUCCESS_GET_LEADERBOARD_WALK', getApiLBWalk: refused });
  expect(screen.queryByText('Out of order.')).toBeNull();
  await comeBack();
  expect(sent('GET_LEADERBOARD_WALK')).toHaveLength(2);
  await send(walkers());
  expect(screen.getByText('Nothing here yet')).toBeOnTheScreen();
});

test('a request that is still on its way at the return is no answer, so the next failure is told', async () => {
  const { send, state, leave, comeBack } = await showGameScreen(<LeaderboardScreen />);
  await leave();
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 10_000);
  await comeBack();
  await send({ type: 'SUCCESS_GET_LEADERBOARD_WALK', getApiLBWalk: undefined });
  expect(state().messageToast.message).toMatch(/network/);
});
