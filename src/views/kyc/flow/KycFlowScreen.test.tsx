import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AccessibilityInfo, DeviceEventEmitter, Text } from 'react-native';
import { Provider } from 'react-redux';
import { RequestError } from '@/api/http';
import { kycApi } from '@/api/kycApi';
import type { Routes } from '@/config/routes';
import { realmUpsert } from '@/database';
import { deletePhotos, isPhotoStored } from '@/platform/pictureFiles';
import { accountActions } from '@/store/actionCreators';
import { hidePopup, hideToast } from '@/store/feedback';
import { kycActions, kycTable } from '@/store/slices/kyc';
import { store } from '@/store/store';
import { KycReviewStep } from '../review/KycReviewStep';
import { KycFlowScreen } from './KycFlowScreen';
import { KYC_STEPS } from './kycSteps';
import { useKycFlow } from './useKycFlow';

jest.mock('@/api/kycApi');
jest.mock('@/platform/pictureFiles');
const request = jest.mocked(kycApi.sendIdentityNumber);
const Stack = createNativeStackNavigator<Routes>();

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 12) });
  hideToast(store.dispatch);
  hidePopup(store.dispatch);
});

const open = (component: ComponentType) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="KycFlow" component={component} />
          <Stack.Screen name="Home">{() => <Text>Home page</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

const isBusy = () => store.getState().kyc.loadingKyc;
const choosePassport = () => act(async () => fireEvent.press(screen.getByText('Use my passport')));

test('Back hides the busy overlay, and neither leaves it nor sends anything twice', async () => {
  store.dispatch(accountActions.updateAccount({ userId: 'chidi', token: 't', nationality: 'NG' }));
  open(KycFlowScreen);
  jest.mocked(deletePhotos).mockClear();
  let answer = () => {};
  request.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ success: true });
      }),
  );
  await choosePassport();
  expect(isBusy()).toBe(true);

  await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(isBusy()).toBe(false);
  expect(deletePhotos).not.toHaveBeenCalled();

  await choosePassport();
  expect(isBusy()).toBe(true);
  await act(async () => answer());
  expect(isBusy()).toBe(false);
  expect(request).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Use my passport')).toBeNull();
});

test('a phone number is sent whole, however it is grouped', async () => {
  store.dispatch(accountActions.updateAccount({ userId: 'chidi', token: 't', nationality: 'NG' }));
  open(KycFlowScreen);
  fireEvent.press(screen.getByText('Use my NIN'));
  fireEvent.changeText(screen.getByPlaceholderText('NIN'), '01234567');
  fireEvent.changeText(screen.getByPlaceholderText('Phone number'), '0803 123 4567');
  await act(async () => fireEvent.press(screen.getByText('Send')));
  expect(request).toHaveBeenLastCalledWith(expect.objectContaining({ phone: 8_031_234_567 }));
});

test('the end of the session is told by a popup alone', async () => {
  store.dispatch(accountActions.updateAccount({ userId: 'julia', token: 't', nationality: 'FR' }));
  open(KycFlowScreen);
  const data = { success: false, message: 'Your session has ended.' } as const;
  act(() => {
    store.dispatch(kycTable.errorGetActionKyc({ response: { status: 401, data } }));
  });
  await act(async () => jest.advanceTimersByTime(5000));
  const { popup, messageToast } = store.getState();
  expect(popup).toMatchObject({
    visible: true,
    message: 'This token is not valid. Please login again.',
  });
  expect(messageToast.visible).toBeFalsy();
});

test('the home page shows that the user waits, also if the answer to the photos was lost', async () => {
  const julia = { userId: 'julia', token: 't', nationality: 'FR', isKycDirect: 0 } as const;
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(julia) });
  store.dispatch(accountActions.updateAccount(julia));
  const info = { profile: { isKycDirect: 1 }, standing: {} };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ success: true, data: info }));
  const deniedMessage = 'Your photos are being checked.';
  const data = { success: true, allowed: false, deniedMessage };
  jest.mocked(kycApi.requestKycAction).mockResolvedValueOnce({ status: 200, data });
  open(KycFlowScreen);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Home page')).toBeVisible();
  expect(store.getState().messageToast.message).toBe(deniedMessage);
  expect(store.getState().account.isKycDirect).toBe(1);
});

/** A page of the flow, and a way to another one. Each page is a new one. */
function Pages() {
  const { step, ...flow } = useKycFlow();
  return (
    <>
      <Text>{`Page ${step}`}</Text>
      <KycReviewStep key={step} {...flow} shot="oneSide" />
      <Text onPress={() => flow.next()}>Another page</Text>
    </>
  );
}

function openWithPhotos() {
  open(Pages);
  act(() => {
    const photo = { width: 1, height: 1 };
    store.dispatch(kycActions.saveImageAction({ ...photo, uri: 'file:action.jpg' }));
    store.dispatch(kycActions.saveImageSelfie({ ...photo, uri: 'file:selfie.jpg' }));
    store.dispatch(kycActions.saveImageFront({ ...photo, uri: 'file:front.jpg' }));
  });
}

test('who can’t see the photo hears that it is there to be checked', () => {
  openWithPhotos();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith(
    'Was the picture taken correctly?',
  );
});

const submit = () => act(async () => fireEvent.press(screen.getByText('Submit')));

test('the user waits once the right photos have arrived, and none of them stays on the phone', async () => {
  jest.mocked(isPhotoStored).mockReturnValue(true);
  const julia = { userId: 'julia', token: 't', nationality: 'FR', isKycDirect: 0 } as const;
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(julia) });
  store.dispatch(accountActions.updateAccount(julia));
  openWithPhotos();
  act(() => {
    store.dispatch(kycActions.saveImageBack({ width: 1, height: 1, uri: 'file:back.jpg' }));
  });
  const refusal = { status: 200, data: { success: false, message: 'No face' } };
  const upload = jest
    .mocked(kycApi.requestKycUpload)
    .mockRejectedValueOnce(new RequestError('No answer'))
    .mockResolvedValueOnce(refusal)
    .mockResolvedValueOnce({ status: 200, data: { success: true } });
  for (const isKycDirect of [0, 0, 1]) {
    expect(screen.getByText('Page -1')).toBeOnTheScreen();
    await submit();
    expect(store.getState().account.isKycDirect).toBe(isKycDirect);
  }
  expect(screen.getByText(`Page ${KYC_STEPS.submitted}`)).toBeOnTheScreen();
  expect(upload.mock.lastCall?.[0].photos).toEqual({
    action: expect.objectContaining({ uri: 'file:action.jpg' }),
    selfie: expect.objectContaining({ uri: 'file:selfie.jpg' }),
    front: expect.objectContaining({ uri: 'file:front.jpg' }),
  });

  jest.mocked(deletePhotos).mockClear();
  screen.unmount();
  expect(deletePhotos).toHaveBeenCalledTimes(1);
});

test('photos that are on their way are not sent a second time from another page', async () => {
  jest.mocked(isPhotoStored).mockReturnValue(true);
  const upload = jest.mocked(kycApi.requestKycUpload).mockReturnValue(new Promise(() => {}));
  openWithPhotos();
  await submit();
  fireEvent.press(screen.getByText('Another page'));
  await submit();
  expect(upload).toHaveBeenCalledTimes(1);
});

test('when the phone has deleted a photo to free space, the user begins anew with the first', async () => {
  jest.mocked(isPhotoStored).mockImplementation(({ uri }) => uri !== 'file:selfie.jpg');
  openWithPhotos();
  await submit();
  expect(kycApi.requestKycUpload).not.toHaveBeenCalled();
  expect(screen.getByText('Page 1')).toBeOnTheScreen();
  expect(store.getState().messageToast.message).toMatch('Upload image failed!');
  expect(isBusy()).toBe(false);
});
