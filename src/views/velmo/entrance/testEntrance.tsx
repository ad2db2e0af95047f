import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { GameLists, GameUser } from '@/api/contract/gameRecords';
import { notifyActionListeners } from '@/store/actionListeners';
import type { AppAction } from '@/store/actionTypes';
import { player } from '@/store/game/testPlayer';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';

/** For tests: a signed-in user enters the game, and the test decides when the service answers. */

type Chosen = GameUser['beauty']['gender'];

const reply = (
  gender: Chosen,
  changes: Partial<GameUser> = {},
  lists: Partial<GameLists> = {},
) => ({
  success: true,
  data: {
    user: { ...player, beauty: { ...player.beauty, gender }, ...changes },
    lists: { otherItems: [], buildings: [], activities: [], ranks: [], ...lists },
  },
});

const walk = { success: true, data: { walkCount: 0, lastRewardTime: 0, dailyRewardCount: 0 } };

const failures = {
  refusal: { success: false, message: 'Not now' } as const,
  'lost answer': undefined,
};

export function enter(screen: ReactNode) {
  const store = createStore<RootState, AppAction>(
    rootReducer,
    applyMiddleware(notifyActionListeners),
  );
  store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass-1' }));
  const sent = jest.spyOn(store, 'dispatch');
  const { rerender, ...shown } = render(<Provider store={store}>{screen}</Provider>);
  const report = (action: AppAction) => act(() => store.dispatch(action));

  return {
    ...shown,
    show: (other: ReactNode) => rerender(<Provider store={store}>{other}</Provider>),
    report,
    state: () => store.getState(),
    /** The requests since the last call. */
    requests: () =>
      sent.mock.calls
        .splice(0)
        .map(([action]) => action)
        .filter(({ type }) =>
          ['GET_USER', 'GET_L2', 'UPDATE_ZIBU', 'CHOOSE_CHARACTER'].includes(type),
        ),
    answerUser: (...content: Parameters<typeof reply>) =>
      report({ type: 'SUCCESS_GET_USER', getApiGetUser: reply(...content), getApiWalk: walk }),
    answerWithoutWalk: () =>
      report({ type: 'SUCCESS_GET_USER', getApiGetUser: reply(1), getApiWalk: undefined }),
    answerChoice: (gender: Chosen | keyof typeof failures) => {
      const answer = typeof gender === 'number' ? reply(gender) : failures[gender];
      return report({ type: 'SUCCESS_CHOOSE_CHARACTER', getApiChooseUser: answer });
    },
    fail: () => report({ type: 'ERROR_GET_USER', err: undefined }),
  };
}
