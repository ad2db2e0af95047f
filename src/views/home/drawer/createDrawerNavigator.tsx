import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type DrawerActionHelpers,
  DrawerActions,
  type DrawerNavigationState,
  DrawerRouter,
  type DrawerRouterOptions,
  type NavigationProp,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type StaticConfig,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { InertView } from '@/platform/InertView';
import { DrawerPanel } from './DrawerPanel';
import { IsDrawerOpen } from './IsDrawerOpen';

type Options = Record<string, never>;

type DrawerNavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  DrawerNavigationState<ParamListBase>,
  Options,
  Record<string, never>,
  unknown
> &
  DrawerRouterOptions & { drawerContent: () => ReactElement };

function DrawerNavigator({ drawerContent, ...options }: DrawerNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    DrawerNavigationState<ParamListBase>,
    DrawerRouterOptions,
    DrawerActionHelpers<ParamListBase>,
    Options,
    Record<string, never>
  >(DrawerRouter, options);
  const isOpen = state.history.some(({ type }) => type === 'drawer');
  return render(
    <View style={styles.whole}>
      <InertView isInert={isOpen} style={styles.whole}>
        {state.routes.map(({ key }, at) => {
          const isShown = at === state.index;
          // The first page keeps its state while another one is open.
          if (!isShown && at !== 0) return null;
          return (
            <View key={key} style={isShown ? styles.whole : styles.hidden}>
              <IsDrawerOpen value={isOpen}>{descriptors[key]?.render()}</IsDrawerOpen>
            </View>
          );
        })}
      </InertView>
      <DrawerPanel isOpen={isOpen} onClose={() => navigation.dispatch(DrawerActions.closeDrawer())}>
        {drawerContent()}
      </DrawerPanel>
    </View>,
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 }, hidden: { display: 'none' } });

interface DrawerTypeBag<ParamList extends ParamListBase> extends NavigatorTypeBagBase {
  ParamList: ParamList;
  State: DrawerNavigationState<ParamList>;
  ScreenOptions: Options;
  EventMap: Record<string, never>;
  NavigationList: { [Name in keyof ParamList]: NavigationProp<ParamList, Name> };
  Navigator: typeof DrawerNavigator;
}

/** Pages with a panel that slides over them from the side. `DrawerActions` open and close it. */
export const createDrawerNavigator = <ParamList extends ParamListBase>(): TypedNavigator<
  DrawerTypeBag<ParamList>,
  StaticConfig<DrawerTypeBag<ParamList>> | undefined
> => createNavigatorFactory(DrawerNavigator)();
