import type { Action } from 'redux';
import { gameActionTypes } from './gameActionTypes';
import type { GameResult } from './gameResults';

const isResult = (action: Action): action is GameResult =>
  /^(SUCCESS|ERROR)_/.test(action.type) && Object.hasOwn(gameActionTypes, action.type);

/** Whether the request got no answer, so that its result has no content. */
export const isUnanswered = (result: Action): boolean =>
  Object.entries(result).every(([key, value]) => key === 'type' || value === undefined);

/**
 * Whether the request failed in a way that no screen deals with: no answer came, or no screen reads
 * the refusal.
 */
export function isUnhandledFailure(action: Action): boolean {
  if (!isResult(action)) return false;
  switch (action.type) {
    case 'ERROR_GET_USER':
    case 'ERROR_GET_L2':
    case 'ERROR_UPDATE_ZIBU':
    case 'ERROR_UPDATE_SPIN_ENERGY':
      return true;
    case 'SUCCESS_UPDATE_ZIBU':
      return !action.getApiUpdateZibu?.success;
    case 'SUCCESS_UPDATE_SPIN_ENERGY':
      return !action.getApiUpdateSpinEnergy?.success;
    case 'SUCCESS_GET_REWARK_WALK':
      return !action.getRewardWalk?.success;
    case 'SUCCESS_CHOOSE_CHARACTER':
      return !(action.getApiChooseUser?.success && action.getApiChooseUser.data.user);
    default:
      return isUnanswered(action);
  }
}
