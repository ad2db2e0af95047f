import type { UserRecord } from '@/api/contract/records';
import { actionBuilders, createReducer } from '../actionBuilders';

/** The signed-in user; empty while there is none. */
type AccountState = Partial<UserRecord>;

const initialState: AccountState = {};

const { payload, bare } = actionBuilders<AccountState>();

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

export const accountReducer = createReducer(initialState, accountActions);
