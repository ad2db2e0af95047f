import type { Store } from 'redux';
import { verifyEmailCode } from '@/api/emailApi';
import type { RootState } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { patchStoredUser } from '@/store/user/storedUser';

/**
 * Sends the code to the service. If it was right, the user's record on this phone gets the address
 * too. False if the answer doesn't say that the code was right.
 */
export async function confirmEmail(
  store: Store<RootState>,
  email: string,
  code: string,
): Promise<boolean> {
  const { userId = '', token = '' } = store.getState().account;
  const { result } = await verifyEmailCode(userId, token, email, code);
  if (result !== 1) return false;

  await patchStoredUser(userId, { email });
  // Another user may have signed in since the code was sent.
  if (store.getState().account.userId === userId) {
    store.dispatch(accountActions.updateAccount({ email }));
  }
  return true;
}
