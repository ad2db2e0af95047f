import { act, screen, userEvent } from '@testing-library/react-native';
import type { GameUser } from '@/api/contract/gameRecords';
import { POPUP_KINDS } from '@/config/game/popups';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { noticeRepository } from '@/database';
import { setItem } from '@/helpers/storage/storageService';
import { buildingPrice } from '@/rules/gameRules';
import { gameActions } from '@/store/game/gameActions';
import { player } from '@/store/game/testPlayer';
import { accountActions } from '@/store/slices/account';
import { noticeActions } from '@/store/slices/notice';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import GameHomeScreen from './GameHomeScreen';

const agree = (stored: string) => setItem(STORAGE_KEYS.WELCOME_AGREEMENT, stored);

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  await agree('1');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => user.press(button(name));

async function showHome(player: Partial<GameUser> = {}) {
  const game = await showGameScreen(<GameHomeScreen />, { user: player });
  return {
    ...game,
    /** Lets a window fade away. */
    fade: () => act(() => jest.advanceTimersByTimeAsync(250)),
    /** Closes a window by its cross. */
    leaveWindow: () => user.press(screen.getByTestId('closeGameModal')),
  };
}

test('points go to the abilities once the window has gone, and never more than there are', async () => {
  const { send, sent, state, fade, leaveWindow } = await showHome({
    exp: { level: 2, points: 0, free: 3 },
    ability: { ...player.ability, power: 25, powerBonus: 5 },
  });
  await press('Raise your abilities');
  expect(button('OK')).toBeDisabled();
  await press('More power');
  await press('More power');
  await press('More intelligence');
  expect(screen.getByText('22')).toBeOnTheScreen();
  // A screen reader tells both figures as they change.
  for (const figure of ['power: 22', 'Points left: 0'])
    expect(screen.getByLabelText(figure).props.accessibilityLiveRegion).toBe('polite');
  for (const more of ['More power', 'More agility', 'More intelligence'])
    expect(button(more)).toBeDisabled();
  expect(button('Less agility')).toBeDisabled();

  // The player closes the window, and goes on later.
  await leaveWindow();
  await fade();
  expect(screen.queryByText('Points left')).not.toBeOnTheScreen();
  expect(sent('UPGRADE_ABILITY')).toEqual([]);
  await press('Raise your abilities');
  await press('OK');
  expect(sent('UPGRADE_ABILITY')).toEqual([]);
  await fade();
  expect(screen.queryByText('Points left')).not.toBeOnTheScreen();
  expect(sent('UPGRADE_ABILITY').map(({ data }) => data)).toEqual([
    {
      userId: player.id,
      gameToken: player.gameToken,
      abilityPower: 2,
      abilityAgility: 0,
      abilityIntelligence: 1,
    },
  ]);
  expect(state().statusVelmoReducer.statusLoading).toBe(true);

  // The next time, nothing is chosen yet.
  await send(gameActions.statusShowLoading(false));
  await press('Raise your abilities');
  expect(button('OK')).toBeDisabled();
});

test('chosen points that are gone meanwhile can only be taken back', async () => {
  const { send } = await showHome({ exp: { level: 2, points: 0, free: 2 } });
  await press('Raise your abilities');
  await press('More power');
  await press('More agility');
  const data = { ability: player.ability, exp: { level: 2, points: 0, free: 1 } };
  await send({ type: 'SUCCESS_UPGRADE_ABILITY', data: { success: true, data } });
  await press('CONFIRM');
  expect(button('OK')).toBeDisabled();
  expect(button('More power')).toBeDisabled();
  await press('Less agility');
  expect(button('OK')).toBeEnabled();
});

describe('the next building', () => {
  const price = buildingPrice(100);

  test('is for players who can pay it, and the question takes the place of the window', async () => {
    const { send, sent, fade } = await showHome({ dol: price - 1 });
    await press('Upgrade your home');
    expect(button('UPGRADE')).toBeDisabled();
    expect(screen.getByText(/^1 Dol to go/)).toBeOnTheScreen();

    await send({
      type: 'SUCCESS_GET_REWARD',
      getApiGetReward: { status: 200, data: { success: true, data: { dol: price } } },
    });
    await press('UPGRADE');
    expect(screen.queryByText('UPGRADE BUILDING')).toBeNull();
    await fade();
    expect(sent('STATUS_POPUP')).toEqual([
      { type: 'STATUS_POPUP', data: { type: POPUP_KINDS.upgradeBuilding, param: 101 } },
    ]);
  });

  test('does not exist after the last one', async () => {
    await showHome({ dol: 1e12, buildings: [129] });
    await press('Upgrade your home');
    expect(button('MAX UPGRADE')).toBeDisabled();
  });
});

test.each([
  ['1', false],
  ['0', true],
  ['', true],
  ['yes', true],
])('with the agreement %p, the player is welcomed: %p', async (stored, isWelcomed) => {
  await agree(stored);
  const { sent } = await showHome();
  expect(sent('SHOW_WELCOME').map(({ data }) => data)).toEqual(isWelcomed ? [true] : []);
});

test('new notices open once, and when no other window is open', async () => {
  const notice = {
    timestamp: Date.UTC(2026, 5, 9, 4),
    title: '<p>News</p>',
    content: '<p>All is well.</p>',
  };
  let answer = () => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve(Response.json({ success: true, data: [notice] }));
    }),
  );
  const { send, leave, comeBack, fade, leaveWindow } = await showHome();
  const notices = () => screen.queryByText('All is well.');
  await send(accountActions.updateAccount({ isNonKycUser: false }));
  await press('About your rank');
  answer();
  await fade();
  expect(notices()).not.toBeOnTheScreen();
  await leaveWindow();
  expect(notices()).toBeOnTheScreen();
  expect(screen.getByText('2026-06-08')).toBeOnTheScreen();
  await user.press(screen.getByTestId('closeNotices'));
  await fade();

  await leave();
  await comeBack();
  expect(notices()).not.toBeOnTheScreen();

  // Another page has fetched one more since.
  const next = {
    language: 'en',
    timestamp: notice.timestamp + 1,
    title: 'More news',
    content: 'Still well.',
  };
  await noticeRepository.createMany('NOTICE_SCHEMA', [next]);
  await send(noticeActions.singleDataAction(true));
  await fade();
  expect(screen.getByText('Still well.')).toBeOnTheScreen();
});
