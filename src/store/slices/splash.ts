import { actionsOf, reducerOf } from '../actionsOf';

/** Which screens show: start-up, else sign-in, else the signed-in app. */
export interface SplashState {
  isSplash: boolean;
  isAuth: boolean;
}

const start: SplashState = { isSplash: true, isAuth: false };

const { payload } = actionsOf<SplashState>();

export const splashActions = {
  updateSplash: payload('UPDATE_SPLASH', (state, flags: Partial<SplashState>) => ({
    ...state,
    ...flags,
  })),
};

export const splashReducer = reducerOf(start, splashActions);
