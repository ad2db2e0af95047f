/*
 * Mounts `useOutcome` in a bare screen, sends it answers as store actions, and checks which popups
 * appear while the screen has the focus, loses it and gets it back.
 */
import { useIsFocused } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';
import { useAppSelector } from '@/store';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import { useOutcome } from './useOutcome';

const built: AppAction = {
  type: 'SUCCESS_UPGRADE_BUILDING',
  getApiUpgradeBuilding: { status: 200, data: { success: true, data: { dol: 5 } } },
};
const refused: AppAction = {
  type: 'SUCCESS_UPGRADE_BUILDING',
  getApiUpgradeBuilding: { status: 400, data: { success: false, message: 'Not enough Dol' } },
};

/**
 * Hands the focus on as `isActive`, so an answer that comes while the player is elsewhere waits in
 * the store.
 */
function Home() {
  const answer = useAppSelector((state) => state.userVelmoReducer.successUpgradeBuilding);
  useOutcome(answer, { isActive: useIsFocused() });
  return null;
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
const confirm = () => userEvent.press(screen.getByText('CONFIRM'));

test('each outcome is told once, and only where the player is', async () => {
  const { send, leave, comeBack, state } = await showGameScreen(<Home />);
  await send(gameActions.statusShowLoading(true), built);
  // The answer itself ends the loading state that was set just before it.
  expect(state().statusVelmoReducer.statusLoading).toBe(false);
  expect(screen.getByText('SUCCESS')).toBeOnTheScreen();
  await confirm();

  await leave();
  // Nothing may show yet: the hook's effect runs again only when the focus returns, and then finds
  // this answer.
  await send(refused);
  expect(screen.queryByText('Not enough Dol')).toBeNull();
  await comeBack();
  expect(screen.getByText('Not enough Dol')).toBeOnTheScreen();
  await confirm();

  await leave();
  await comeBack();
  expect(screen.queryByText('NOTIFICATION')).toBeNull();
});
