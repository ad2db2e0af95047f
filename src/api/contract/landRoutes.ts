import type { LandReply, LandTileInfo, PurchaseReply, SignInReply } from './landRecords';
import type { HistoryRow } from './records';
import { type Answered, type Done, orderRoute, route } from './route';
import { SESSION } from './session';

/** The land service calls a user's ID by this name. The token is that of the account. */
const CREDENTIALS = { mainnetId: 'text', token: 'text' } as const;

/** Below `LAND_API_URL`. */
export const landRoutes = {
  signIn: route<SignInReply>()('/sign-in', CREDENTIALS, 'land'),
  /** The tile, and all tiles around it in which somebody holds land. */
  tileInfo: route<LandReply<LandTileInfo[]>>()(
    '/tile-info',
    { quadKey: 'text', ...CREDENTIALS },
    'land',
  ),
  myLands: route<LandReply<LandTileInfo[]>>()('/my-lands', CREDENTIALS, 'land'),
  purchase: orderRoute<PurchaseReply>()(
    '/purchase',
    {
      mainnetId: 'text',
      quadKey: 'text',
      type: 'text',
      quantity: 'number',
      payment: 'text',
      token: 'text',
    },
    'land',
  ),
  selectType: route<LandReply<never>>()(
    '/select-type',
    { ...CREDENTIALS, selectType: 'text' },
    'land',
  ),
};

/**
 * Below `MAIN_API_URL`. `timestamp` is the time of the newest row on the phone, in ms. The answer has
 * only newer ones, the newest first.
 */
export const lbKovaHistoryRoute = route<Answered<{ rows: HistoryRow[] }>>()(
  '/lbkova-history',
  { ...SESSION, timestamp: 'number' },
  'main',
);

/** A tile in which the user holds land, as the game lists it. */
export interface GameLandRecord {
  landId: string;
  rowTitle: string;
  landCode: string;
  landLabel: string;
  labelNote1?: string;
  labelNote2?: string;
  labelNote3?: string;
  landDetail: string;
  /** When the user last bought land there, as an ISO date. It may lack the hour. */
  landDate?: string;
}

export interface GameLandPage {
  landTotal: number;
  landList: GameLandRecord[];
}

/** Below the game's address: `GAME_LAND_LIST_URL` is the whole one. */
export const gameLandsRoute = route<Done & { landPage?: GameLandPage }>()(
  '/lands',
  SESSION,
  'game',
);

export interface IpLocation {
  longitude: number | string;
  latitude: number | string;
  /** In capitals, such as `VN`. The local services don't tell it. */
  countryCode?: string;
}

/** Where the phone roughly is. The app asks at this address, and then at a second one below it. */
export const locationRoute = route<IpLocation>()('', {});
