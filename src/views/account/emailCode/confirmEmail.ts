import type { Store } from 'redux';
import { verifyEmailCode } from '@/api/emailApi';
import { patchStoredUser } from '@/helpers/storedUser';
import type { RootState } from '@/store';
import { accountActions } from '@/store/actionCreators';

/**
 * Has the service check the code, and then gives the user the address, here as there. False when the
 * service doesn't confirm it.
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
  // Another user may have signed in meanwhile.
  if (store.getState().account.userId === userId) {
    store.dispatch(accountActions.updateAccount({ email }));
  }
  return true;
}
