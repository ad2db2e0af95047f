import type { Action } from 'redux';
import { accountActions } from '../slices/account';
import { splashActions } from '../slices/splash';

/**
 * Whether the user leaves: the sign-in pages open, or the account is removed. Another user may be
 * next, so the game's state is reset, and open requests are dropped.
 */
export const endsSession = (action: Action): boolean =>
  accountActions.removeAccount.is(action) ||
  (splashActions.updateSplash.is(action) && action.payload.isAuth === true);
