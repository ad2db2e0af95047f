import type { AppDispatch } from '@/store';
import { splashActions } from '@/store/actionCreators';

/** Brings the sign-in pages back, at once. The last user stays known to them. */
export async function reLoginApp(dispatch: AppDispatch): Promise<void> {
  dispatch(splashActions.updateSplash({ isAuth: true }));
}
