import type { GameMenuRow } from '@/views/velmo/tables/menus';

/** What the menu's entries are called. */
export const MENU_LABELS: Readonly<Record<GameMenuRow['name'], string>> = {
  GameHomeScreen: 'Home',
  InventoryScreen: 'Items',
  SpinScreen: 'Spin',
  FightScreen: 'Fight',
  Etc: 'More',
  ActivityScreen: 'Activity',
  LeaderboardScreen: 'Ranking',
  GameHistoryScreen: 'History',
  GameAccountScreen: 'Profile',
};
