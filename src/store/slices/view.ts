/*
 * Keeps the state of several service requests as a flag, an answer and a failure side by side. A
 * request action only raises its flag: nothing is fetched here, and the outcome comes back as a
 * second action that fills the matching field. An answer leaves the previous failure in place, and
 * a failure leaves the previous answer, so readers have to weigh the fields together. The action
 * creators form two tables: the reducer handles both, while `roomActions` offers the first one and
 * a single shortcut into the second.
 */
import type { HttpAnswer, RequestFailure } from '@/api/contract/httpAnswer';
import type { InvitedList } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { actionBuilders, createReducer } from '../actionBuilders';

/**
 * An empty list, until there is an answer. It has the answer's fields, undefined, so that screens can read
 * them without a check.
 */
type NothingYet<Record> = readonly [] & { readonly [Name in keyof Record]?: undefined };

/** The whole action that reported a failed request. */
type Failed<Fields> = ({ type: string } & Fields) | NothingYet<Fields>;

/**
 * The requests for the invited list, for scores and for rooms. `fth…` is true from a request until
 * one fails, `sus…` has the last answer, and `err…` the last failure.
 */
interface ViewState {
  /**
   * An empty object until the first CHANGE_ROOM_ID, then the `roomId` taken out of the object that
   * was sent. Sending `{}` therefore makes it undefined.
   */
  ROOM_ID: unknown;
  fthDataScore: boolean;
  susDataScore: unknown;
  errDataScore: Failed<{ e: RequestFailure }>;
  /**
   * False at the start, true after GET_INVITED_LIST, still true after SUCCESS_GET_INVITED_LIST,
   * and false after ERROR_GET_INVITED_LIST. True alone doesn't tell whether the list has arrived,
   * and during a second request `susDataInvited` still has the old one.
   */
  fthDataInvited: boolean;
  susDataInvited: InvitedList | NothingYet<InvitedList>;
  errDataInvited: Failed<InvitedFailure>;
  backRoom: string;
  fthDataListRooms: boolean;
  susDataListRooms: unknown;
  errDataListRooms: Failed<{ data: unknown }>;
  dataMessageNoti: unknown;
  fthInfoAddRoom: boolean;
  susInfoAddRoom: unknown;
  errInfoAddRoom: Failed<{ data: unknown }>;
  fthGetKova: boolean;
  susGetKova: unknown;
  errGetKova: Failed<{ e: RequestFailure }>;
  reloadIvt: unknown;
  kovaCoin: number;
}

/**
 * The refusal of the service, if it answered. Without `err`, the user has been told of the failure.
 */
interface InvitedFailure {
  err?: RequestFailure['response'];
  /**
   * Null in the action that `removeErrInvited` builds. That action replaces the earlier failure as
   * a whole, which leaves `{ type: 'ERROR_GET_INVITED_LIST', data: null }` and so no `err`.
   */
  data?: null;
}

const initialState: ViewState = {
  ROOM_ID: {},
  fthDataScore: false,
  susDataScore: [],
  errDataScore: [],
  fthDataInvited: false,
  susDataInvited: [],
  errDataInvited: [],
  backRoom: 'Home',
  fthDataListRooms: false,
  susDataListRooms: [],
  errDataListRooms: [],
  dataMessageNoti: false,
  fthInfoAddRoom: false,
  susInfoAddRoom: [],
  errInfoAddRoom: [],
  fthGetKova: false,
  susGetKova: [],
  errGetKova: [],
  reloadIvt: false,
  kovaCoin: 0,
};

const { on, data, set } = actionBuilders<ViewState>();

/**
 * The outcomes of requests. The failure cases store the action itself, so its `type` ends up in
 * the state next to the failure. SUCCESS_DATA_MESSAGE_NOTI wraps the request action that it
 * answers: from `{ data: { type: 'DATA_MESSAGE_NOTI', data: x } }` the state gets just `x`.
 */
const viewResults = {
  successGetScore: on(
    'SUCCESS_GET_SCORE',
    (getApiDataScore: HttpAnswer<unknown>) => ({ getApiDataScore }),
    (state, { getApiDataScore }) => ({
      ...state,
      fthDataScore: true,
      susDataScore: getApiDataScore.data,
    }),
  ),
  errorGetScore: on(
    'ERROR_GET_SCORE',
    (e: RequestFailure) => ({ e }),
    (state, action) => ({ ...state, fthDataScore: false, errDataScore: action }),
  ),
  successGetInvitedList: on(
    'SUCCESS_GET_INVITED_LIST',
    (getApiDataInvited: HttpAnswer<InvitedList>) => ({ getApiDataInvited }),
    (state, { getApiDataInvited }) => ({
      ...state,
      fthDataInvited: true,
      susDataInvited: getApiDataInvited.data,
    }),
  ),
  errorGetInvitedList: on(
    'ERROR_GET_INVITED_LIST',
    (failure: InvitedFailure) => failure,
    (state, action) => ({ ...state, fthDataInvited: false, errDataInvited: action }),
  ),
  successGetListRoom: on(
    'SUCCESS_GET_LIST_ROOM',
    (getApiListRooms: HttpAnswer<unknown>) => ({ getApiListRooms }),
    (state, { getApiListRooms }) => ({
      ...state,
      fthDataListRooms: true,
      susDataListRooms: getApiListRooms.data,
    }),
  ),
  successDataMessageNoti: data(
    'SUCCESS_DATA_MESSAGE_NOTI',
    (state, taken: { type: 'DATA_MESSAGE_NOTI'; data: unknown }) => ({
      ...state,
      dataMessageNoti: taken.data,
    }),
  ),
  successDataAddRoom: on(
    'SUCCESS_DATA_ADD_ROOM',
    (getApiAddRoom: HttpAnswer<unknown>) => ({ getApiAddRoom }),
    (state, { getApiAddRoom }) => ({
      ...state,
      fthInfoAddRoom: true,
      susInfoAddRoom: getApiAddRoom.data,
    }),
  ),
  successGetKova: on(
    'SUCCESS_GET_KOVA',
    (getApiGetKova: HttpAnswer<unknown>) => ({ getApiGetKova }),
    (state, { getApiGetKova }) => ({
      ...state,
      fthGetKova: true,
      susGetKova: getApiGetKova.data,
    }),
  ),
  errorGetKova: on(
    'ERROR_GET_KOVA',
    (e: RequestFailure) => ({ e }),
    (state, action) => ({ ...state, fthGetKova: false, errGetKova: action }),
  ),
};

/**
 * A parameter named `_` only gives the action's value its type. The session fields travel in the
 * action for whoever sends the request, and these cases don't copy them into the state. Two
 * failure creators are here as well, which makes them part of `roomActions`.
 */
const requests = {
  changeRoomId: data('CHANGE_ROOM_ID', (state, { roomId }: { roomId?: unknown }) => ({
    ...state,
    ROOM_ID: roomId,
  })),
  getApiGetScore: data('GET_SCORE', (state, _: SessionFields) => ({
    ...state,
    fthDataScore: true,
  })),
  getApiGetInvitedList: data('GET_INVITED_LIST', (state, _: SessionFields) => ({
    ...state,
    fthDataInvited: true,
  })),
  changeBackRoom: data('CHANGE_BACK_ROOM', set('backRoom')),
  getListRoom: data('GET_LIST_ROOM', (state, _: unknown) => ({ ...state, fthDataListRooms: true })),
  /** Changes nothing itself: a saga answers with the action that does. */
  dataMessageNoti: data('DATA_MESSAGE_NOTI', (state, _: unknown) => state),
  dataAddRoom: data('DATA_ADD_ROOM', (state, _: unknown) => ({ ...state, fthInfoAddRoom: true })),
  errGetListRoom: on(
    'ERROR_GET_LIST_ROOM',
    (data: unknown) => ({ data }),
    (state, action) => ({ ...state, fthDataListRooms: false, errDataListRooms: action }),
  ),
  errDataAddRoom: on(
    'ERROR_DATA_ADD_ROOM',
    (data: unknown) => ({ data }),
    (state, action) => ({ ...state, fthInfoAddRoom: false, errInfoAddRoom: action }),
  ),
  dataGetKova: data('GET_KOVA', (state, _: SessionFields) => ({
    ...state,
    fthGetKova: true,
  })),
  reloadClearIvt: data('RELOAD_CLEAR_IVT', set('reloadIvt')),
};

/**
 * `removeErrInvited` reuses the failure action of the invited list, so the reducer needs no case
 * of its own for it. It also sets `fthDataInvited` to false, but keeps the list that was loaded
 * last.
 */
export const roomActions = {
  ...requests,
  /** Notes that the user has been told why the invited list did not load. */
  removeErrInvited: (data: null) => viewResults.errorGetInvitedList({ data }),
};

/**
 * The two halves must not share a name: the later spread would silently replace the request's
 * entry, and the reducer would no longer know that action.
 */
export const viewTable = { ...requests, ...viewResults };

export const viewReducer = createReducer(initialState, viewTable);
