import { actionsOf, reducerOf } from '../actionsOf';

interface NoticeState {
  /** Whether the last fetch brought notices that this phone had not stored before. */
  hasNotice: boolean;
}

const start: NoticeState = { hasNotice: false };

const { data, set } = actionsOf<NoticeState>();

export const singleDataAction = data('SET_HAS_NOTICE', set('hasNotice'));

export const noticeActions = { singleDataAction };

export const noticeReducer = reducerOf(start, noticeActions);
