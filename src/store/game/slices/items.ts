import type { GameActivityEntry } from '../content';
import { createGameReducer } from '../createGameReducer';

interface ItemsVelmoState {
  /** Stays empty. The record of the user is in the user slice, under the same name. */
  userPellgrove: object;
  activitiesPellgrove?: GameActivityEntry[];
}

export const itemsVelmoReducer = createGameReducer<ItemsVelmoState>(
  { userPellgrove: {} },
  { SET_ACTIVITIES: (state, { data }) => ({ ...state, activitiesPellgrove: data }) },
);
