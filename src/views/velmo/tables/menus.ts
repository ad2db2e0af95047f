/*
 * Describes the menus of the game as data: a main menu whose last entry opens a small menu, that
 * small menu, and two lists that group screens by purpose. Entries are named after the routes they
 * open, so the type checker ties them to the app's `Routes`. `child` tells a plain entry from a
 * group.
 */
import type { ImageSourcePropType } from 'react-native';
import type { Routes } from '@/config/routes';
import fight from '@/views/velmo/static/icon-game/icon-fight.png';
import activity from '@/views/velmo/static/icon-menu/Activity.png';
import etc from '@/views/velmo/static/icon-menu/Etc.png';
import history from '@/views/velmo/static/icon-menu/History.png';
import home from '@/views/velmo/static/icon-menu/Home.png';
import inventory from '@/views/velmo/static/icon-menu/Inventory.png';
import profile from '@/views/velmo/static/icon-menu/Profile.png';
import rank from '@/views/velmo/static/icon-menu/Rank.png';
import spin from '@/views/velmo/static/icon-menu/Spin.png';

/**
 * `Pick` takes only keys of `Routes`, so a screen that is renamed there fails to compile here.
 */
export type GameMenuRoute = keyof Pick<
  Routes,
  | 'GameHomeScreen'
  | 'InventoryScreen'
  | 'SpinScreen'
  | 'FightScreen'
  | 'ActivityScreen'
  | 'LeaderboardScreen'
  | 'GameHistoryScreen'
  | 'GameAccountScreen'
>;

/** An entry that opens the screen of its name. */
export interface GameMenuEntry {
  /**
   * Counts within one list only: `ActivityScreen` is 0 in one menu and 1 in another. Don't look up
   * an entry of one list by an id from another.
   */
  id: number;
  name: GameMenuRoute;
  imageUrl: ImageSourcePropType;
  child?: false;
  /**
   * Declared so that `listChild` can be read from a `GameMenuRow` before it is known which kind it
   * is.
   */
  listChild?: undefined;
}

/** An entry that opens a small menu. */
export interface GameMenuGroup {
  id: number;
  name: 'Etc';
  imageUrl: ImageSourcePropType;
  /**
   * Required here and never true in `GameMenuEntry`, so a check of `child` narrows the union.
   */
  child: true;
  /** The names of the entries in the small menu. */
  listChild: readonly GameMenuRoute[];
}

export type GameMenuRow = GameMenuEntry | GameMenuGroup;

export const GAME_ETC_MENU: readonly GameMenuEntry[] = [
  { id: 0, name: 'ActivityScreen', imageUrl: activity },
  { id: 1, name: 'LeaderboardScreen', imageUrl: rank },
  { id: 2, name: 'GameHistoryScreen', imageUrl: history },
  { id: 3, name: 'GameAccountScreen', imageUrl: profile },
];

/**
 * Must come after `GAME_ETC_MENU`: the `map` below runs while the module loads, and reading a
 * `const` before its declaration throws.
 */
export const GAME_MAIN_MENU: readonly GameMenuRow[] = [
  { id: 0, name: 'GameHomeScreen', imageUrl: home, child: false },
  { id: 1, name: 'InventoryScreen', imageUrl: inventory, child: false },
  { id: 2, name: 'SpinScreen', imageUrl: spin, child: false },
  { id: 3, name: 'FightScreen', imageUrl: fight, child: false },
  {
    id: 4,
    name: 'Etc',
    imageUrl: etc,
    child: true,
    listChild: GAME_ETC_MENU.map(({ name }) => name),
  },
];

/** The entries of the menu again, grouped by purpose. */
export const GAME_PLAY_MENU: readonly GameMenuEntry[] = [
  { id: 1, name: 'ActivityScreen', imageUrl: activity },
  { id: 2, name: 'SpinScreen', imageUrl: spin },
  { id: 3, name: 'FightScreen', imageUrl: fight },
];

export const GAME_RECORD_MENU: readonly GameMenuEntry[] = [
  { id: 1, name: 'LeaderboardScreen', imageUrl: rank },
  { id: 2, name: 'GameHistoryScreen', imageUrl: history },
];
