import type { Dispatch } from 'redux';
import { splashActions } from '@/store/actionCreators';

/** Brings the sign-in pages back, at once. The last user stays known to them. */
export async function reLoginApp(dispatch: Dispatch): Promise<void> {
  dispatch(splashActions.updateSplash({ isAuth: true }));
}
