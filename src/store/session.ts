import { cancelPendingRequests } from '@/api/http';
import type { AppDispatch } from '@/store';
import { splashActions } from '@/store/actionCreators';

/**
 * Signs the user out: opens the sign-in page, also from the e-mail page of the start. The store keeps the user,
 * so that the page can fill in the ID.
 */
export async function reLoginApp(dispatch: AppDispatch): Promise<void> {
  cancelPendingRequests();
  dispatch(splashActions.updateSplash({ isSplash: false, isAuth: true }));
}
