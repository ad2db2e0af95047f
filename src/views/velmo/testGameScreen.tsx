import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { GameUser } from '@/api/contract/gameRecords';
import type { Routes } from '@/config/routes';
import { readGameList } from '@/database/gameRealmCache';
import { GAME_ACTIVITY_SCHEMA, GAME_BUILDING_SCHEMA } from '@/database/gameSchemas';
import { notifyActionListeners } from '@/store/actionListeners';
import type { ActionOf, AppAction } from '@/store/actionTypes';
import { player } from '@/store/game/testPlayer';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';
import { GameOverlays } from '@/views/velmo/navigator/GameOverlays';
import { useGameContent } from '@/views/velmo/navigator/useGameContent';

const tent = { id: 100, class: 'buildings', type: 'building', maxEnergy: 100 };

const Tab = createBottomTabNavigator<Routes>();
const OtherTab = () => null;
const NoMenu = () => null;

/** What the game's navigator does around its tabs. */
function Around() {
  useGameContent();
  return <GameOverlays />;
}

/**
 * For tests: a tab of the game as its player sees it, with the windows above it. Nobody answers its
 * requests: the test reads what was sent, and dispatches the answer.
 */
export async function showGameScreen(
  screen: ReactElement,
  { user = {}, before = [] }: { user?: Partial<GameUser>; before?: AppAction[] } = {},
) {
  const store = createStore<RootState, AppAction>(
    rootReducer,
    applyMiddleware(notifyActionListeners),
  );
  const { dispatch } = store;
  dispatch(accountActions.updateAccount({ userId: player.id, token: 'pass' }));
  dispatch({
    type: 'SUCCESS_GET_USER',
    getApiGetUser: {
      success: true,
      message: '',
      data: {
        user: { ...player, ...user },
        lists: { otherItems: [], buildings: [tent], activities: [], ranks: [] },
      },
    },
    getApiWalk: {
      success: true,
      message: '',
      data: { walkCount: 0, lastRewardTime: 0, dailyRewardCount: 0 },
    },
  });
  for (const action of before) dispatch(action);
  const dispatched = jest.spyOn(store, 'dispatch');
  const navigation = createNavigationContainerRef<Routes>();

  const shown = render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Tab.Navigator tabBar={NoMenu} screenOptions={{ headerShown: false }}>
          <Tab.Screen name="GameHomeScreen">{() => screen}</Tab.Screen>
          <Tab.Screen name="TwoTabView" component={OtherTab} />
        </Tab.Navigator>
        <Around />
      </NavigationContainer>
    </Provider>,
  );
  // The game reads its lists from the phone once it is open.
  await act(async () => {
    for (const list of [GAME_BUILDING_SCHEMA, GAME_ACTIVITY_SCHEMA] as const)
      await readGameList(list);
  });

  return {
    ...shown,
    send: (...actions: AppAction[]) =>
      act(async () => {
        for (const action of actions) store.dispatch(action);
      }),
    /** What the actions of this type carried, the first one first. */
    sent: <Type extends AppAction['type']>(type: Type) =>
      dispatched.mock.calls
        .map(([action]) => action)
        .filter((action): action is ActionOf<Type> => action.type === type),
    state: () => store.getState(),
    /** Opens another tab. The screen stays as it is, without the focus. */
    leave: () => act(async () => navigation.navigate('TwoTabView')),
    comeBack: () => act(async () => navigation.navigate('GameHomeScreen')),
  };
}
