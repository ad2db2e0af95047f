/*
 * Runs the hook with a mocked `findReceiver` and the real store, and reads the toast and the popup
 * from that store. As the store outlives each test, the message is emptied before every one. The
 * cases are a check that fails and is repeated, the user's own ID, and an answer that comes when
 * the field already holds something else.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CODE_UNVERIFIED_RECEIVER } from '@/api/contract/accountRoutes';
import type { Done } from '@/api/contract/route';
import { RequestError } from '@/api/http';
import { transferApi } from '@/api/transferApi';
import { toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { useReceiver } from './useReceiver';

const findReceiver = jest.spyOn(transferApi.cKova, 'findReceiver');
const wallet = {
  kind: transferKinds.cKova,
  session: { userId: 'alice', token: 'token' },
  schemas: [],
};
const render = () =>
  renderHook(() => useReceiver(wallet), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result;
const told = () => store.getState().messageToast.message;
beforeEach(() => void store.dispatch(toastActions.updateToast({ message: '' })));

/**
 * The message in the answer is what the user should read, unless the code calls for a text of its
 * own.
 */
const refused = (status: number, code?: string) =>
  new RequestError('Failed', { status, data: { success: false, message: 'Not now.', code } });

test.each([
  ['gets no answer', () => Promise.reject(new RequestError('No answer')), /network/],
  ['is refused', () => Promise.reject(refused(403)), /^Not now\.$/],
  ['is refused as if a session had ended', () => Promise.reject(refused(401)), /^Not now\.$/],
  [
    'finds somebody without identity verification',
    () => Promise.reject(refused(403, CODE_UNVERIFIED_RECEIVER)),
    /^This friend has to verify/,
  ],
  ['finds nobody', async (): Promise<Done> => ({ success: false }), /not found/],
])('after a check that %s, the user is told and the same press works', async (_, fail, text) => {
  const receiver = render();
  act(() => receiver.current.change('bruno'));
  // Fails once and then succeeds, so the second press shows that a failed check does not leave the
  // entry locked as still checking.
  findReceiver.mockImplementationOnce(fail).mockResolvedValueOnce({ success: true });
  await act(async () => receiver.current.check());
  expect(receiver.current).toMatchObject({ id: 'bruno', isChecked: false });
  expect(told()).toMatch(text);
  // Not even the 401 may open a popup.
  expect(store.getState().popup.visible).toBe(false);
  await act(async () => receiver.current.check());
  expect(receiver.current).toMatchObject({ id: 'bruno', isChecked: true });
});

test('users can’t send to themselves, in whatever letters they type their ID', async () => {
  const receiver = render();
  // The spy lives as long as the file, so calls from earlier tests must not count here.
  findReceiver.mockClear();
  for (const id of ['alice', 'ALICE']) {
    act(() => receiver.current.change(id));
    await act(async () => receiver.current.check());
    // The hook returns before it makes a checked entry, so the value is undefined and not false.
    expect(receiver.current.isChecked).toBeFalsy();
  }
  expect(findReceiver).not.toHaveBeenCalled();
});

test('a late answer is not taken for one about the ID that the field holds by then', async () => {
  const receiver = render();
  const answers: ((answer: Done) => void)[] = [];
  // Holds the answers back, so that the test decides when each one comes.
  findReceiver.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const check = (id: string) =>
    act(() => {
      // The change makes a new entry that is not being checked, so the check still under way for
      // the old ID does not block the next one.
      receiver.current.change(id);
      receiver.current.check();
    });
  await check('bruno');
  await check('brunn');
  expect(receiver.current.isChecking).toBe(true);
  // This says yes about "bruno", but the latest entry is that of "brunn": no toast, and the check
  // goes on.
  await act(async () => answers[0]?.({ success: true }));
  expect(receiver.current).toEqual(expect.objectContaining({ id: 'brunn', isChecking: true }));
  expect(told()).toBe('');
  await act(async () => answers[1]?.({ success: false, message: 'Nobody has this ID.' }));
  expect(receiver.current).toMatchObject({ id: 'brunn', isChecked: false });
  expect(told()).toBe('Nobody has this ID.');
});
