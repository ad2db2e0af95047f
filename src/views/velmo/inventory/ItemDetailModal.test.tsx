/*
 * Checks the rules for upgrade and repair with tables of numbers, and then the way from a card
 * through the item's window to the question. The tables call the pure functions of itemActions,
 * while the last test presses through the whole screen on fake timers and reads the dispatched
 * actions.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import type { GameItem } from '@/api/contract/gameRecords';
import { POPUP_KINDS } from '@/config/game/popups';
import { hat } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import InventoryScreen from './InventoryScreen';
import { canRepair, canUpgrade, itemPrices } from './itemActions';

// The rows stand on both sides of each limit: 1,000 Dol pay for an upgrade at level 10 and 999
// don't, 0.4 Zibu pay for two lost parts and 0.39 don't. With 0 parts left even enough Dol allows
// no upgrade.
test.each([
  [10, 5, 1000, 0, 'upgrade'],
  [10, 5, 999, 9, ''],
  [10, 3, 1000, 0.4, 'upgrade repair'],
  [10, 3, 1000, 0.39, 'upgrade'],
  [10, 0, 1000, 1, 'repair'],
  [100, 4, 1e9, 2, 'repair'],
])(
  'at level %d with %d parts left, %d Dol and %d Zibu allow: %s',
  (level, fightValue, dol, zibu, allowed) => {
    const item = { level, fightValue };
    const actions = [canUpgrade(item, dol) && 'upgrade', canRepair(item, zibu) && 'repair'];
    expect(actions.filter(Boolean).join(' ')).toBe(allowed);
  },
);

// At level 12 the upgrade costs 12 × 12 × 12 = 1,728 Dol, so 728 are lacking. A full item at level
// 100 has no line at all.
test.each([
  [10, 5, ['Upgrade for 1,000 Dol']],
  [12, 3, ['Upgrade for 1,728 Dol: 728 Dol to go', 'Repair for 0.4 Zibu: 0.1 Zibu to go']],
  [10, 4, ['Upgrade for 1,000 Dol', 'Repair for 0.2 Zibu']],
  [9, 0, ['Worn out: repair it, or wait for the next day', 'Repair for 0.5 Zibu: 0.2 Zibu to go']],
  [100, 5, []],
])(
  'with 1,000 Dol and 0.3 Zibu, level %d and %d parts left say: %j',
  (level, fightValue, prices) => {
    expect(itemPrices({ level, fightValue }, 1000, 0.3)).toEqual(prices);
  },
);

/**
 * It stands second in the list, after a hat of the same level, so the expected indexItem is 1.
 */
const shirt: GameItem = { ...hat, id: 100, type: 'shirt', level: 2, fightValue: 3 };

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test('an item’s window hands it to the question, and closes', async () => {
  jest.useFakeTimers();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const press = (name: string) => user.press(screen.getByRole('button', { name }));
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const { sent, state } = await showGameScreen(<InventoryScreen />, {
    user: { items: [{ ...hat, level: shirt.level }, shirt] },
  });

  // A new screen ignores the second press of a double press.
  await pass(300);

  // The window must be gone before the question is cancelled: its flag in the store turns false
  // only once it has faded out.
  for (const action of ['UPGRADE', 'REPAIR']) {
    await press('shirt, level 2');
    await pass(0);
    expect(screen.getByText('60 %')).toBeOnTheScreen();
    await press(action);
    await pass(300);
    expect(state().statusVelmoReducer.dataDetail.statusShowDetail).toBe(false);
    await press('CANCEL');
    await pass(300);
  }
  // STATUS_POPUP actions without data drop out here, which leaves just the questions, in the order
  // they were asked.
  const questions = sent('STATUS_POPUP').flatMap(({ data }) => data ?? []);
  expect(questions).toEqual([
    { type: POPUP_KINDS.upgradeItem, param: expect.objectContaining({ ...shirt, indexItem: 1 }) },
    { type: POPUP_KINDS.repairItem, param: expect.objectContaining(shirt) },
  ]);
  jest.useRealTimers();
});
