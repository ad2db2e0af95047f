/** The titles of the game's screens. The form of their header depends on them. */
export const GAME_SCREEN_NAMES = {
  home: 'Home',
  inventory: 'Inventory',
  activity: 'Activity',
  spin: 'Spin',
  leaderboard: 'Ranking',
  history: 'History',
  account: 'Profile',
  fight: 'Fight',
  land: 'Land',
} as const;

export type GameScreenName = (typeof GAME_SCREEN_NAMES)[keyof typeof GAME_SCREEN_NAMES];
