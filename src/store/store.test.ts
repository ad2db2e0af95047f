import { roomActions, splashActions } from './actionCreators';
import type { ActionOf } from './actionTypes';
import { landMapActions } from './slices/orbisfeld';
import { store } from './store';

// The store reports the app's state in a timer, which must run before the test ends.
afterAll(() => new Promise((resolve) => setTimeout(resolve)));

const list = { success: true, me: { start: 1 }, data: [] };

it('answers a request by its sagas', async () => {
  const post = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(list));
  const { view } = store.getState();

  store.dispatch(roomActions.getApiGetInvitedList({ userId: 'ann', token: 'pass' }));
  expect(store.getState().view).toEqual({ ...view, fthDataInvited: true });

  await new Promise<void>((resolve) => store.subscribe(resolve));
  expect(store.getState().view.susDataInvited).toEqual(list);
  expect(post).toHaveBeenCalledTimes(1);
});

it('has a type for each action and its value, which the compiler checks here', () => {
  expect(landMapActions.setMapType('night')).toEqual({ type: 'SET_MAP_TYPE', mapType: 'night' });

  // @ts-expect-error: a flag is no text.
  splashActions.updateSplash({ isSplash: 'no' });
  // @ts-expect-error: the map has two zoom levels.
  const zoom: ActionOf<'SET_ZOOM_LEVEL'> = { type: 'SET_ZOOM_LEVEL', data: 3 };
  // @ts-expect-error: the store knows no such action.
  store.dispatch({ type: 'SET_ZOOM', data: zoom });
  // @ts-expect-error: no slice has this name.
  expect(store.getState().acount).toBeUndefined();
});
