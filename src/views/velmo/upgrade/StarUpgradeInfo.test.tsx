import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { gameActions } from '@/store/game/gameActions';
import { hat, player } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const upgraded = (result: 'success' | 'failDown', level: number) => {
  const item = { ...hat, level };
  const data = { dol: 0, ability: player.ability, items: [item], upgrade: { item, result } };
  return { type: 'SUCCESS_UPGRADE_ITEM', data: { success: true, data } } as const;
};

test.each([
  ['success', 20, 'The upgrade has succeeded', 'Lv 19'],
  ['failDown', 9, 'The upgrade has failed', 'Lv 10'],
] as const)(
  'after %s to level %d it tells so, until it is closed',
  async (result, level, label, previous) => {
    const { send, state } = await showGameScreen(<View />);
    await send(upgraded(result, level), gameActions.showNotiUpgrade(true));
    expect(await screen.findByText(label)).toBeOnTheScreen();
    expect(screen.getByText(previous)).toBeOnTheScreen();
    expect(screen.getByText(`Lv ${level}`)).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(state().statusVelmoReducer.showNotiUpgrade).toBe(false);
    expect(state().userVelmoReducer.successUpgradesItem).toBeUndefined();
  },
);

test('a screen reader says that an upgrade is under way, which only an animation shows', async () => {
  const { send } = await showGameScreen(<View />);
  await send(gameActions.showUpgrading(true));
  expect(await screen.findByRole('progressbar', { name: 'Processing' })).toBeOnTheScreen();
});
