import { loginApi } from '@/api/loginApi';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';

/** Signs a demo user of the local services in, for pages that need an account but no sign-in page. */
export async function signInAlice(): Promise<{ userId: string; token: string }> {
  const userId = 'alice';
  const { token = '' } = await loginApi({
    userId,
    pass: 'alice2026',
    fcmToken: '',
    appVersion: '',
  });
  store.dispatch(accountActions.updateAccount({ userId, token, isNonKycUser: false }));
  return { userId, token };
}
