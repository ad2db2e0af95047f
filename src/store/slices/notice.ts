import { actionBuilders, createReducer } from '../actionBuilders';

interface NoticeState {
  /** Whether the last fetch brought notices that this phone had not stored before. */
  hasNotice: boolean;
}

const initialState: NoticeState = { hasNotice: false };

const { data, set } = actionBuilders<NoticeState>();

export const singleDataAction = data('SET_HAS_NOTICE', set('hasNotice'));

export const noticeActions = { singleDataAction };

export const noticeReducer = createReducer(initialState, noticeActions);
