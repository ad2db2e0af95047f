import type { UpgradeResult } from '@/config/game/gameIds';
import type {
  GameAbility,
  GameExperience,
  GameHistoryRecord,
  GameItem,
  GameLists,
  GameUser,
  LeaderboardEntry,
  MatchData,
  SpinItems,
  WalkInfo,
  WalkLeaderboardEntry,
} from './gameRecords';
import { type Answered, type BodyOf, orderRoute, route } from './route';
import { SESSION } from './session';

/** The tokens of the account and of the game, by the names that most requests of the game use. */
const CREDENTIALS = { userId: 'text', userToken: 'text', gameToken: 'text' } as const;
const BOTH_TOKENS = { ...SESSION, gameToken: 'text' } as const;
const GAME_TOKEN = { userId: 'text', gameToken: 'text' } as const;

/** `time` is what the service's clock shows, in ms. Older services don't send it. */
type UserAndLists = Answered<{ user: GameUser; lists: GameLists; time?: number }>;

/** The user's values that the request has changed. */
type UserChanges = Answered<Partial<GameUser>>;

/** Below `GAME_API_URL`. */
export const gameRoutes = {
  getUser: route<UserAndLists>()('/get-user', { ...SESSION, getItemData: 'number' }),
  chooseUser: route<UserAndLists>()('/choose-user', { ...SESSION, userGender: 'number' }),
  updateZibu: route<Answered<{ zibu: number }>>()('/update-zibu', BOTH_TOKENS),
  updateSpinEnergy: route<Answered<{ extraSpin: number; spin: number; energy: number }>>()(
    '/update-spin-energy',
    BOTH_TOKENS,
  ),
  /** Claims the reward for 500 steps. `walkArr` holds the steps of the day's 24 sections. */
  rewardWalk: route<Answered<WalkInfo>>()(
    '/reward-walk',
    { ...SESSION, otpKey: 'text', key: 'number', walkArr: 'list' },
    'game',
  ),
  getActivities: orderRoute<UserChanges>()('/start-activity', {
    ...CREDENTIALS,
    actionId: 'number',
  }),
  getReward: orderRoute<UserChanges>()('/claim-activity', CREDENTIALS),
  cancelActivities: orderRoute<UserChanges>()('/cancel-activity', CREDENTIALS),
  /** The answer's `itemId` is the face, hair or skin that was in the box. */
  buyBeauty: orderRoute<Answered<{ beauty: GameUser['beauty']; zibu: number; itemId: number }>>()(
    '/buy-beauty',
    { ...CREDENTIALS, gender: 'number', itemId: 'number' },
  ),
  buyItem: orderRoute<Answered<{ spinItem: SpinItems; energy: number; zibu: number }>>()(
    '/buy-item',
    {
      ...GAME_TOKEN,
      itemId: 'number',
      quantity: 'number',
    },
  ),
  upgradeBuilding: orderRoute<UserChanges>()('/upgrade-building', {
    ...CREDENTIALS,
    buildingId: 'number',
  }),
  upgradesItem: orderRoute<
    Answered<{
      dol: number;
      ability: GameAbility;
      items: GameItem[];
      /** Missing from a service without lucky charms. */
      spinItem?: SpinItems;
      /** `usedCharm`: a lucky charm has kept the item's level. */
      upgrade: { item: GameItem; result: UpgradeResult; usedCharm?: boolean };
    }>
  >()('/upgrade-item', { ...GAME_TOKEN, itemClass: 'text', itemIndex: 'number' }),
  upgradesAbility: orderRoute<Answered<{ ability: GameAbility; exp: GameExperience }>>()(
    '/upgrade-ability',
    {
      ...GAME_TOKEN,
      abilityPower: 'number',
      abilityAgility: 'number',
      abilityIntelligence: 'number',
    },
  ),
  repairItem: orderRoute<
    Answered<{ ability: GameAbility; items: GameItem[]; user: { zibu: number } }>
  >()('/repair-item', { ...GAME_TOKEN, itemClass: 'text', itemType: 'text' }),
  match: orderRoute<Answered<MatchData>>()('/match', { ...BOTH_TOKENS, matchId: 'text' }),
  history: route<Answered<GameHistoryRecord[]>>()('/history', CREDENTIALS),
  /** The answer repeats `type`, so that the screen can drop one that comes too late. */
  leaderBoard: route<Answered<LeaderboardEntry[]> & { type: string }>()('/leaderboard', {
    ...GAME_TOKEN,
    type: 'text',
  }),
  leaderBoardWalk: route<Answered<{ list: WalkLeaderboardEntry[] }>>()(
    '/leaderboard-walk',
    SESSION,
    'game',
  ),
  spin: orderRoute<
    Answered<
      Pick<GameUser, 'spin' | 'spinItem' | 'dol' | 'exp' | 'energy'> & {
        /** The cell at which the reel stopped, from 1 to 20. */
        result: { number: number; text?: string };
      }
    >
  >()('/spin', { ...GAME_TOKEN, qtySpin: 'number' }),
  hideItem: orderRoute<Answered<{ items: GameItem[] }>>()('/hide-item', {
    ...CREDENTIALS,
    itemType: 'text',
  }),
} as const;

/** Below `GAME_API_URL_ALT`. */
export const gameAltRoutes = {
  walkInfo: route<Answered<WalkInfo>>()('/walk-info', SESSION, 'game'),
  l2Coin: route<Answered<{ balance: number }>>()('/l2-coin', SESSION, 'game'),
} as const;

export type GameSessionCredentials = BodyOf<typeof gameRoutes.history>;
export type GameUserRequest = BodyOf<typeof gameRoutes.getUser>;
