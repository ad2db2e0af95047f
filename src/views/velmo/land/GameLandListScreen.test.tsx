import { screen, userEvent } from '@testing-library/react-native';
import type { GameLandPage, GameLandRecord } from '@/api/contract/landRoutes';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import GameLandListScreen from './GameLandListScreen';

const ask = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  ask.mockReset();
});

const land = (landId: string, notes: Partial<GameLandRecord> = {}): GameLandRecord => ({
  landId,
  rowTitle: `Land ${landId}`,
  landCode: landId,
  landLabel: 'Shares: 3',
  landDetail: '37° N, 127° E',
  landDate: '2026-03-04T12:00:00.000Z',
  ...notes,
});

const answer = (...landList: GameLandRecord[]) => {
  const landPage: GameLandPage = { landTotal: landList.length, landList };
  return Response.json({ success: true, landPage });
};

test('each visit asks anew, and a refusal keeps the list', async () => {
  ask.mockResolvedValueOnce(answer());
  const { leave, comeBack } = await showGameScreen(<GameLandListScreen />);
  expect(await screen.findByText('You have no land yet.')).toBeOnTheScreen();

  await leave();
  ask.mockResolvedValueOnce(answer(land('12'), land('13')));
  await comeBack();
  expect(await screen.findByText('Land 12')).toBeOnTheScreen();
  expect(screen.getByText('Lands: 2')).toBeOnTheScreen();

  await leave();
  ask.mockResolvedValueOnce(Response.json({ success: false, message: 'No.' }, { status: 503 }));
  await comeBack();
  expect(ask).toHaveBeenCalledTimes(3);
  expect(screen.getByText('Land 12')).toBeOnTheScreen();
});

test.each([{}, { landPage: { landTotal: 2 } }])(
  'an answer without a list is a failure, not “no land”: %j',
  async (body) => {
    ask.mockResolvedValueOnce(Response.json({ success: true, ...body }));
    await showGameScreen(<GameLandListScreen />);
    expect(await screen.findByText('Try again')).toBeOnTheScreen();
    expect(screen.queryByText('You have no land yet.')).toBeNull();
  },
);

test.each([
  ['at an hour, by the phone’s clock', '2026-03-04T02:00:00.000Z', '2026-03-03 18:00'],
  ['on a day, whose date is the same everywhere', '2026-03-04', '2026-03-04'],
  ['at an unknown time', undefined, '-'],
])('the certificate tells that land was bought %s', async (_, landDate, shown) => {
  ask.mockResolvedValueOnce(answer(land('12', { landDate })));
  await showGameScreen(<GameLandListScreen />);
  await userEvent.press(await screen.findByRole('button', { name: 'Certificate 12' }));
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('the certificate names each kind of share on a line of its own', async () => {
  ask.mockResolvedValueOnce(
    answer(land('12', { labelNote2: '2 by coupon', labelNote3: '1 premium' })),
  );
  await showGameScreen(<GameLandListScreen />);
  await userEvent.press(await screen.findByRole('button', { name: 'Certificate 12' }));
  for (const line of ['Shares: 3', '(2 by coupon)', '(1 premium)']) {
    expect(screen.getByText(line)).toBeOnTheScreen();
  }
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('Land 12')).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(1);
});
