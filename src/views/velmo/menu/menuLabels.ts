import type { TFunction } from 'i18next';
import { messageText } from '@/locales/messages';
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

/** What a screen reader says of the dot: an activity has ended, and its reward waits. */
export const finishedActivity = (t: TFunction): string =>
  `${messageText(t, MENU_LABELS.ActivityScreen)}, ${t('registerComplete.title')}`;
