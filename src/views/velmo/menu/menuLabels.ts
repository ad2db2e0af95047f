import type { GameMenuRow } from '@/views/velmo/tables/menus';

/** What the menu's entries are called: the key of a text, or a label that no language translates. */
export const MENU_LABELS: Readonly<Record<GameMenuRow['name'], string>> = {
  GameHomeScreen: 'Home',
  InventoryScreen: 'Inventory',
  SpinScreen: 'Spin',
  FightScreen: 'Fight',
  Etc: 'View_more',
  ActivityScreen: 'Activity',
  LeaderboardScreen: 'Ranking',
  GameHistoryScreen: 'history',
  GameAccountScreen: 'Profile',
};
