import type { AppDispatch } from '@/store';
import { splashActions } from '@/store/actionCreators';

/** Opens the sign-in page. The store keeps the user, so that the page can fill in the ID. */
export async function reLoginApp(dispatch: AppDispatch): Promise<void> {
  dispatch(splashActions.updateSplash({ isAuth: true }));
}
