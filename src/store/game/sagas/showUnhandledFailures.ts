import type { Action } from 'redux';
import { call, put, takeEvery } from 'redux-saga/effects';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';
import { inForeground } from '@/platform/foreground';
import { messageToast } from '@/store/feedback';
import { isUnanswered, isUnhandledFailure } from '../unhandledFailures';

/**
 * Failures that need no toast: the screens before the game show the first two themselves, the third only leaves
 * one balance out of date, and the lists of the game tell of their own and try again.
 */
const SHOWN_ELSEWHERE = [
  'ERROR_GET_USER',
  'SUCCESS_CHOOSE_CHARACTER',
  'ERROR_GET_L2',
  'SUCCESS_GET_HISTORY',
  'SUCCESS_GET_LEADERBOARD',
  'SUCCESS_GET_LEADERBOARD_WALK',
];

/** Shows a toast when a request of the game fails and no screen would tell the user. */
export function* showUnhandledFailures() {
  yield takeEvery(
    (action: Action) => isUnhandledFailure(action) && !SHOWN_ELSEWHERE.includes(action.type),
    function* showToast(action: Action) {
      const text = isUnanswered(action) ? i18n.t('check_network') : generalErrorText(i18n.t);
      // Who is in another app reads it on coming back.
      yield call(() => new Promise<void>(inForeground));
      yield put(messageToast(text));
    },
  );
}
