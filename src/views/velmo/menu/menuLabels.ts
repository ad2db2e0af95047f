import type { GameMenuRow } from '@/views/velmo/tables/menus';

/** The labels of the menu: keys of texts, or plain words where there is no text. */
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
