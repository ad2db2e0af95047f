import type { LandPayment, LandType } from '@/api/contract/landRecords';
import type { LandUser } from '@/api/contract/records';
import { DEFAULT_MINE_MARKER_COLOR } from '@/config/landColors';
import { VIEW_FILTER_START } from '@/config/landNumbers';
import type { TILE_FULL, TILE_MINE, TILE_OTHER } from '@/config/textConstants';
import type { Position } from '@/rules/tiles';
import { actionBuilders, createReducer } from '../actionBuilders';
import { withActionLog } from '../actionLog';

type Corner = [longitude: number, latitude: number];

/** A tile of the map. Its outline has five corners: the last is the first again. */
export interface TileCell {
  quadKey: string;
  x: number;
  y: number;
  level: number;
  cell: Corner[];
  lng: number;
  lat: number;
}

/** A tile in which somebody holds land. */
export interface MapTile {
  quadKey: string;
  cell: Corner[];
  status: typeof TILE_FULL | typeof TILE_MINE | typeof TILE_OTHER;
  /** How many shares of the tile can still be bought. */
  canBuy: number;
  location: { longitude: number; latitude: number };
}

export interface LandNotice {
  type: string;
  /** The key of the notice's text. */
  key: string;
}

export interface LandPurchaseOrder {
  mainnetId: string;
  quadKey: string;
  type: string;
  quantity: number;
  payment: LandPayment;
  token: string;
  /** The total price and its unit. They are only shown: the service sets the price itself. */
  valuePrice: number;
  unit: string;
}

export type MapType = 'standard' | 'night';

export type LandPopup =
  | 'myLandPopup'
  | 'landSettingPopup'
  | 'lbKovaHistoryPopup'
  | 'selectTypePopup'
  | 'selectTypeConfirmPopup';

/** The data of an open popup is in the field with the popup's name and this suffix. */
export const POPUP_DATA_SUFFIX = 'Data';

export interface LandPopupRequest {
  names?: LandPopup[];
  name?: LandPopup;
  data?: unknown;
}

interface MapEntry {
  id: string | number;
}

/** The land type that the user has to confirm. */
interface TypeChoice {
  label: string;
  selectType: LandType;
}

type PopupFields = { [Name in LandPopup]?: object } & {
  [Name in `${LandPopup}${typeof POPUP_DATA_SUFFIX}`]?: Name extends 'selectTypeConfirmPopupData'
    ? TypeChoice
    : unknown;
};

/** What the land map shows, what the user has selected, and which panels are open. */
interface OrbisfeldState extends PopupFields {
  ZOOM_INFO: boolean;
  ZOOM_BTN: boolean;
  DIS_FUN_INFO: boolean;
  LOCATION: boolean;
  LANGUAGE: string;
  USER: Partial<LandUser>;
  MAP: MapEntry[];
  LOADING?: boolean;
  /** Each change makes the map draw its tiles again, whatever the value. */
  DRAWING: boolean;
  /** 2 shows the world, 7 the tiles. */
  ZOOM_LEVEL: 2 | 7;
  CELL?: TileCell | null;
  /** Each change moves the map back to where it started, whatever the value. */
  CUR_REGION: boolean;
  MAP_TILES: MapTile[];
  NOTIFICATION: unknown;
  CLEAR_FIELD: null;
  FINISHED_MAP: boolean;
  SHOW_TEXT_MARKER: boolean;
  NUMBER_SHOW_TEXT: number;
  COLOR_MARKER_MINE: string;
  mapType: MapType;
  isDisablePurchase: boolean;

  isMaintenance?: boolean;
  TILES?: unknown;
  FINISHED?: boolean;
  ZOOM_LEVEL_STATUS?: unknown;
  /** The middle of what the map shows, once it has been close enough for tiles. */
  REGION?: Position;
  /** What follows when the open notice is closed. Nothing has to so far. */
  ACTION?: string;
  notification?: LandNotice;
  /** Has a text while the map asks the user to confirm a purchase. */
  NOTIFICATION_CONFIRM?: string;
  NOTIFICATION_CONFIRM_DATA?: LandPurchaseOrder | '';
}

const initialState: OrbisfeldState = {
  ZOOM_INFO: true,
  ZOOM_BTN: true,
  DIS_FUN_INFO: true,
  LOCATION: true,
  LANGUAGE: 'en',
  USER: {},
  MAP: [],
  LOADING: false,
  DRAWING: true,
  ZOOM_LEVEL: 2,
  CELL: null,
  CUR_REGION: false,
  MAP_TILES: [],
  NOTIFICATION: '',
  CLEAR_FIELD: null,
  FINISHED_MAP: false,
  SHOW_TEXT_MARKER: true,
  NUMBER_SHOW_TEXT: VIEW_FILTER_START,
  COLOR_MARKER_MINE: DEFAULT_MINE_MARKER_COLOR,
  mapType: 'standard',
  isDisablePurchase: false,
};

/** The optional fields. */
type Clearable = {
  [Field in keyof OrbisfeldState]-?: undefined extends OrbisfeldState[Field] ? Field : never;
}[keyof OrbisfeldState];

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

const withPopups = (
  state: OrbisfeldState,
  { name, names = [] }: LandPopupRequest,
  open: object | undefined,
  data: unknown,
): OrbisfeldState => ({
  ...state,
  ...Object.fromEntries(
    (name ? [name] : names).flatMap((popup) => [
      [popup, open],
      [popup + POPUP_DATA_SUFFIX, data],
    ]),
  ),
});

const withoutNotice = ({ notification, ...state }: OrbisfeldState): OrbisfeldState => state;

const { on, data, params, bare, set } = actionBuilders<OrbisfeldState>();

export const landMapActions = {
  changeZoomInfo: data('CHANGE_ZOOM_INFO', set('ZOOM_INFO')),
  changeZoomBtn: data('CHANGE_ZOOM_BTN', set('ZOOM_BTN')),
  changeZoomDisFunInfo: data('CHANGE_ZOOM_DIS_FUN_INFO', set('DIS_FUN_INFO')),
  changeLocation: data('CHANGE_LOCATION', set('LOCATION')),
  setLanguage: data('SET_LANGUAGE', set('LANGUAGE')),
  setUser: data('SET_USER', (state, user: Partial<LandUser>) => ({
    ...state,
    USER: { ...state.USER, ...user },
  })),
  setMap: data('SET_MAP', set('MAP')),
  updateMap: data(
    'UPDATE_MAP',
    (state, { id, entry }: { id: MapEntry['id']; entry: MapEntry }) => ({
      ...state,
      MAP: state.MAP.map((old) => (old.id === id ? { ...entry } : old)),
    }),
  ),
  /** An object changes the fields that it names. A text becomes the text of the notice. */
  setNotification: data('SET_NOTIFICATION', (state, notice: Partial<OrbisfeldState> | string) =>
    isRecord(notice) ? { ...state, ...notice } : { ...state, NOTIFICATION: notice },
  ),
  setTiles: data('SET_TILES', set('TILES')),
  setLoading: data('SET_LOADING', set('LOADING')),
  setDrawing: data('SET_DRAWING', set('DRAWING')),
  setMapTiles: data('SET_MAP_TILES', set('MAP_TILES')),
  setZoomLevelStatus: data('SET_ZOOM_LEVEL_STATUS', set('ZOOM_LEVEL_STATUS')),
  setZoomLevel: data('SET_ZOOM_LEVEL', set('ZOOM_LEVEL')),
  SetMapSelectCell: data('SET_MAP_SELECT_CELL', set('CELL')),
  setRegion: data('SET_REGION', set('REGION')),
  setCurRegion: data('SET_CUR_REGION', set('CUR_REGION')),
  setAction: data('SET_ACTION', set('ACTION')),
  setMaintenance: on(
    'SET_MAINTENANCE',
    (isMaintenance: boolean) => ({ isMaintenance }),
    (state, { isMaintenance }) => ({ ...state, isMaintenance }),
  ),
  /** Removes these fields and the loading flag. */
  clearField: params('CLEAR_FIELD', (state, fields: readonly Clearable[]) => {
    const rest = { ...state };
    for (const field of fields) if (rest[field]) delete rest[field];
    return { ...rest, LOADING: undefined };
  }),
  addPopup: params('ADD_POPUP', (state, request: LandPopupRequest) =>
    withPopups(state, request, {}, request.data),
  ),
  removePopup: params('REMOVE_POPUP', (state, request: LandPopupRequest) =>
    withPopups(state, request, undefined, undefined),
  ),
  finishedRenderMap: params('FINISHED_RENDER_MAP', set('FINISHED')),
  setShowTextMarker: params('SET_SHOW_TEXT_MARKER', set('SHOW_TEXT_MARKER')),
  setNumberFilter: params('SET_NUMBER_FILTER', set('NUMBER_SHOW_TEXT')),
  setColorMineMarker: params('SET_COLOR_MINE_MARKER', set('COLOR_MARKER_MINE')),
  openNotification: data('OPEN_NOTIFICATION', (state, notice: LandNotice | null) =>
    isRecord(notice) ? { ...state, notification: notice } : withoutNotice(state),
  ),
  closeNotification: bare('CLOSE_NOTIFICATION', withoutNotice),
  setMapType: on(
    'SET_MAP_TYPE',
    (mapType: MapType) => ({ mapType }),
    (state, { mapType }) => ({ ...state, mapType }),
  ),
  setDisablePurchase: on(
    'SET_DISABLE_PURCHASE',
    (isDisablePurchase: boolean) => ({ isDisablePurchase }),
    (state, { isDisablePurchase }) => ({ ...state, isDisablePurchase }),
  ),
};

export const orbisfeldReducer = withActionLog(
  {
    CHANGE_ZOOM_INFO: 'name',
    CHANGE_ZOOM_BTN: 'name',
    CHANGE_ZOOM_DIS_FUN_INFO: 'name',
    CHANGE_LOCATION: 'name',
    SET_TILES: 'name',
    SET_LANGUAGE: 'name',
    SET_MAP: 'name',
    UPDATE_MAP: 'name',
    SET_NOTIFICATION: 'name',
    CLEAR_FIELD: 'whole',
    SET_LOADING: 'whole',
    FINISHED_RENDER_MAP: 'whole',
    SET_DRAWING: 'name',
  },
  createReducer(initialState, landMapActions),
);
