import type { Gender, ITEM_CLASS, ItemSlot } from '@/config/game/gameIds';

/** The records of the game's service. */

export interface GameItem {
  id: number;
  class: typeof ITEM_CLASS;
  type: ItemSlot;
  /** 1 to 100. */
  level: number;
  /** Its condition, 0 to 5; a worn-out item is of no use in a fight. */
  fightValue: number;
  /** Worn, but not drawn. */
  hide: boolean;
}

/** Each ability with the part of it that the items give. */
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
  /** Ability points still to be given out. */
  free: number;
}

/** The rank, from 1 on, and the points gathered towards the next. */
export interface GameRank {
  level: number;
  points: number;
}

export interface GameActivity {
  id: number;
  /** In ms; 0 while none is under way, or the screens would see a reward that waits. */
  startTime: number;
  active: boolean;
  /** How many more can be started today. */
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
  /** Proves the game's session beside the account's own. */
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
  /** One for each slot, in the order of the slots. */
  items: GameItem[];
  /** The current building first. */
  buildings: number[];
  activity: GameActivity;
  option: GameOptions;
  /** Whether the user can pay out of the game. */
  activeWallet: boolean;
}

/** A good of the game's shop. */
export interface GameItemRow {
  id: number;
  class: string;
  type: string;
  zibu: number;
  quantity: number;
}

/** A building: what it costs and gives. */
export interface GameLevelRow {
  id: number;
  class: string;
  type: string;
  exp?: number;
  dol?: number;
  maxEnergy?: number;
}

/** An activity: what it asks for and gives. */
export type GameEnergyRow = GameLevelRow;

/** A rank, and the points that it needs. */
export interface GameExpTableRow {
  id: number;
  name: string;
  exp: number;
}

/** What the game offers and asks for; the phone keeps it for the screens. */
export interface GameLists {
  otherItems: GameItemRow[];
  buildings: GameLevelRow[];
  activities: GameEnergyRow[];
  ranks: GameExpTableRow[];
}

export interface WalkInfo {
  /** Claims in all, of 500 steps each. */
  walkCount: number;
  /** In ms; 0 before the first. */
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
  /** What the fight changed about the user. */
  user: Partial<GameUser>;
  result: {
    /** Three rounds each. */
    rounds: { win: boolean; opponent: number[]; user: number[] };
    /** What a lost fight wore out. */
    damagedItem?: Pick<GameItem, 'id' | 'fightValue'>;
    /** The change of rank points. A lost fight takes some, but no more than there are. */
    points: number;
    reward: number;
  };
}

/** One line of the game's history, the newest first. */
export interface GameHistoryRecord {
  kind: string;
  detail: string;
  reward?: { itemId?: number; amount: number };
  change: number;
}

/** Best first. A list of ranks ends with the asking user's own row. */
export interface LeaderboardEntry {
  name: string;
  /** The rank, from 1 on. */
  tier: number;
  value: number;
  /** The place in the whole list. */
  position: number;
}

export interface WalkLeaderboardEntry {
  name: string;
  walkCount: number;
}
