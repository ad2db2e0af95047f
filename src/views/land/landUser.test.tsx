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
import { LandPopupHost } from './panels/LandPopupHost';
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
  const asked: unknown[] = [];
  const stop = store.subscribe(() => land().selectTypePopup && asked.push(land().USER.mainnetId));
  await show(<Screen />);
  expect(signInLand).toHaveBeenCalledWith({ mainnetId: 'anna', token: 'token' });
  await waitFor(() => expect(land()).toMatchObject({ USER, selectTypePopup: {} }));
  stop();
  // The question begins with the user's ID.
  expect(new Set(asked)).toEqual(new Set(['anna']));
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
  store.dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
  await show(<LandPopupHost />);
  fireEvent.press(screen.getByRole('radio', { name: LAND_NOTICES.USE_BLKOVA }));
  fireEvent.press(screen.getByRole('button', { name: '확인' }));

  postSelectType.mockResolvedValueOnce({ success: false, error: { message: 'No answer' } });
  const confirm = () =>
    act(async () => fireEvent.press(screen.getByRole('button', { name: '확인' })));
  expect(screen.getByText(LAND_NOTICES.USE_BLKOVA)).toBeVisible();
  await confirm();
  expect(store.getState().messageToast.message).toMatch('network');

  const ended = { success: false, error: { code: REJECT_CODE, message: '' } };
  postSelectType.mockResolvedValueOnce(ended);
  await confirm();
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
  expect(screen.queryByRole('button', { name: '확인' })).toBeNull();
  // Nothing says any more that an earlier try has failed.
  expect(store.getState().messageToast.visible).toBe(false);
});

test('a sign-in from before the choice, answered late, does not ask for it again', async () => {
  let answer = () => {};
  signInLand.mockReset().mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({ success: true, data: USER });
    }),
  );
  signInLand.mockResolvedValue({ success: true, data: { ...USER, selectTypeDone: true } });
  const data = { label: 'Premium', selectType: 'USE_BLKOVA' };
  store.dispatch(landMapActions.addPopup({ names: ['selectTypeConfirmPopup'], data }));
  postSelectType.mockResolvedValueOnce({ success: true });
  await show(
    <>
      <Screen />
      <LandPopupHost />
    </>,
  );
  await act(async () => fireEvent.press(screen.getByRole('button', { name: '확인' })));
  await act(async () => answer());
  await waitFor(() => expect(land().USER.selectTypeDone).toBe(true));
  expect(screen.queryByRole('radio')).toBeNull();
});

test.each([
  ['closes', true],
  ['stays open with what the user has chosen', false],
])('after a refusal the choice %s, as the land service says', async (_, selectTypeDone) => {
  const data = { label: 'Premium', selectType: 'USE_BLKOVA' };
  store.dispatch(landMapActions.addPopup({ names: ['selectTypeConfirmPopup'], data }));
  const message = 'You have no type of land to choose.';
  postSelectType.mockResolvedValueOnce({ success: false, error: { code: 409, message } });
  signInLand.mockResolvedValueOnce({ success: true, data: { ...USER, selectTypeDone } });
  await show(<LandPopupHost />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: '확인' })));
  expect(store.getState().messageToast.message).toBe(message);
  expect(screen.queryByText('Premium') !== null).toBe(!selectTypeDone);
  expect(screen.queryByRole('radio')).toBeNull();
});
