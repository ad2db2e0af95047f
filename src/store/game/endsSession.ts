import type { Action } from 'redux';
import { accountActions } from '../slices/account';
import { splashActions } from '../slices/splash';

/**
 * Whether the session ends: the sign-in pages open, or the account is removed. Another user may be next, so
 * the game's state is reset, and pending requests are cancelled.
 */
export const endsSession = (action: Action): boolean =>
  accountActions.removeAccount.is(action) ||
  (splashActions.updateSplash.is(action) && action.payload.isAuth === true);
