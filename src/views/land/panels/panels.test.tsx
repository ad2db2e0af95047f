import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import {
  LAND_COUPON_ID,
  type LandReply,
  type LandTileInfo,
  REJECT_CODE,
  type SignInReply,
} from '@/api/contract/landRecords';
import type { HistoryRow } from '@/api/contract/records';
import {
  MINE_MARKER_COLORS,
  VIEW_FILTER_DEFAULT,
  VIEW_FILTER_MAX,
} from '@/config/landMapConstants';
import { LAND_PASSPHRASE } from '@/config/serviceSettings';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll } from '@/database';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { encryptWithKey } from '@/rules/passphraseCipher';
import { quadKeyOf } from '@/rules/tiles';
import { accountActions, toastActions } from '@/store/actionCreators';
import { landMapActions } from '@/store/slices/orbisfeld';
import { store } from '@/store/store';
import { readMapSettings } from '@/views/land/mapSettings';
import { LandMenu } from './LandMenu';
import { LandPopupHost } from './LandPopupHost';

const ask = jest.spyOn(globalThis, 'fetch');

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const button = (name: string | RegExp) => screen.getByRole('button', { name });
async function press(name: string | RegExp) {
  fireEvent.press(button(name));
  await wait(700);
}

/** Opens what the intro and the map do around the panels, and unfolds the menu. */
async function openMap({ premium = true } = {}) {
  store.dispatch(
    accountActions.updateAccount({ userId: 'anna', token: 'token', isNonKycUser: false }),
  );
  store.dispatch(landMapActions.setUser({ mainnetId: 'anna', token: 'token', premium }));
  await readMapSettings(store.dispatch);
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <LandMenu />
        <LandPopupHost />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  await press('View more');
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  ask.mockReset().mockRejectedValue(new Error('No connection'));
  await emptyTables();
  store.dispatch(accountActions.removeAccount());
  store.dispatch(toastActions.updateToast({ message: '' }));
});

test('only buyers of premium land see its history, and the menu folds after its items have faded', async () => {
  await openMap({ premium: false });
  expect(screen.queryByRole('button', { name: 'History: lbKova' })).toBeNull();
  act(() => void store.dispatch(landMapActions.setUser({ premium: true })));
  expect(button('History: lbKova')).toBeOnTheScreen();

  fireEvent.press(button('View more'));
  await wait(300);
  fireEvent.press(button('View more'));
  expect(button('Land')).toBeOnTheScreen();
  await wait(301);
  expect(screen.queryByRole('button', { name: 'Land' })).toBeNull();

  await press('View more');
  pressBack();
  await wait(601);
  expect(screen.queryByRole('button', { name: 'Land' })).toBeNull();
});

describe('own land', () => {
  const said = (reply: LandReply<unknown> & Pick<SignInReply, 'purchaseRecord'>) =>
    new Response(encryptWithKey(JSON.stringify(reply), LAND_PASSPHRASE));
  const tile = (x: number, y: number, shares = {}): LandTileInfo => {
    const quadKey = quadKeyOf({ x, y });
    const share = { mainnetId: 'anna', standard: 1, standardCoupon: 0, ...shares };
    return { quadKey, quadKeyParent: quadKey.slice(0, -1), tile: { x, y }, owners: [share] };
  };
  const rows = () => screen.getAllByTestId('myLandRow');

  test('is listed in pages, also on a phone that has none of it yet', async () => {
    const tiles = Array.from({ length: 25 }, (_, x) => tile(x, 0, { lbLand: 2 }));
    ask.mockResolvedValueOnce(said({ success: true, data: tiles }));
    // The balance comes with the list: a purchase whose answer was lost may have changed both.
    const user = { mainnetId: 'anna', coinBalance: 1200 };
    ask.mockResolvedValueOnce(said({ success: true, data: user }));
    await openMap();
    await press('Land');
    expect(screen.getByText('(25 tiles, 75 shares)')).toBeOnTheScreen();
    expect(rows()).toHaveLength(10);
    expect(store.getState().orbisfeld.USER).toMatchObject(user);
    expect(ask).toHaveBeenCalledTimes(2);
    await press('Page 3');
    expect(rows()).toHaveLength(5);

    // There are fewer pages than before.
    ask.mockResolvedValueOnce(said({ success: true, data: tiles.slice(0, 12) }));
    await press('Refresh the list of your land');
    expect(rows()).toHaveLength(2);
  });

  test('that was bought elsewhere shows once the list is opened again, and changes tile and balance', async () => {
    ask.mockResolvedValueOnce(said({ success: true, data: [tile(1, 1)] }));
    await openMap();
    await press('Land');
    const { DRAWING } = store.getState().orbisfeld;
    ask.mockResolvedValueOnce(said({ success: true, data: [tile(1, 1, { standard: 3 })] }));
    const purchaseRecord = { itemId: LAND_COUPON_ID, quantity: 5, mainnetId: 'anna' };
    const data = { mainnetId: 'anna', coinBalance: 1200 };
    ask.mockResolvedValueOnce(said({ success: true, data, purchaseRecord }));
    await press('Close');
    await press('Land');
    expect(screen.getByText('(1 tile, 3 shares)')).toBeOnTheScreen();
    expect(store.getState().orbisfeld).toMatchObject({ USER: data, DRAWING: !DRAWING });
    expect(await realmGetAll('ORBISFELD')).toMatchObject([{ tileX: 1, tileY: 1, myStandard: 3 }]);
    expect(await realmGetAll('ORBISFELD_COUPON')).toMatchObject([{ quantity: 5 }]);
  });

  test('stays as it is when a refresh fails, and the user is told', async () => {
    ask.mockResolvedValueOnce(said({ success: true, data: [tile(1, 1), tile(2, 2)] }));
    await openMap();
    await press('Land');

    const refused = { success: false, error: { code: 503, message: 'Out of order.' } };
    ask.mockResolvedValueOnce(said(refused));
    await press('Refresh the list of your land');
    expect(store.getState().messageToast.message).toBe('Out of order.');
    await press('Refresh the list of your land');
    expect(store.getState().messageToast.message).toMatch('check time or network');

    const ended = { success: false, error: { code: REJECT_CODE, message: '' } };
    ask.mockResolvedValueOnce(said(ended));
    await press('Refresh the list of your land');
    expect(store.getState().popup).toMatchObject({ visible: true, title: 'Notice' });
    expect(rows()).toHaveLength(2);

    // After the end of a session the service may still name the tiles.
    ask.mockResolvedValueOnce(said({ ...ended, data: [tile(3, 3)] }));
    await press('Refresh the list of your land');
    expect(rows()).toHaveLength(1);
  });

  test('is not said to be nothing before the service has said so', async () => {
    await openMap();
    await press('Land');
    expect(screen.getByText(/check time or network/)).toBeOnTheScreen();
    ask.mockResolvedValueOnce(said({ success: true, data: [] }));
    await press('Refresh the list of your land');
    expect(screen.getByText('You have no land yet.')).toBeOnTheScreen();
  });

  test('has a certificate with the coordinates, and the back key leads out of it', async () => {
    const shares = { standard: 0, standardCoupon: 1200, lbLand: 2 };
    ask.mockResolvedValueOnce(said({ success: true, data: [tile(513, 511, shares)] }));
    await openMap();
    await press('Land');
    await press(/^Certificate/);
    expect(screen.getByText('0.351560294')).toBeOnTheScreen();
    expect(screen.getByText('0.3515625')).toBeOnTheScreen();
    expect(screen.getByText('1,200')).toBeOnTheScreen();
    expect(screen.queryByText(/Standard/)).toBeNull();

    pressBack();
    expect(rows()).toHaveLength(1);
    pressBack();
    await wait(200);
    expect(screen.queryByTestId('myLandRow')).toBeNull();
    expect(store.getState().orbisfeld.myLandPopup).toBeUndefined();
  });
});

describe('the settings', () => {
  const { MAP_HINT, STORED_SHOW_TEXT_MARKER, STORED_NUMBER_SHOW_TEXT, STORED_COLOR_MARKER_MINE } =
    STORAGE_KEYS;
  const keys = [
    MAP_HINT,
    STORED_SHOW_TEXT_MARKER,
    STORED_NUMBER_SHOW_TEXT,
    STORED_COLOR_MARKER_MINE,
  ];
  beforeEach(() => keyValueStore.removeMany(keys));

  const shown = () => {
    const { DIS_FUN_INFO, SHOW_TEXT_MARKER, NUMBER_SHOW_TEXT, COLOR_MARKER_MINE } =
      store.getState().orbisfeld;
    return [DIS_FUN_INFO, SHOW_TEXT_MARKER, NUMBER_SHOW_TEXT, COLOR_MARKER_MINE];
  };
  const [mint, , , sky = ''] = MINE_MARKER_COLORS;

  test('are kept before the map hears of them, and are there again after a restart', async () => {
    await openMap();
    await press('Settings');
    expect(shown()).toEqual([true, true, VIEW_FILTER_DEFAULT, mint]);

    const keptAtChange: (string | null)[] = [];
    const stop = store.subscribe(async () => {
      keptAtChange.push(await keyValueStore.get(STORED_COLOR_MARKER_MINE));
    });
    fireEvent.press(screen.getByRole('radio', { name: 'Colour 4' }));
    await wait(10);
    stop();
    expect(keptAtChange).toEqual([sky]);

    fireEvent.press(screen.getByRole('switch', { name: 'Icon names' }));
    fireEvent.press(screen.getByRole('switch', { name: 'Shares left' }));
    await press('View filter: Less');
    expect(screen.queryByText('Land')).toBeNull();
    const chosen = [false, false, VIEW_FILTER_DEFAULT - 5, sky];
    expect(shown()).toEqual(chosen);

    screen.unmount();
    store.dispatch(accountActions.removeAccount());
    await openMap();
    await press('Settings');
    expect(shown()).toEqual(chosen);
  });

  test('the filter steps by five, goes on while it is held, and keeps to its bounds', async () => {
    await keyValueStore.set(STORED_NUMBER_SHOW_TEXT, '12');
    await openMap();
    await press('Settings');
    const number = () => Number(screen.getByTestId('numberFilter').props.children);
    const kept = async () => Number(await keyValueStore.get(STORED_NUMBER_SHOW_TEXT));
    const hold = async (name: string, ms: number) => {
      fireEvent(button(name), 'longPress');
      await wait(ms);
      const before = await kept();
      fireEvent(button(name), 'pressOut');
      await wait(10);
      return before;
    };

    await press('View filter: Less');
    await press('View filter: Less');
    expect([number(), await kept()]).toEqual([2, 2]);
    // A single press never leads to 0, since no tile would then show its number.
    await press('View filter: Less');
    expect(number()).toBe(2);

    // Nothing is kept before the user lets go.
    expect(await hold('View filter: Less', 410)).toBe(2);
    expect([number(), await kept()]).toEqual([0, 0]);
    await hold('View filter: More', 610);
    expect([number(), await kept()]).toEqual([15, 15]);
    await hold('View filter: More', 200 * VIEW_FILTER_MAX);
    expect([number(), await kept()]).toEqual([VIEW_FILTER_MAX, VIEW_FILTER_MAX]);
    await press('View filter: More');
    expect(number()).toBe(VIEW_FILTER_MAX);
  });

  test('that make no sense count as not set', async () => {
    await keyValueStore.set(STORED_NUMBER_SHOW_TEXT, 'many');
    await keyValueStore.set(STORED_COLOR_MARKER_MINE, 'plaid');
    await openMap();
    await press('Settings');
    expect(shown()).toEqual([true, true, VIEW_FILTER_DEFAULT, mint]);
  });
});

test('the history of lbKova fetches what is new, and a lost answer lets the user try again', async () => {
  const row: HistoryRow = { amount: 8000, hash: 'a', from: 'anna', to: 'Orbisfeld', created: 2000 };
  const answer = (rows: HistoryRow[]) => Response.json({ success: true, data: { rows } });
  await openMap();
  await press('History: lbKova');
  // Nobody knows yet whether there is any.
  expect(screen.getByText(/check time or network/)).toBeOnTheScreen();
  await press('Refresh the history');
  expect(store.getState().messageToast.message).toMatch('check time or network');

  ask.mockResolvedValueOnce(answer([row]));
  await press('Refresh the history');
  expect(screen.getByText('-8,000ϟ')).toBeOnTheScreen();
  expect(await keyValueStore.get(STORAGE_KEYS.LBKOVA_HISTORY_SYNC_POINT)).toBe('2000');
  expect(button('Refresh the history')).toBeDisabled();

  await press('Close');
  ask.mockResolvedValueOnce(answer([{ ...row, amount: 500, hash: 'b', created: 3000 }]));
  await press('History: lbKova');
  expect(screen.getByText('-500ϟ')).toBeOnTheScreen();
  expect(button('Refresh the history')).toBeDisabled();
  for (let second = 0; second < 30; second += 1) await wait(1000);
  expect(button('Refresh the history')).toBeEnabled();
});
