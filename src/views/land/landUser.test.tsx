import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LAND_COUPON_ID, REJECT_CODE } from '@/api/contract/landRecords';
import { landApi } from '@/api/landApi';
import { LAND_NOTICES } from '@/config/landMapConstants';
import { RELOGIN_ACTION } from '@/config/textConstants';
import { realmGetAll } from '@/database';
import { accountActions } from '@/store/actionCreators';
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
  store.dispatch(
    accountActions.updateAccount({ userId: 'anna', token: 'token', isNonKycUser: false }),
  );
});

test('the land user is known once the map opens, and chooses a type if they have not', async () => {
  const purchaseRecord = { itemId: LAND_COUPON_ID, quantity: 3, mainnetId: 'anna' };
  signInLand.mockResolvedValue({ success: true, data: USER, purchaseRecord });
  await show(<Screen />);
  expect(signInLand).toHaveBeenCalledWith({ mainnetId: 'anna', token: 'token' });
  expect(land()).toMatchObject({ USER, selectTypePopup: {} });
  expect(await realmGetAll('ORBISFELD_COUPON')).toEqual([purchaseRecord]);

  // The answer to the choice got lost, so its question is still open.
  store.dispatch(landMapActions.addPopup({ names: ['selectTypeConfirmPopup'] }));
  signInLand.mockResolvedValue({ success: true, data: { ...USER, selectTypeDone: true } });
  await show(<Screen />);
  expect(land().selectTypePopup).toBeUndefined();
  expect(land().selectTypeConfirmPopup).toBeUndefined();
});

test.each([
  [{ code: REJECT_CODE, message: '' }, 'The login session has expired', RELOGIN_ACTION],
  [{ code: 503, message: '' }, 'Error, please try again later!', undefined],
  [undefined, 'Please check time or network in your device', undefined],
])('a failed sign-in changes no user and says why: %j', async (error, notice, action) => {
  if (error) signInLand.mockResolvedValue({ success: false, error });
  else signInLand.mockRejectedValue(new Error('No answer'));
  await show(<Screen />);
  expect(land().USER).toEqual({});
  expect(land().NOTIFICATION).toBe(notice);
  expect(land().ACTION).toBe(action);
});

test.each([[{ success: false, error: { code: REJECT_CODE, message: '' } }], [undefined]])(
  'a failure that nobody has read is forgotten once a sign-in succeeds: %j',
  async (reply) => {
    if (reply) signInLand.mockResolvedValueOnce(reply);
    else signInLand.mockRejectedValueOnce(new Error('No answer'));
    (await show(<Screen />)).unmount();
    signInLand.mockResolvedValue({ success: true, data: USER });
    await show(<Screen />);
    // Otherwise the map would ask a user who has just signed in to do so again.
    expect(land()).toMatchObject({ USER, NOTIFICATION: '' });
    expect(land().ACTION).not.toBe(RELOGIN_ACTION);
  },
);

test('a map that was opened without a connection signs in once there is one', async () => {
  jest.useFakeTimers();
  signInLand.mockReset().mockRejectedValue(new Error('No answer'));
  await show(<Screen />);
  act(() => void store.dispatch(landMapActions.setNotification('')));
  const wait = () => act(() => jest.advanceTimersByTimeAsync(15_000));
  await wait();
  // The user has been told already.
  expect(land()).toMatchObject({ USER: {}, NOTIFICATION: '' });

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

  postSelectType.mockResolvedValueOnce({ success: false });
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
  fireEvent.press(screen.getByRole('button', { name: '취소' }));
  expect(land().selectTypePopup).toBeUndefined();
  await act(async () => answer());
  expect(postSelectType).toHaveBeenLastCalledWith(
    expect.objectContaining({ mainnetId: 'anna', selectType: 'USE_BLKOVA' }),
  );
  expect(land().selectTypeConfirmPopup).toBeUndefined();
});
