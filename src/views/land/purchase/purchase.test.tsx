import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import * as orders from '@/api/cancelOrder';
import {
  LAND_COUPON_ID,
  type LandReply,
  type LandTileInfo,
  type PurchaseReply,
  REJECT_CODE,
} from '@/api/contract/landRecords';
import { landApi } from '@/api/landApi';
import { landRefusal } from '@/api/landReplies';
import { COUPON_LIMIT, TILE_MAX_UNITS } from '@/config/landNumbers';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll, realmUpsert } from '@/database';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { DAY_MS } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { landMapActions } from '@/store/slices/orbisfeld';
import { store } from '@/store/store';
import { refreshMyLands } from '@/views/land/panels/myLand/refreshMyLands';
import { LandNoticePopup } from './LandNoticePopup';
import { PremiumPurchaseButton, PurchaseButton } from './PurchaseButtons';
import { PurchaseConfirmSheet } from './PurchaseConfirmSheet';

const purchaseLand = jest.spyOn(landApi, 'purchaseLand');
const signInLand = jest.spyOn(landApi, 'signInLand');
const cancel = jest.spyOn(orders, 'cancelOrder');
const fetchMyLands = jest.spyOn(landApi, 'fetchMyLands');

const QUAD_KEY = '1321103023';
const CELL = { quadKey: QUAD_KEY, x: 873, y: 395, level: 10, cell: [], lng: 126.9, lat: 37.7 };
const USER = { mainnetId: 'anna', token: 'token', coinBalance: 12_117, lbKovaBalance: 20_000 };
const NOON = Date.UTC(2026, 11, 31, 12);
const PRICE = 4039;

const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 760 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const type = (text: string) => fireEvent.changeText(screen.getByTestId('quantity'), text);
const select = (cell: typeof CELL | null) =>
  act(async () => {
    store.dispatch(landMapActions.SetMapSelectCell(cell));
  });

const sold = (shares: object) =>
  realmUpsert('ORBISFELD', {
    quadKey: QUAD_KEY,
    quadKeyParent: QUAD_KEY.slice(0, -1),
    tileX: CELL.x,
    tileY: CELL.y,
    mainnetId: 'anna',
    myStandard: 0,
    myStandardCoupon: 0,
    myLbLand: 0,
    otherStandard: 0,
    ...shares,
  });

const tileOfAnna = (standard: number) => ({
  quadKey: QUAD_KEY,
  quadKeyParent: QUAD_KEY.slice(0, -1),
  tile: { x: CELL.x, y: CELL.y },
  owners: [{ mainnetId: 'anna', standard, standardCoupon: 0 }],
});

beforeEach(async () => {
  jest.useFakeTimers({ now: NOON });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  purchaseLand.mockReset();
  signInLand.mockReset().mockRejectedValue(new Error('No answer'));
  cancel.mockReset().mockResolvedValue({ isMade: false });
  await keyValueStore.remove(STORAGE_KEYS.OPEN_LAND_ORDER);
  fetchMyLands.mockReset().mockResolvedValue({ success: true, data: [tileOfAnna(2)] });
  await emptyTables();
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount({ userId: 'anna', isNonKycUser: false }));
  store.dispatch(landMapActions.setUser({ ...USER, premium: true }));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={METRICS}>
        <PurchaseButton />
        <PremiumPurchaseButton />
        <PurchaseConfirmSheet />
        <LandNoticePopup />
      </SafeAreaProvider>
    </Provider>,
  );
});

async function order(shares: string) {
  await select(CELL);
  await press('Purchase, Standard');
  type(shares);
  await press('BUY');
}

test('without a tile the user is asked to choose one', async () => {
  await press('Purchase, Standard');
  expect(screen.getByText('Please choose land!')).toBeOnTheScreen();
  await press('OK');
  expect(screen.queryByText('Please choose land!')).toBeNull();
});

test('an order is limited by the tile, the balance and the coupons', async () => {
  await sold({ otherStandard: TILE_MAX_UNITS - 5, myStandardCoupon: 1 });
  await realmUpsert('ORBISFELD_COUPON', { itemId: LAND_COUPON_ID, quantity: 2, mainnetId: 'anna' });
  await select(CELL);
  await press('Purchase, Standard');
  const buy = () => screen.getByRole('button', { name: 'BUY' });

  expect(screen.getByTestId('available')).toHaveTextContent('4 shares');
  expect(buy()).toBeDisabled();
  type('x99');
  expect(screen.getByTestId('quantity')).toHaveProp('value', '4');
  expect(screen.getByTestId('after')).toHaveTextContent('-4,039 ϟ');
  expect(screen.getByLabelText('-4,039 Kova')).toBeOnTheScreen();
  expect(buy()).toBeDisabled();
  type('3,5');
  expect(screen.getByTestId('after')).toHaveTextContent('0 ϟ');
  expect(buy()).toBeEnabled();

  fireEvent.press(screen.getByRole('radio', { name: 'Coupon' }));
  expect(screen.getByTestId('quantity')).toHaveProp('value', '2');
  expect(screen.getByTestId('total')).toHaveTextContent('2 Coupon');
  expect(buy()).toBeEnabled();
});

test('premium land is paid with lbKova', async () => {
  await select(CELL);
  await press('Purchase, Premium');
  type('3');
  expect(screen.getByTestId('after')).toHaveTextContent('-4,000 ϟ');
  expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();
  type('2');
  expect(screen.getByTestId('after')).toHaveTextContent('4,000 ϟ');
  await press('BUY');
  await press('Confirm');
  expect(purchaseLand.mock.lastCall?.[0]).toMatchObject({ type: 'premium', payment: 'lbKova' });
});

test('a tile that is sold out closes the order with a message', async () => {
  await sold({ otherStandard: TILE_MAX_UNITS });
  await select(CELL);
  await press('Purchase, Premium');
  expect(screen.getByText('This land is full')).toBeOnTheScreen();
  expect(screen.queryByText('BUY')).toBeNull();
});

test('bought land is in the tile, in the own list and in the balance', async () => {
  const reply: PurchaseReply = {
    success: true,
    data: [tileOfAnna(2)],
    updatedUser: {
      ...USER,
      premium: true,
      selectTypeEnabled: false,
      selectTypeDone: false,
      coinBalance: 12_117 - 2 * PRICE,
    },
    purchaseRecord: { itemId: LAND_COUPON_ID, quantity: 1, mainnetId: 'anna' },
  };
  purchaseLand.mockResolvedValue(reply);
  await order('2');
  expect(screen.getByText('Do you want to buy 2 share(s)? (8078 ϟ)')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  // A second press at once must not buy a second time.
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await settle();

  expect(purchaseLand).toHaveBeenCalledTimes(1);
  expect(purchaseLand.mock.lastCall?.[0]).toMatchObject({
    ...{ mainnetId: 'anna', token: 'token', quadKey: QUAD_KEY },
    ...{ type: 'standard', payment: 'coin', quantity: 2 },
  });
  expect(screen.getByText('Buy land successfully!')).toBeOnTheScreen();
  expect(await realmGetAll('ORBISFELD')).toMatchObject([{ quadKey: QUAD_KEY, myStandard: 2 }]);
  expect(await realmGetAll('MY_LAND')).toMatchObject([{ quadKey: QUAD_KEY, standard: 2 }]);
  expect(await realmGetAll('ORBISFELD_COUPON')).toMatchObject([{ quantity: 1 }]);
  expect(await realmGetAll('ALLCOIN_SCHEMA')).toMatchObject([{ lKova: '4,039' }]);
  expect(store.getState().orbisfeld).toMatchObject({ USER: { coinBalance: 4039 }, CELL: null });
  await press('OK');
  expect(screen.queryByText('Confirm')).toBeNull();
});

test('the map draws bought land, also if it has drawn its tiles again in the meantime', async () => {
  const draw = () => {
    store.dispatch(landMapActions.setDrawing(!store.getState().orbisfeld.DRAWING));
  };
  purchaseLand.mockImplementation(async () => {
    draw();
    return { success: true, data: [tileOfAnna(2)] };
  });
  await order('2');
  const before = store.getState().orbisfeld.DRAWING;
  await press('Confirm');
  // Twice.
  expect(store.getState().orbisfeld.DRAWING).toBe(before);
});

test('closing the question doesn’t take back an order that has been sent, and its outcome is told', async () => {
  let answer = (_: PurchaseReply) => {};
  purchaseLand.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await order('2');
  await press('Confirm');
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  // Of two buttons with this name, the first belongs to the order below the question.
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) ?? screen.root);
  await settle();
  expect(screen.queryByText('Do you want to buy 2 share(s)? (8078 ϟ)')).toBeNull();
  // Nor can the same order be sent a second time meanwhile.
  await press('BUY');
  expect(screen.getByRole('button', { name: 'Processing' })).toBeDisabled();

  answer({ success: true, data: [tileOfAnna(2)] });
  await settle();
  expect(screen.getByText('Buy land successfully!')).toBeOnTheScreen();
  expect(purchaseLand).toHaveBeenCalledTimes(1);
});

test.each<[what: string, reply: PurchaseReply | undefined, message: RegExp]>([
  ['a lost answer', undefined, /^No answer has come/],
  [
    'a refusal',
    { success: false, error: { code: 409, message: 'The tile has fewer free shares.' } },
    /^Buy land unsuccessfully! The tile has fewer/,
  ],
  ['a refusal without a reason', { success: false }, /^Buy land unsuccessfully!$/],
])('%s is told as what it is, and the order can be sent again', async (_, reply, message) => {
  purchaseLand.mockResolvedValue(reply);
  await order('2');
  await press('Confirm');
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(fetchMyLands).not.toHaveBeenCalled();
  await press('OK');
  await press('BUY');
  await press('Confirm');
  expect(purchaseLand).toHaveBeenCalledTimes(2);
});

test('after a refusal the order shows what the user really has', async () => {
  const error = { code: 409, message: 'Your balance is too low.' };
  purchaseLand.mockResolvedValue({ success: false, error });
  signInLand.mockResolvedValue({
    success: true,
    data: {
      ...USER,
      premium: true,
      selectTypeEnabled: false,
      selectTypeDone: false,
      coinBalance: 50,
    },
  });
  await order('2');
  await press('Confirm');
  await press('OK');
  expect(screen.getByTestId('before')).toHaveTextContent('50 ϟ');
  expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();
});

test('the user confirms the price that is charged, also after midnight', async () => {
  await order('2');
  jest.setSystemTime(NOON + DAY_MS);
  await press('Confirm');
  expect(purchaseLand).not.toHaveBeenCalled();
  expect(screen.getByText('Do you want to buy 2 share(s)? (8080 ϟ)')).toBeOnTheScreen();
  await press('Confirm');
  expect(purchaseLand).toHaveBeenCalledTimes(1);
});

test('without a sign-in to the land service no coupons can be spent', async () => {
  await realmUpsert('ORBISFELD_COUPON', { itemId: LAND_COUPON_ID, quantity: 2, mainnetId: 'anna' });
  act(() => void store.dispatch(landMapActions.setUser({ mainnetId: undefined })));
  await select(CELL);
  await press('Purchase, Standard');
  fireEvent.press(screen.getByRole('radio', { name: 'Coupon' }));
  type('1');
  expect(screen.getByTestId('after')).toHaveTextContent('1 Coupon');
  expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();
});

test('land stays bought if the list of it can’t be refreshed', async () => {
  purchaseLand.mockResolvedValue({ success: true, data: [tileOfAnna(2)] });
  fetchMyLands.mockRejectedValue(new Error('No answer'));
  await order('2');
  await press('Confirm');
  expect(screen.getByText(/^The land is yours/)).toBeOnTheScreen();
  expect(await realmGetAll('ORBISFELD')).toHaveLength(1);
});

test('after a lost answer the same order keeps its key, and any other has a new one', async () => {
  purchaseLand.mockResolvedValue(undefined);
  const keyOf = async (quantity: string) => {
    type(quantity);
    await press('BUY');
    await press('Confirm');
    await press('OK');
    return purchaseLand.mock.lastCall?.[0].idempotencyKey;
  };
  await select(CELL);
  await press('Purchase, Standard');
  const first = await keyOf('2');
  expect(await keyOf('2')).toBe(first);
  expect(cancel).not.toHaveBeenCalled();

  // The first one may still be on its way. Beside another order it mustn't arrive any more.
  const sent = purchaseLand.mock.calls.length;
  cancel.mockRejectedValueOnce(new Error('No answer'));
  await keyOf('1');
  expect(purchaseLand).toHaveBeenCalledTimes(sent);
  const second = await keyOf('1');
  expect(second).not.toBe(first);
  expect(cancel).toHaveBeenCalledWith({ userId: 'anna', token: 'token' }, first);

  purchaseLand.mockResolvedValue({ success: true, data: [tileOfAnna(1)] });
  expect(await keyOf('1')).toBe(second);
  // An equal order after a success is another one.
  await select(CELL);
  expect(await keyOf('1')).not.toBe(second);
});

test('who was never told of bought land can buy more only after a look at the list', async () => {
  await keyValueStore.set(STORAGE_KEYS.OPEN_LAND_ORDER, 'sent before the app was closed');
  cancel.mockResolvedValue({ isMade: true });
  purchaseLand.mockResolvedValue({ success: true, data: [tileOfAnna(4)] });
  await order('2');
  const refresh = () => refreshMyLands(SCHEMA_NAMES_DEFAULT, { mainnetId: 'anna', token: 'token' });
  const confirm = async () => {
    await press('Confirm');
    expect(screen.getByText(/^No answer has come. Refresh the list/)).toBeOnTheScreen();
    await press('OK');
    await press('BUY');
  };
  await confirm();
  fetchMyLands.mockResolvedValueOnce({ success: false });
  await expect(refresh()).rejects.toBeDefined();
  await confirm();
  expect(purchaseLand).not.toHaveBeenCalled();

  await refresh();
  await press('Confirm');
  expect(screen.getByText('Buy land successfully!')).toBeOnTheScreen();
});

describe('who has got no answer can buy more only after a look at the list,', () => {
  const refresh = () => refreshMyLands(SCHEMA_NAMES_DEFAULT, { mainnetId: 'anna', token: 'token' });
  const expectNoOtherSold = async () => {
    cancel.mockResolvedValue({ isMade: true });
    const sent = purchaseLand.mock.calls.length;
    await order('3');
    await press('Confirm');
    expect(screen.getByText(/^No answer has come/)).toBeOnTheScreen();
    expect(purchaseLand).toHaveBeenCalledTimes(sent);
  };

  test('also if the session had ended at the second try', async () => {
    purchaseLand.mockResolvedValueOnce(undefined);
    await order('2');
    await press('Confirm');
    await press('OK');
    const error = { code: REJECT_CODE, message: 'Ended.' };
    purchaseLand.mockResolvedValueOnce({ success: false, error });
    await press('BUY');
    await press('Confirm');
    await expectNoOtherSold();
  });

  test('also if that list was asked for before the order, and came after it', async () => {
    let list = (_: LandReply<LandTileInfo[]>) => {};
    fetchMyLands.mockReturnValueOnce(
      new Promise((resolve) => {
        list = resolve;
      }),
    );
    const refreshed = refresh();
    purchaseLand.mockResolvedValueOnce(undefined);
    await order('2');
    await press('Confirm');
    await press('OK');
    list({ success: true, data: [] });
    await refreshed;
    await expectNoOtherSold();
  });
});

test.each(['the land service', 'the question after an unanswered order'])(
  'the end of the session, as told by %s, shows in the popup of all pages',
  async (teller) => {
    const ended = { success: false, error: { code: REJECT_CODE, message: 'Ended.' } };
    if (teller === 'the land service') purchaseLand.mockResolvedValue(ended);
    else {
      await keyValueStore.set(STORAGE_KEYS.OPEN_LAND_ORDER, 'unanswered');
      cancel.mockRejectedValue(landRefusal(ended));
    }
    fetchMyLands.mockResolvedValue(ended);
    await order('1');
    await press('Confirm');
    expect(store.getState().popup).toMatchObject({ visible: true, title: 'Notice' });
    expect(screen.queryByText(/Do you want to buy|unsuccessfully/)).toBeNull();
  },
);

test('a tile that the phone doesn’t know has no owners until the land service names them', async () => {
  await select(CELL);
  await press('Purchase, Standard');
  expect(screen.getByTestId('available')).toHaveTextContent('4,096 shares');
  fireEvent.press(screen.getByRole('radio', { name: 'Coupon' }));
  type('5000');
  expect(screen.getByTestId('quantity')).toHaveProp('value', String(COUPON_LIMIT));
  expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();

  // On a slow line the answer comes while the user is filling in the order.
  await sold({ otherStandard: TILE_MAX_UNITS - 5 });
  act(() => store.dispatch(landMapActions.setDrawing(!store.getState().orbisfeld.DRAWING)));
  await settle();
  expect(screen.getByTestId('available')).toHaveTextContent('5 shares');
});
