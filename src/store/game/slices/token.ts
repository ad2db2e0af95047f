import { createGameReducer } from '../createGameReducer';

interface TokenVelmoState {
  initState: object;
  /** The game's service no longer knows the session. */
  expiredToken?: boolean;
}

export const tokenVelmoReducer = createGameReducer<TokenVelmoState>(
  { initState: {} },
  { SET_EXPIRED_TOKEN: (state, { data }) => ({ ...state, expiredToken: data }) },
);
