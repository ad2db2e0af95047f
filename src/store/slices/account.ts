import type { UserRecord } from '@/api/contract/records';
import { actionsOf, reducerOf } from '../actionsOf';

/** The signed-in user; empty while there is none. */
type AccountState = Partial<UserRecord>;

const start: AccountState = {};

const { payload, bare } = actionsOf<AccountState>();

export const accountActions = {
  /**
   * Fields that are not given keep their value. Remove the account before another user signs in.
   */
  updateAccount: payload('UPDATE_ACCOUNT', (state, fields: Partial<UserRecord>) => ({
    ...state,
    ...fields,
  })),
  removeAccount: bare('REMOVE_ACCOUNT', () => ({})),
};

export const accountReducer = reducerOf(start, accountActions);
