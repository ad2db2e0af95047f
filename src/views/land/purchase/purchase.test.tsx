import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { LAND_COUPON_ID, type PurchaseReply, REJECT_CODE } from '@/api/contract/landRecords';
import { isSessionOver } from '@/api/failures';
import { RequestError } from '@/api/http';
import { landApi } from '@/api/landApi';
import { landRefusal } from '@/api/landReplies';
import { startOrders } from '@/api/orders';
import type { OpenOrder, Outcome } from '@/api/orderTypes';
import { COUPON_LIMIT, TILE_MAX_UNITS } from '@/config/landNumbers';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll, realmUpsert } from '@/database';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { DAY_MS } from '@/rules/dates';
import { accountActions, toastActions } from '@/store/actionCreators';
import { hidePopup } from '@/store/feedback';
import { answering, noConnection } from '@/store/sagas/testWorkers';
import { landMapActions } from '@/store/slices/orbisfeld';
import { store } from '@/store/store';
import { LandNoticePopup } from './LandNoticePopup';
import { PremiumPurchaseButton, PurchaseButton } from './PurchaseButtons';
import { PurchaseConfirmSheet } from './PurchaseConfirmSheet';

const purchaseLand = jest.spyOn(landApi, 'purchaseLand');
const signInLand = jest.spyOn(landApi, 'signInLand');
const fetchMyLands = jest.spyOn(landApi, 'fetchMyLands');
/** Answers the question for what has become of an order. */
const ask = jest.spyOn(globalThis, 'fetch');
const outcome = (data: object) => answering(200, { success: true, data });
const noAnswer = new RequestError('No answer');

const QUAD_KEY = '1321103023';
const CELL = { quadKey: QUAD_KEY, x: 873, y: 395, level: 10, cell: [], lng: 126.9, lat: 37.7 };
const USER = {
  ...{ mainnetId: 'anna', token: 'token', coinBalance: 12_117, lbKovaBalance: 20_000 },
  ...{ premium: true, selectTypeEnabled: false, selectTypeDone: false },
};
const NOON = Date.UTC(2026, 11, 31, 12);
const PRICE = 4039;

const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 760 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const after = <Answer,>(ms: number, answer: Answer) =>
  new Promise<Answer>((resolve) => {
    setTimeout(() => resolve(answer), ms);
  });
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

/** What the land service answers to an order for two shares. */
const MADE: PurchaseReply = {
  success: true,
  data: [tileOfAnna(2)],
  updatedUser: { ...USER, coinBalance: 12_117 - 2 * PRICE },
  purchaseRecord: { itemId: LAND_COUPON_ID, quantity: 1, mainnetId: 'anna' },
};

let stopOrders: () => void;
/** Hears what the page leaves to be told on any page. */
const tell = jest.fn<void, [OpenOrder, Outcome]>();
const startAsking = () => {
  stopOrders = startOrders({ userId: 'anna', token: 'token' }, tell);
};

beforeEach(async () => {
  jest.useFakeTimers({ now: NOON });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  purchaseLand.mockReset().mockResolvedValue(MADE);
  signInLand.mockReset().mockRejectedValue(noAnswer);
  fetchMyLands.mockReset().mockResolvedValue({ success: true, data: [tileOfAnna(2)] });
  ask.mockReset().mockImplementation(noConnection);
  await keyValueStore.remove(STORAGE_KEYS.OPEN_ORDERS);
  startAsking();
  await emptyTables();
  store.dispatch(accountActions.removeAccount());
  hidePopup(store.dispatch);
  store.dispatch(toastActions.updateToast({ message: '' }));
  store.dispatch(
    accountActions.updateAccount({ userId: 'anna', token: 'token', isNonKycUser: false }),
  );
  store.dispatch(landMapActions.setUser(USER));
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

/** The phone asks for the outcome of open orders for as long as somebody is signed in. */
afterEach(() => stopOrders());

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

const SUCCESS = /^Buy land successfully! .8,078 ϟ → Orbisfeld.$/;

const expectBought = async () => {
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  expect(await realmGetAll('ORBISFELD')).toMatchObject([{ quadKey: QUAD_KEY, myStandard: 2 }]);
  expect(await realmGetAll('MY_LAND')).toMatchObject([{ quadKey: QUAD_KEY, standard: 2 }]);
  expect(await realmGetAll('ORBISFELD_COUPON')).toMatchObject([{ quantity: 1 }]);
  expect(await realmGetAll('ALLCOIN_SCHEMA')).toMatchObject([{ lKova: '4,039' }]);
  expect(store.getState().orbisfeld).toMatchObject({ USER: { coinBalance: 4039 }, CELL: null });
};

test('bought land is in the tile, in the own list and in the balance', async () => {
  await order('2');
  expect(screen.getByText('Do you want to buy 2 share(s)? (8078 ϟ)')).toBeOnTheScreen();
  await press('Confirm');
  expect(purchaseLand.mock.lastCall?.[0]).toMatchObject({
    ...{ mainnetId: 'anna', token: 'token', quadKey: QUAD_KEY },
    ...{ type: 'standard', payment: 'coin', quantity: 2 },
  });
  await expectBought();
  await press('OK');
  expect(screen.queryByText('Confirm')).toBeNull();
});

test('further presses buy nothing, and the user hears the answer before the list of land has come', async () => {
  purchaseLand.mockImplementation(() => after(1000, MADE));
  fetchMyLands.mockImplementation(() => after(30_000, { success: true, data: [tileOfAnna(2)] }));
  await order('2');
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await settle();
  for (const button of screen.getAllByRole('button', { name: 'Processing' })) {
    expect(button).toBeDisabled();
  }
  await settle();
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await expectBought();
  expect(purchaseLand).toHaveBeenCalledTimes(1);
});

test('the map draws bought land, also if it has drawn its tiles again in the meantime', async () => {
  const draw = () => {
    store.dispatch(landMapActions.setDrawing(!store.getState().orbisfeld.DRAWING));
  };
  purchaseLand.mockImplementation(async () => {
    draw();
    return MADE;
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
  // Nor can another order be sent meanwhile, to which its outcome would seem to belong.
  type('1');
  expect(screen.getByRole('button', { name: 'Processing' })).toBeDisabled();
  const neighbour = { ...CELL, quadKey: '1321103022' };
  await select(neighbour);

  answer(MADE);
  await settle();
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  expect(store.getState().orbisfeld.CELL).toEqual(neighbour);
  expect(purchaseLand).toHaveBeenCalledTimes(1);
});

const refused = (code: number, message: string) =>
  landRefusal({ success: false, error: { code, message } });

test('after a lost answer the user hears the outcome as if it had just come', async () => {
  purchaseLand.mockRejectedValue(noAnswer);
  ask.mockImplementation(outcome({ isMade: true, answer: MADE }));
  await order('2');
  await press('Confirm');
  await expectBought();
});

const restart = () => {
  stopOrders();
  startAsking();
  // The land service hasn't signed the user in yet.
  store.dispatch(landMapActions.setUser({ mainnetId: undefined, token: undefined }));
};

test.each([
  ['by itself', () => {}],
  ['after a restart', restart],
])(
  'while nobody can tell the outcome, no more land is ordered, and it follows %s',
  async (_, go) => {
    purchaseLand.mockRejectedValue(noAnswer);
    await order('2');
    await press('Confirm');
    expect(screen.getByText(/^No answer has come.*8,078 ϟ → Orbisfeld.$/s)).toBeOnTheScreen();
    await press('OK');
    expect(screen.getByRole('button', { name: 'Processing' })).toBeDisabled();

    // By now the user may have paid for something else, so the balance in the old answer doesn't count.
    const old = { ...MADE, updatedUser: { ...USER, coinBalance: 9000 } };
    ask.mockImplementation(outcome({ isMade: true, answer: old }));
    const { updatedUser: data, purchaseRecord } = MADE;
    signInLand.mockResolvedValue({ success: true, data, purchaseRecord });
    await act(async () => go());
    await act(() => jest.advanceTimersByTimeAsync(5000));
    await expectBought();
    expect(signInLand).toHaveBeenLastCalledWith({ mainnetId: 'anna', token: 'token' });
  },
);

const TAKEN = 'The tile has fewer free shares.';

test.each([
  ['that comes', refused(409, TAKEN), {}],
  [
    'whose answer was lost',
    noAnswer,
    { isMade: false, refusal: { status: 409, data: { success: false, message: TAKEN } } },
  ],
])(
  'a refusal %s is told with its reason, and the order shows what is left',
  async (_, error, said) => {
    purchaseLand.mockRejectedValue(error);
    ask.mockImplementation(outcome(said));
    signInLand.mockResolvedValue({ success: true, data: { ...USER, coinBalance: 50 } });
    const ben = { mainnetId: 'ben22', standard: TILE_MAX_UNITS - 3, standardCoupon: 0 };
    const { owners, ...tile } = tileOfAnna(2);
    fetchMyLands.mockResolvedValue({
      success: true,
      data: [{ ...tile, owners: [...owners, ben] }],
    });
    await order('2');
    await press('Confirm');
    expect(
      screen.getByText(`Buy land unsuccessfully! ${TAKEN}\n\u20668,078 ϟ → Orbisfeld\u2069`),
    ).toBeOnTheScreen();
    await press('OK');
    expect(screen.getByTestId('before')).toHaveTextContent('50 ϟ');
    expect(screen.getByTestId('available')).toHaveTextContent('1 share');
    expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();
  },
);

test('an order that never arrived can be sent again, and nothing says any more that it is open', async () => {
  purchaseLand.mockRejectedValueOnce(noAnswer);
  await order('2');
  await press('Confirm');
  expect(screen.getByText(/No answer has come/)).toBeOnTheScreen();
  ask.mockImplementation(outcome({ isMade: false }));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(store.getState().messageToast.message).toMatch(/^The transaction was not made/);
  expect(screen.queryByText(/No answer has come/)).toBeNull();
  await press('BUY');
  await press('Confirm');
  await expectBought();
});

test('the user confirms the price that is charged, also after midnight', async () => {
  await order('2');
  jest.setSystemTime(NOON + DAY_MS);
  await press('Confirm');
  expect(purchaseLand).not.toHaveBeenCalled();
  const question = 'Do you want to buy 2 share(s)? (8080 ϟ)';
  expect(screen.getByText(question)).toBeOnTheScreen();
  await press('Cancel');
  expect(screen.getByTestId('total')).toHaveTextContent('8,080 ϟ');
  await press('BUY');
  expect(screen.getByText(question)).toBeOnTheScreen();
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
  fetchMyLands.mockRejectedValue(noAnswer);
  await order('2');
  await press('Confirm');
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  expect(store.getState().messageToast.message).toMatch(/^The land is yours/);
  expect(await realmGetAll('ORBISFELD')).toHaveLength(1);
});

test.each([
  ['to the order', refused(REJECT_CODE, 'Ended.')],
  ['to the question for its outcome', noAnswer],
])('the end of the session, as told %s, is told as on any page', async (_, error) => {
  purchaseLand.mockRejectedValue(error);
  ask.mockImplementation(answering(401, { success: false, message: 'Ended.' }));
  await order('1');
  await press('Confirm');
  expect(isSessionOver(tell.mock.lastCall?.[1].error)).toBe(true);
  expect(screen.queryByText(/Do you want to buy|unsuccessfully|No answer/)).toBeNull();
});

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
