import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { usePhoneVerification } from './usePhoneVerification';

const TOO_MANY = 'Too many codes for one day. Please try again tomorrow.';

test.each([
  ['that there were too many codes', 429, TOO_MANY, TOO_MANY],
  ['one general sentence if the services fail', 503, 'Out of order.', /contact admin/],
])('the user reads %s', async (_, status, message, told) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ success: false, message }, { status }));
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', token: 'pass' }));
  const { result } = renderHook(usePhoneVerification, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => {
    result.current.phone.onChangeCountry('DE');
    result.current.phone.onChangeNumber('0151 12345678');
  });
  act(() => result.current.submit.onPress());
  await waitFor(() => expect(result.current.submit.busy).toBe(false));
  expect(store.getState().messageToast.message).toMatch(told);
});
