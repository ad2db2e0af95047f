/*
 * Renders a screen with a store in which a user is already signed in, and lets the test play the
 * service. The test reads what the screen has requested and then dispatches an answer: a user, a
 * refusal, silence or an error. These answers go through the app's own reducer, so the screen
 * reacts to actual state and not to a mocked one.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { GameUser } from '@/api/contract/gameRecords';
import type { AppAction } from '@/store/actionTypes';
import { reports } from '@/store/reports';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';

/** For tests: a signed-in user on the way into the game, whose service answers when the test says. */

const user: GameUser = {
  id: 'ann',
  gameToken: 'game-1',
  dol: 0,
  zibu: 0,
  energy: 50,
  spin: 30,
  spinItem: { extraSpin: 0, shieldTime: 0, lucky: 0 },
  exp: { level: 1, points: 0, free: 0 },
  rank: { level: 1, points: 0 },
  beauty: { face: 0, hair: 0, skin: 0, gender: 0 },
  ability: {
    power: 1,
    powerBonus: 0,
    agility: 1,
    agilityBonus: 0,
    intelligence: 1,
    intelligenceBonus: 0,
  },
  items: [],
  buildings: [100],
  activity: { id: 100, startTime: 0, active: false, limit: 3 },
  option: { gameSound: true, bgMusic: true },
  activeWallet: false,
};

/**
 * Replies differ only in the gender. The copies leave the user above unchanged, so one test can't
 * affect the next.
 */
const reply = (gender: number) => ({
  success: true,
  data: {
    user: { ...user, beauty: { ...user.beauty, gender } },
    lists: { otherItems: [], buildings: [], activities: [], ranks: [] },
  },
});

const walk = { success: true, data: { walkCount: 0, lastRewardTime: 0, dailyRewardCount: 0 } };

export function enter(screen: ReactNode) {
  const store = createStore<RootState, AppAction>(rootReducer, applyMiddleware(reports));
  // Dispatched before the spy exists, so the sign-in is not recorded.
  store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass-1' }));
  // The spy still passes actions on to the store. It has to be in place before the render, or the
  // requests from the first effects would be missed.
  const sent = jest.spyOn(store, 'dispatch');
  const { rerender, ...shown } = render(<Provider store={store}>{screen}</Provider>);
  // Answers pass through the spy too, but requests filters them out by their type.
  const report = (action: AppAction) => act(() => store.dispatch(action));

  return {
    ...shown,
    // Keeps the same store, so the next screen finds the state that the earlier answers left.
    show: (other: ReactNode) => rerender(<Provider store={store}>{other}</Provider>),
    state: () => store.getState(),
    /** What the screen has asked for since the last time. */
    requests: () =>
      sent.mock.calls
        .splice(0)
        .map(([action]) => action)
        .filter(({ type }) => ['GET_USER', 'GET_L2', 'CHOOSE_CHARACTER'].includes(type)),
    answerUser: (gender: number) =>
      report({ type: 'SUCCESS_GET_USER', getApiGetUser: reply(gender), getApiWalk: walk }),
    answerChoice: (gender: number | 'refusal' | 'silence') => {
      const refusal = { success: false, message: 'Not now' } as const;
      // A number accepts the choice with that gender, "refusal" is an answer without success, and
      // "silence" gives undefined, as if no answer had come.
      const answer =
        typeof gender === 'number' ? reply(gender) : gender === 'refusal' ? refusal : undefined;
      return report({ type: 'SUCCESS_CHOOSE_CHARACTER', getApiChooseUser: answer });
    },
    fail: () => report({ type: 'ERROR_GET_USER', err: undefined }),
  };
}
