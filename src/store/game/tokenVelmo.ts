import { gameReducer } from './gameReducer';

interface TokenVelmoState {
  initState: object;
  /** The game's service no longer knows the session. */
  expiredToken?: boolean;
}

export const tokenVelmoReducer = gameReducer<TokenVelmoState>(
  { initState: {} },
  { SET_EXPIRED_TOKEN: (state, { data }) => ({ ...state, expiredToken: data }) },
);
