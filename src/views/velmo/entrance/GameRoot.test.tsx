/*
 * Plays the service's part for the entrance to the game: `enter` mounts it and returns functions
 * that answer or fail, while fake timers move time on. The tests check when the bar gives way to
 * the game, the character choice or the retry button, and which requests go out. `requests`
 * returns only what was sent since its last call, so each call also resets the count.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { replaceGameLists } from '@/database/gameRealmCache';
import GameRoot from './GameRoot';
import { enter } from './testEntrance';

jest.mock('@/database/gameRealmCache');
jest.mock('@/platform/buildConfiguration', () => ({ versionText: '1.2.3' }));
// Replaces the game by one text, which `games` can count. `react-native` is required inside,
// because Jest moves the mock above the imports.
jest.mock('@/views/velmo/navigator/GameNavigator', () => {
  const { Text } = jest.requireActual('react-native');
  return { __esModule: true, default: () => <Text>The game</Text> };
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const games = () => screen.queryAllByText('The game').length;
const bar = () => screen.queryByRole('progressbar')?.props['aria-valuenow'];

beforeEach(() => {
  jest.useFakeTimers();
  // A fixed number makes whatever depends on chance come out the same in each run.
  jest.spyOn(Math, 'random').mockReturnValue(0.6);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the game is requested once, and opens with the second step of the loading bar', async () => {
  const { answerUser, requests } = enter(<GameRoot />);
  const session = { userId: 'ann', token: 'pass-1' };
  expect(requests()).toEqual([
    { type: 'GET_USER', data: { ...session, getItemData: 1 } },
    { type: 'GET_L2', data: session },
  ]);
  await pass(300);
  answerUser(1);
  // The answer is there after 300 ms, but the game opens only at 300 + 1699 + 1 = 2000 ms, with
  // the bar's next step.
  await pass(1699);
  expect([games(), bar()]).toEqual([0, 60]);
  await pass(1);
  expect(games()).toBe(1);
  expect(requests()).toEqual([]);
});

test('the full bar waits for the answer, and a new player then chooses a character', async () => {
  const { answerUser, answerChoice, state } = enter(<GameRoot />);
  await pass(4000);
  expect([games(), bar()]).toEqual([0, 100]);
  // This player has no character yet, so the choice comes up and the game stays closed until the
  // choice is answered too.
  answerUser(0);
  fireEvent.press(screen.getByRole('radio', { name: 'Girl' }));
  fireEvent.press(screen.getByTestId('confirmGender'));
  expect(state().statusVelmoReducer.statusLoading).toBe(true);
  answerChoice(2);
  expect(games()).toBe(1);
  expect(state().statusVelmoReducer.statusLoading).toBe(false);
});

test.each([
  ['fails', true],
  ['never answers', false],
])('when the service %s, a button sends the requests again', async (_, fails) => {
  const { answerUser, fail, requests } = enter(<GameRoot />);
  // Drops the first two requests, so that the check after the press sees the second try alone.
  requests();
  await pass(2000);
  expect(screen.queryByTestId('gameRetry')).toBeNull();
  // A failure brings the button at once, since the 2 seconds have passed. Silence has to last
  // longer: here it counts as a failure by 7 seconds.
  if (fails) fail();
  else await pass(5000);
  fireEvent.press(screen.getByTestId('gameRetry'));
  expect(requests().map(({ type }) => type)).toEqual(['GET_USER', 'GET_L2']);
  // The second try waits longer for a slow service.
  await pass(9000);
  expect(screen.queryByTestId('gameRetry')).toBeNull();
  answerUser(1);
  expect(games()).toBe(1);
});

test('a game that could not be reached is asked for again, and opens by itself', async () => {
  const { answerUser, answerWithoutWalk, fail, report, requests } = enter(<GameRoot />);
  fail();
  await pass(2000);
  expect(screen.getByTestId('gameRetry')).toBeOnTheScreen();
  requests();
  // Nobody presses the button here: the pair of requests goes out again by itself.
  await pass(1000);
  expect(requests()).toHaveLength(2);
  // A service that is out of order may refuse with the status of a success.
  report({
    type: 'SUCCESS_GET_USER',
    getApiGetUser: { success: false, message: '' },
    getApiWalk: undefined,
  });
  await pass(6000);
  expect(requests()).toHaveLength(2);
  answerWithoutWalk();
  expect(games()).toBe(1);
  // The game is open by now, yet it keeps asking, because the walk hasn't come. Only the full
  // answer below ends the requests.
  await pass(12_000);
  expect(requests()).toHaveLength(2);
  answerUser(1);
  await pass(60_000);
  expect(requests()).toEqual([]);
});

test('of two open games only the newer one is shown and stores the lists', async () => {
  // The keys keep this game mounted while another is put above it and taken away again.
  const below = <GameRoot key="below" />;
  const { answerUser, requests, show } = enter([below]);
  await pass(2000);
  answerUser(1);
  expect(games()).toBe(1);
  requests();

  // Forgets the writes of the first game, so the count below covers the second answer alone.
  const write = jest.mocked(replaceGameLists).mockClear();
  show([below, <GameRoot key="above" />]);
  // The app has the lists already, so it names its version instead of asking for them.
  expect(requests()[0]).toMatchObject({ data: { getItemData: 23 } });
  await pass(2000);
  expect(games()).toBe(1);
  answerUser(1, {}, { ranks: [{ id: 1, name: 'New', exp: 10 }] });
  expect(write).toHaveBeenCalledTimes(2);

  show([below]);
  expect(games()).toBe(1);
});
