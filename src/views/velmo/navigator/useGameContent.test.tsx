import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import type { GameLists, GameUser } from '@/api/contract/gameRecords';
import * as cache from '@/database/gameRealmCache';
import type { AppAction } from '@/store/actionTypes';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';
import { useGameContent } from './useGameContent';

const lists = (maxEnergy: number): GameLists => ({
  otherItems: [],
  buildings: [{ id: 100, class: 'building', type: 'home', maxEnergy }],
  activities: [{ id: 100, class: 'activity', type: 'workout', dol: 30 }],
  ranks: [],
});

/**
 * Writes the lists to the phone in the same moment as the game opens, like the root of the game.
 */
function Root({ children }: PropsWithChildren) {
  useEffect(() => {
    cache.replaceGameLists(lists(50));
  }, []);
  return children;
}

function enterGame() {
  const store = createStore<RootState, AppAction>(rootReducer);
  const sent = jest.spyOn(store, 'dispatch');
  const change = (data: Partial<GameUser>) =>
    store.dispatch({
      type: 'SUCCESS_GET_ACTIVITIES',
      getApiGetActivities: { status: 200, data: { success: true, message: '', data } },
    });
  const signIn = (token: string) =>
    store.dispatch(accountActions.updateAccount({ userId: 'ann', token }));
  signIn('pass-1');
  change({ gameToken: 'game-1', buildings: [100], rank: { level: 3, points: 5 } });
  sent.mockClear();

  renderHook(useGameContent, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <Root>{children}</Root>
      </Provider>
    ),
  });

  /** The types of the actions since the last call. */
  const types = () => sent.mock.calls.splice(0).map(([{ type }]) => type);
  return { store, change, signIn, types, game: () => store.getState().userVelmoReducer };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('the lists are found even while they are being written, and later only changes are sent', async () => {
  const { store, change, types, game } = enterGame();
  expect(types()).toEqual(['SET_USER_TOKEN', 'SET_RANK']);
  expect(game().dataUser).toEqual({ userId: 'ann', userToken: 'pass-1', gameToken: 'game-1' });

  await waitFor(() => expect(game().homeUser).toMatchObject({ id: 100, maxEnergy: 50 }));
  expect(store.getState().itemsVelmoReducer.activitiesPellgrove).toHaveLength(1);
  expect(types()).toEqual(['SET_ACTIVITIES', 'SET_HOME', 'SET_RANK']);

  act(() => store.dispatch({ type: 'STATUS_LOADING', data: true }));
  expect(types()).toEqual(['STATUS_LOADING']);

  act(() => change({ gameToken: 'game-2', rank: { level: 4, points: 0 } }));
  expect(game().rankUser).toMatchObject({ id: 4, score: 0 });
  expect(types()).not.toContain('SET_USER_TOKEN');
});

test('lists that were read for an earlier session never replace newer ones', async () => {
  const reads: ((maxEnergy: number) => void)[] = [];
  const read = jest.spyOn(cache, 'readGameList');
  read.mockImplementation(
    () => new Promise((resolve) => reads.push((energy) => resolve(lists(energy).buildings))),
  );
  const { signIn, types, game } = enterGame();
  await waitFor(() => expect(reads).toHaveLength(1));
  act(() => void signIn('pass-2'));
  expect(types()).toContain('SET_USER_TOKEN');
  await waitFor(() => expect(reads).toHaveLength(2));

  const [old, current] = reads;
  await act(async () => current?.(70));
  await act(async () => reads[2]?.(70));
  expect(game().homeUser).toMatchObject({ maxEnergy: 70 });
  await act(async () => old?.(60));
  await act(async () => reads[3]?.(60));
  expect(game().homeUser).toMatchObject({ maxEnergy: 70 });
});

test('a home whose lists can’t be read is shown all the same', async () => {
  jest.spyOn(cache, 'readGameList').mockResolvedValue(undefined);
  const { game } = enterGame();
  await waitFor(() => expect(game().homeUser).toMatchObject({ id: 100, name: 'Tent' }));
});
