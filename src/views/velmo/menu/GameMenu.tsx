import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sizedStyles } from '@/components/sizedStyles';
import { colors } from '@/config/theme';
import { useAppSelector } from '@/store';
import { useActivityReward } from '@/views/velmo/activity/activityReward';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import {
  GAME_ETC_MENU,
  GAME_MAIN_MENU,
  type GameMenuEntry,
  type GameMenuGroup,
  type GameMenuRoute,
  type GameMenuRow,
} from '@/views/velmo/tables/menus';
import { ChildMenu } from './ChildMenu';
import { MenuEntry } from './MenuEntry';
import { BAR_INSET } from './menuLayout';

interface GameMenuProps {
  navigation: Pick<BottomTabBarProps['navigation'], 'navigate'>;
}

interface ChildMenuState {
  list: readonly GameMenuEntry[];
  /** The distance from the end of the window, in widths of an entry. */
  position: number;
}

const GAME_CHILD_MENUS: Readonly<Record<GameMenuGroup['name'], ChildMenuState>> = {
  Etc: { list: GAME_ETC_MENU, position: 1 / 8 },
};

/**
 * The tab bar of the game. It marks the entry that was pressed last, also when a screen has led on
 * to another tab.
 */
export function GameMenu({ navigation }: GameMenuProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const { bottom } = useSafeAreaInsets();
  const isLocked = useAppSelector((state) => state.statusVelmoReducer.stateLockAction);
  const showReward = useAppSelector((state) => state.statusVelmoReducer.showReward);
  const [current, setCurrent] = useState<GameMenuRoute>('GameHomeScreen');
  const [opened, setOpened] = useState<GameMenuGroup['name']>();
  useActivityReward();

  // The user cannot leave the reel or a fight while it runs.
  if (isLocked && opened) setOpened(undefined);

  const press = (row: GameMenuRow) => {
    if (row.child) {
      setOpened(row.name === opened ? undefined : row.name);
      return;
    }
    setOpened(undefined);
    setCurrent(row.name);
    if (row.name === 'InventoryScreen') navigation.navigate(row.name, { isUpdate: true });
    else navigation.navigate(row.name);
  };

  return (
    <>
      <View style={styles.bar}>
        <View accessibilityRole="tablist" style={[styles.entries, { marginBottom: bottom }]}>
          {GAME_MAIN_MENU.map((row) => (
            <MenuEntry
              key={row.id}
              row={row}
              isCurrent={row.child ? row.listChild.includes(current) : row.name === current}
              isOpen={row.child ? row.name === opened : undefined}
              hasDot={row.child && showReward}
              disabled={isLocked}
              onPress={() => press(row)}
            />
          ))}
        </View>
      </View>
      {/* Beside the bar: outside of their parent's edges, a screen reader's finger finds no buttons. */}
      {opened && (
        <ChildMenu
          {...GAME_CHILD_MENUS[opened]}
          barHeight={BORDER + metrics.HEIGHT_MENU + bottom}
          dotted={showReward ? 'ActivityScreen' : undefined}
          onPress={press}
          onClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
}

const BORDER = 1;

const stylesFor = sizedStyles(({ HEIGHT_MENU }: GameMetrics) => ({
  bar: { backgroundColor: colors.card, borderTopWidth: BORDER, borderTopColor: colors.line },
  entries: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: HEIGHT_MENU,
    paddingHorizontal: BAR_INSET,
  },
}));
