/*
 * Checks the offer for energy and spins: when buying is possible, what the player is told when it
 * isn't, and how long the wait between two advertisements lasts. Time is simulated throughout, so
 * the tests move the clock themselves.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { POPUP_KINDS } from '@/config/game/popups';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { gameActions } from '@/store/game/gameActions';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import { AdRewardOffer } from './AdRewardOffer';

/**
 * The simulated user waits between its events. Without moving the fake clock along, those waits
 * would not end.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const button = (name: string) => screen.getByRole('button', { name });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Keeps the open state that the offer expects from its parent, so that the offer can really close.
 */
function Offer({ kind }: { kind: 'energy' | 'spin' }) {
  const [isOpen, setIsOpen] = useState(true);
  return <AdRewardOffer typeAds={kind} openNotice={isOpen} setOpenNotice={setIsOpen} />;
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the purchase window opens in place of the offer', async () => {
  const { sent } = await showGameScreen(<Offer kind="spin" />, { user: { zibu: 1 } });
  // The offer disappears with the press, and the request for the purchase window is looked for
  // after a further 250 ms.
  await user.press(button('BUY SPINS'));
  expect(screen.queryByText('More spins')).toBeNull();
  await pass(250);
  expect(sent('STATUS_MODAL_BOX')).toMatchObject([{ data: { type: POPUP_KINDS.buySpin } }]);
});

test('with too little Zibu, or with full energy, nothing is for sale', async () => {
  const { send, sent } = await showGameScreen(<Offer kind="energy" />, {
    user: { zibu: 9.99, energy: 80 },
  });
  expect(screen.getByText('1 energy for 10 Zibu: 0.01 Zibu to go')).toBeOnTheScreen();
  expect(button('BUY ENERGY')).toBeDisabled();

  // The home now holds 80 and the player has 80, so the energy is full. That hint takes the place
  // of the one about missing Zibu.
  await send(gameActions.setHomeUser({ id: 100, name: 'Tent', imageUrl: 0, maxEnergy: 80 }));
  expect(screen.getByText(/^Your home holds up to 80\. /)).toBeOnTheScreen();
  await user.press(button('GOT IT'));
  await pass(250);
  expect(screen.queryByText('More energy')).toBeNull();
  expect(sent('STATUS_MODAL_BOX')).toEqual([]);
});

test('a minute must pass between two advertisements', async () => {
  // The wait began 55 seconds ago. After 3 more it stands at 58 and the button is still disabled,
  // and after another 3 it stands at 61.
  await keyValueStore.set(STORAGE_KEYS.AD_WAIT_START, String(Date.now() - 55_000));
  const { send } = await showGameScreen(<Offer kind="energy" />);
  await send(gameActions.getAdsEnergy(true));
  await pass(3000);
  expect(button('WATCH AD')).toBeDisabled();
  await pass(3000);
  expect(button('WATCH AD')).toBeEnabled();
});
