import type { Action } from 'redux';
import { accountActions } from '../slices/account';
import { splashActions } from '../slices/splash';

/**
 * Whether a user's game is over: the sign-in pages come back, or an account goes. Anybody may be the
 * next, so the game's slices start anew, and what was still asked for is dropped.
 */
export const endsSession = (action: Action): boolean =>
  accountActions.removeAccount.is(action) ||
  (splashActions.updateSplash.is(action) && action.payload.isAuth === true);
