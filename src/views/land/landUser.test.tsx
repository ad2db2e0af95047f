import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LAND_COUPON_ID, REJECT_CODE } from '@/api/contract/landRecords';
import { RequestError } from '@/api/http';
import { landApi } from '@/api/landApi';
import { LAND_NOTICES } from '@/config/landMapConstants';
import { realmGetAll } from '@/database';
import { accountActions } from '@/store/actionCreators';
import { hidePopup } from '@/store/feedback';
import { landMapActions } from '@/store/slices/orbisfeld';
import { store } from '@/store/store';
import { SelectTypeConfirm } from './selectType/SelectTypeConfirm';
import { SelectTypePopup } from './selectType/SelectTypePopup';
import { useLandSignIn } from './useLandSignIn';

const signInLand = jest.spyOn(landApi, 'signInLand');
const postSelectType = jest.spyOn(landApi, 'postSelectType');

const USER = {
  mainnetId: 'anna',
  token: 'token',
  selectTypeEnabled: true,
  selectTypeDone: false,
  coinBalance: 5,
  lbKovaBalance: 0,
  premium: false,
};

const land = () => store.getState().orbisfeld;

function Screen() {
  useLandSignIn();
  return null;
}

const show = (element: React.ReactElement) => {
  const drawn = render(
    <Provider store={store}>
      <NavigationContainer>{element}</NavigationContainer>
    </Provider>,
  );
  return act(async () => drawn);
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  store.dispatch(accountActions.removeAccount());
  hidePopup(store.dispatch);
  store.dispatch(
    accountActions.updateAccount({ userId: 'anna', token: 'token', isNonKycUser: false }),
  );
});

test('the land user is known once the map opens, and chooses a type if they have not', async () => {
  const purchaseRecord = { itemId: LAND_COUPON_ID, quantity: 3, mainnetId: 'anna' };
  signInLand.mockResolvedValue({ success: true, data: USER, purchaseRecord });
  await show(<Screen />);
  expect(signInLand).toHaveBeenCalledWith({ mainnetId: 'anna', token: 'token' });
  await waitFor(() => expect(land()).toMatchObject({ USER, selectTypePopup: {} }));
  expect(await realmGetAll('ORBISFELD_COUPON')).toEqual([purchaseRecord]);

  // The answer to the choice got lost, so its question is still open.
  store.dispatch(landMapActions.addPopup({ names: ['selectTypeConfirmPopup'] }));
  signInLand.mockResolvedValue({ success: true, data: { ...USER, selectTypeDone: true } });
  await show(<Screen />);
  expect(land().selectTypePopup).toBeUndefined();
  expect(land().selectTypeConfirmPopup).toBeUndefined();
});

test.each([
  [{ code: REJECT_CODE, message: '' }, 'login again'],
  [{ code: 503, message: 'Out of order.' }, 'Out of order.'],
  [undefined, 'Please check time or network in your device'],
])('a failed sign-in changes no user and says why: %j', async (error, text) => {
  if (error) signInLand.mockResolvedValue({ success: false, error });
  else signInLand.mockRejectedValue(new RequestError('No answer'));
  await show(<Screen />);
  expect(land()).toMatchObject({ USER: {}, NOTIFICATION: '' });
  const { popup, messageToast } = store.getState();
  expect(popup.message || messageToast.message).toMatch(text);
});

test('a map that was opened without a connection signs in once there is one', async () => {
  jest.useFakeTimers();
  signInLand.mockReset().mockRejectedValue(new RequestError('No answer'));
  await show(<Screen />);
  const wait = () => act(() => jest.advanceTimersByTimeAsync(15_000));
  await wait();
  expect(land().USER).toEqual({});

  signInLand.mockResolvedValue({ success: true, data: USER });
  await wait();
  expect(land().USER).toEqual(USER);
  await wait();
  expect(signInLand).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('the choice of a type ends only when the service has recorded it', async () => {
  store.dispatch(landMapActions.setUser(USER));
  await show(<SelectTypePopup />);
  fireEvent.press(screen.getByRole('radio', { name: LAND_NOTICES.USE_BLKOVA }));
  fireEvent.press(screen.getByRole('button', { name: '확인' }));
  expect(land().selectTypePopup).toBeUndefined();

  // The answer is lost, and nobody can say what has become of the choice.
  postSelectType.mockResolvedValueOnce({ success: false });
  signInLand.mockRejectedValueOnce(new RequestError('No answer'));
  await show(<SelectTypeConfirm />);
  const confirm = () =>
    act(async () => fireEvent.press(screen.getByRole('button', { name: '확인' })));
  expect(screen.getByText(LAND_NOTICES.USE_BLKOVA)).toBeVisible();
  await confirm();
  expect(land().selectTypeConfirmPopup).toBeDefined();
  expect(store.getState().messageToast.message).toMatch('network');

  const ended = { success: false, error: { code: REJECT_CODE, message: '' } };
  postSelectType.mockResolvedValueOnce(ended);
  await confirm();
  expect(land().selectTypeConfirmPopup).toBeDefined();
  expect(store.getState().popup).toMatchObject({ visible: true, title: 'Notice' });

  let answer = () => {};
  postSelectType.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({ success: true });
    }),
  );
  await confirm();
  // Another choice would no longer count.
  expect(screen.getByRole('button', { name: '취소' })).toBeDisabled();
  await act(async () => answer());
  expect(postSelectType).toHaveBeenLastCalledWith(
    expect.objectContaining({ mainnetId: 'anna', selectType: 'USE_BLKOVA' }),
  );
  expect(land().selectTypeConfirmPopup).toBeUndefined();
});

test.each([
  ['closes', true],
  ['begins anew', false],
])('after a refusal the choice %s, as the land service says', async (_, selectTypeDone) => {
  const data = { label: 'Land', selectType: 'USE_BLKOVA' };
  store.dispatch(landMapActions.addPopup({ names: ['selectTypeConfirmPopup'], data }));
  const message = 'You have no type of land to choose.';
  postSelectType.mockResolvedValueOnce({ success: false, error: { code: 409, message } });
  signInLand.mockResolvedValueOnce({ success: true, data: { ...USER, selectTypeDone } });
  await show(<SelectTypeConfirm />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: '확인' })));
  expect(store.getState().messageToast.message).toBe(message);
  expect(land().selectTypeConfirmPopup).toBeUndefined();
  expect(land().selectTypePopup !== undefined).toBe(!selectTypeDone);
});
