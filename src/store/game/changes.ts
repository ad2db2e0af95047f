import type { Action } from 'redux';
import type { GameRequestType } from './gameActionTypes';

/** The requests that change something for the player. */
export const CHANGES: GameRequestType[] = [
  'REPAIR_ITEM',
  'UPGRADE_ITEM',
  'GET_ACTIVITIES',
  'GET_REWARD',
  'CANCEL_ACTIVITIES',
  'BUY_BEAUTY',
  'BUY_ITEM',
  'UPGRADE_BUILDING',
  'GET_MATCH',
  'GET_SPIN',
  'HIDE_ITEM',
  'UPGRADE_ABILITY',
  'GET_REWARK_WALK',
];

export const isChange = ({ type }: Action): boolean => CHANGES.some((change) => change === type);

/** Whether the action reports how a request that changes something has ended. */
export const isChangeResult = ({ type }: Action): boolean =>
  CHANGES.some((change) => [`SUCCESS_${change}`, `ERROR_${change}`].includes(type));
