import type { GameActivityEntry } from './content';
import { gameReducer } from './gameReducer';

export interface ItemsVelmoState {
  /** Nothing of the user slice's record of this name. */
  userPellgrove: object;
  activitiesPellgrove?: GameActivityEntry[];
}

export const itemsVelmoReducer = gameReducer<ItemsVelmoState>(
  { userPellgrove: {} },
  { SET_ACTIVITIES: (state, { data }) => ({ ...state, activitiesPellgrove: data }) },
);
