import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { accountActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { useAccountRemoval } from './useAccountRemoval';

test('whoever has removed the account is signed out, even if the phone can’t delete its data', async () => {
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 12), doNotFake: ['setTimeout', 'setInterval'] });
  jest.spyOn(console, 'log').mockImplementation();
  const request = jest.spyOn(globalThis, 'fetch');
  request.mockResolvedValue(Response.json({ success: true }));
  jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('The disk is full'));

  const store = createStore(rootReducer);
  store.dispatch(accountActions.updateAccount({ userId: 'anna', token: 'x' }));
  const { result } = renderHook(useAccountRemoval, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.ask());
  act(() => store.getState().popup.buttons?.confirm.onPress?.());
  act(() => result.current.dialog.setKeyInput('secret123'));
  await act(async () => result.current.dialog.buttons.confirm.onPress?.());

  await waitFor(() => expect(store.getState().splash.isAuth).toBe(true));
  expect(request.mock.lastCall?.[1]?.body).toMatch('"password":"secret123"');
  expect(store.getState().account.userId).toBeUndefined();
});
