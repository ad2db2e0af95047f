import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { RequestError } from '@/api/http';
import { transferApi } from '@/api/transferApi';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { transferKinds } from '../transferKinds';
import { sendTransfer } from './sendTransfer';
import { useTransferForm } from './useTransferForm';

jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('./sendTransfer', () => ({
  ...jest.requireActual('./sendTransfer'),
  sendTransfer: jest.fn(),
}));
const fetchBalance = jest.spyOn(transferApi.cKova, 'balance');
jest.spyOn(transferApi.cKova, 'findReceiver').mockResolvedValue({ success: true });

const settle = () => act(() => jest.advanceTimersByTimeAsync(10));

test('after a refusal the form shows what the user really has', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', token: 'pass' }));
  // The user has sent something from another phone since the form was opened.
  fetchBalance.mockResolvedValueOnce(100).mockResolvedValue(5);
  const refusal = { success: false, message: 'Your balance is too low.' } as const;
  jest
    .mocked(sendTransfer)
    .mockRejectedValue(new RequestError('refused', { status: 400, data: refusal }));

  const { result } = renderHook(() => useTransferForm(transferKinds.cKova), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await settle();
  act(() => {
    result.current.receiver.change('ben22');
    result.current.changeAmount('50');
  });
  act(() => result.current.receiver.check());
  await settle();
  act(() => result.current.send());
  await settle();
  expect(result.current.confirmation).toMatchObject({ isVisible: true, order: { amount: 50 } });
  act(() => result.current.confirmation.confirm('secret'));
  await settle();
  expect(store.getState().messageToast.message).toBe('Your balance is too low.');
  expect(result.current.balance).toMatchObject({ balance: 5, isCurrent: true });
});
