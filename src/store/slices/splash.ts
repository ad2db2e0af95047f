import { actionBuilders, createReducer } from '../actionBuilders';

/**
 * Decides what the app shows: the start-up while `isSplash`, else the sign-in while `isAuth`, else
 * the pages of a signed-in user.
 */
interface SplashState {
  isSplash: boolean;
  isAuth: boolean;
}

const initialState: SplashState = { isSplash: true, isAuth: false };

const { payload } = actionBuilders<SplashState>();

export const splashActions = {
  updateSplash: payload('UPDATE_SPLASH', (state, flags: Partial<SplashState>) => ({
    ...state,
    ...flags,
  })),
};

export const splashReducer = createReducer(initialState, splashActions);
