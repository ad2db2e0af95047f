import { realmUpsert } from '@/database';
import { accountActions } from '@/store/actionCreators';
import { hidePopup } from '@/store/feedback';
import { store } from '@/store/store';
import { showVerificationResult, withdrawPhotos } from './showVerificationResult';

const ask = jest.spyOn(globalThis, 'fetch');

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const user = { userId: 'anna', token: 'pass', isNonKycUser: false, isKycDirect: 1 } as const;
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
  store.dispatch(accountActions.updateAccount(user));
  hidePopup(store.dispatch);
});

/** Asks for the result, and gives what the user is then told. */
async function lookAt(isKycDirect: 0 | 1, verified = false, isWaiting = true) {
  const data = { profile: { isKycDirect }, standing: { verified } };
  ask.mockResolvedValueOnce(Response.json({ success: true, data }));
  const isKnown = await showVerificationResult(store.dispatch, {
    ...{ userId: 'anna', token: 'pass', openVerification: jest.fn() },
    isWaiting: () => isWaiting,
  });
  return [isKnown, store.getState().popup.message];
}

const REFUSED = [true, expect.stringContaining('could not be verified')];
const NOT_TOLD = [true, ''];

test('the user is told once the photos have been checked, unless they wait no longer', async () => {
  expect(await lookAt(1)).toEqual([false, '']);
  expect(await lookAt(0, true, false)).toEqual([false, '']);
  expect(store.getState().account.isKycDirect).toBe(1);
  expect(await lookAt(0, true)).toEqual([true, expect.stringContaining('is verified')]);
  expect(store.getState().account).toMatchObject({ isKycDirect: 0, verified: true });
  expect(await lookAt(0)).toEqual(REFUSED);
});

test('photos that the user took back are not told as refused, but the next ones are', async () => {
  ask.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(withdrawPhotos('anna', 'pass')).rejects.toThrow();
  expect(await lookAt(0)).toEqual(NOT_TOLD);
  expect(await lookAt(0)).toEqual(REFUSED);

  hidePopup(store.dispatch);
  ask.mockResolvedValueOnce(Response.json({ success: true }));
  await withdrawPhotos('anna', 'pass');
  expect(await lookAt(0)).toEqual(REFUSED);
});
