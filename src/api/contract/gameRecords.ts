import type { Gender, ITEM_CLASS, ItemSlot } from '@/config/game/gameIds';

/** The records of the game's service. */

export interface GameItem {
  id: number;
  class: typeof ITEM_CLASS;
  type: ItemSlot;
  /** From 1 to 100. */
  level: number;
  /** The condition, from 5 for a whole item to 0 for a worn-out one, which is useless in fights. */
  fightValue: number;
  /** The character wears it, but the picture doesn't show it. */
  hide: boolean;
}

/** Each ability in full, items included; the `…Bonus` is the part that comes from items. */
export interface GameAbility {
  power: number;
  powerBonus: number;
  agility: number;
  agilityBonus: number;
  intelligence: number;
  intelligenceBonus: number;
}

/** The ids of the character's looks. */
export interface GameLooks {
  face: number;
  hair: number;
  skin: number;
}

export interface GameExperience {
  level: number;
  points: number;
  /** Points that the player can still add to abilities. */
  free: number;
}

/** `level` is the rank, counted from 1, and `points` count towards the next one. */
export interface GameRank {
  level: number;
  points: number;
}

export interface GameActivity {
  id: number;
  /** In ms. It must be 0 while nothing runs: an old time would look like a finished activity. */
  startTime: number;
  active: boolean;
  /** How many activities can still be started today. */
  limit: number;
}

export interface SpinItems {
  /** Spins that were bought or won; they don't come back by themselves. */
  extraSpin: number;
  /** When the shield ends, in ms. */
  shieldTime: number;
  lucky: number;
}

/** The switches of the game. */
export interface GameOptions {
  gameSound?: boolean;
  bgMusic?: boolean;
}

export interface GameUser {
  id: string;
  /** The token of the game's session. The account has a token of its own. */
  gameToken: string;
  dol: number;
  zibu: number;
  energy: number;
  spin: number;
  spinItem: SpinItems;
  exp: GameExperience;
  rank: GameRank;
  /** The gender is 0 until a character is chosen. */
  beauty: GameLooks & { gender: Gender | 0 };
  ability: GameAbility;
  /** One item for each slot, in the order of `ITEM_SLOTS`. */
  items: GameItem[];
  /** The current building first. */
  buildings: number[];
  activity: GameActivity;
  option: GameOptions;
  /** When the next free spin and some energy come back, in ms by the service's clock. */
  nextRefill: number;
  /** When the next day begins, which brings new activities. */
  nextDay: number;
  /** Whether the user has a wallet to which the game can pay out. */
  activeWallet: boolean;
}

/** Something that the game's shop sells. */
export interface GameItemRow {
  id: number;
  class: string;
  type: string;
  zibu: number;
  quantity: number;
}

/** A building, with its price in Dol and the most energy that it allows. */
export interface GameLevelRow {
  id: number;
  class: string;
  type: string;
  exp?: number;
  dol?: number;
  maxEnergy?: number;
}

/** An activity, with its reward in Dol. */
export type GameEnergyRow = GameLevelRow;

/** A rank, and the points that it needs. */
export interface GameExpTableRow {
  id: number;
  name: string;
  exp: number;
}

/** What the game offers. The phone stores these lists for its screens. */
export interface GameLists {
  otherItems: GameItemRow[];
  buildings: GameLevelRow[];
  activities: GameEnergyRow[];
  ranks: GameExpTableRow[];
}

export interface WalkInfo {
  /** How often 500 steps were claimed, ever. */
  walkCount: number;
  /** When steps were last claimed, in ms; 0 if never. */
  lastRewardTime: number;
  dailyRewardCount: number;
}

export interface MatchData {
  rival: {
    id: string;
    name: string;
    items: GameItem[];
    beauty: GameLooks;
    ability: GameAbility;
  };
  /** The user's values that the fight has changed. */
  user: Partial<GameUser>;
  result: {
    /** Both lists have a number for each of the three rounds. */
    rounds: { win: boolean; opponent: number[]; user: number[] };
    /** The item that a lost fight has damaged. */
    damagedItem?: Pick<GameItem, 'id' | 'fightValue'>;
    /** The rank points won, or as a negative number those lost. */
    points: number;
    reward: number;
  };
}

/** A line of the game's history. */
export interface GameHistoryRecord {
  kind: string;
  detail: string;
  reward?: { itemId?: number; amount: number };
  change: number;
}

/** A row of a leaderboard. The list of ranks ends with the user's own row. */
export interface LeaderboardEntry {
  name: string;
  /** The player's rank, counted from 1. */
  tier: number;
  value: number;
  /** The place in the list of all players, counted from 1. */
  position: number;
}

export interface WalkLeaderboardEntry {
  name: string;
  walkCount: number;
}
