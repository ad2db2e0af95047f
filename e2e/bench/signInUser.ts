import { loginApi } from '@/api/loginApi';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';

type DemoUser = 'alice' | 'julia';

/** Signs a demo user of the local services in, for pages that need an account but no sign-in page. */
export async function signInUser(userId: DemoUser): Promise<{ userId: string; token: string }> {
  const { token = '' } = await loginApi({
    userId,
    pass: `${userId}2026`,
    fcmToken: '',
    appVersion: '',
  });
  store.dispatch(accountActions.updateAccount({ userId, token, isNonKycUser: false }));
  return { userId, token };
}
