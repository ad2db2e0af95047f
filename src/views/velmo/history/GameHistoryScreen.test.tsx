import { screen, userEvent, within } from '@testing-library/react-native';
import type { GameHistoryRecord } from '@/api/contract/gameRecords';
import type { AppAction } from '@/store/actionTypes';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import GameHistoryScreen from './GameHistoryScreen';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const history = (...data: GameHistoryRecord[]): AppAction => ({
  type: 'SUCCESS_GET_HISTORY',
  getApiHistory: { status: 200, data: { success: true, message: '', data } },
});

const refused: AppAction = {
  type: 'SUCCESS_GET_HISTORY',
  getApiHistory: { status: 503, data: { success: false, message: 'Out of order.' } },
};

const texts = () =>
  screen.getAllByTestId('gameHistoryRow').map((row) =>
    within(row)
      .queryAllByText(/./)
      .map(({ children }) => children.join('')),
  );

test('each line tells what happened, what it brought, and the change', async () => {
  const { send, sent } = await showGameScreen(<GameHistoryScreen />);
  expect(sent('GET_HISTORY').map(({ data }) => data)).toEqual([
    { userId: 'ann', userToken: 'pass', gameToken: 'game' },
  ]);
  expect(screen.queryByText('Details')).toBeNull();

  await send(
    history(
      { kind: 'Reward', detail: 'won', reward: { amount: 1250 }, change: 10 },
      { kind: 'Reward', detail: 'lost', change: 0 },
      { kind: 'Upgrade', detail: 'hat', reward: { itemId: 400, amount: 30 }, change: -3 },
      { kind: 'Upgrade', detail: 'unknown', reward: { itemId: 1, amount: 30 }, change: 1 },
    ),
  );
  expect(texts()).toEqual([
    ['Reward', 'Won', '+1,250', '+10'],
    ['Reward', 'Lost', '+0', '0'],
    ['Upgrade', 'Hat', 'Item', '30', '-3'],
    ['Upgrade', 'Unknown', '+1'],
  ]);
});

test('a refusal is told and keeps the last history', async () => {
  const { send, sent } = await showGameScreen(<GameHistoryScreen />);
  await send(history({ kind: 'Fight', detail: 'lost', change: 0 }));
  await userEvent.press(screen.getByText('Details'));
  await send(refused);
  expect(screen.getByText('Out of order.')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('CONFIRM'));
  expect(texts()).toHaveLength(1);

  await userEvent.press(screen.getByText('Details'));
  expect(sent('GET_HISTORY')).toHaveLength(3);
  await send(history());
  expect(screen.getByText('Nothing here yet')).toBeOnTheScreen();
});
