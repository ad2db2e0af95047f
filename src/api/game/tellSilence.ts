import type { Action } from 'redux';
import { put, takeEvery } from 'redux-saga/effects';
import { messageToast } from '@/helpers/feedback';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';
import { endsInSilence, isUnanswered } from '@/store/game/endsInSilence';

/**
 * Failures that need no message here: the game's entrance shows the first two itself, and the third
 * only leaves one balance out of date.
 */
const TOLD_ELSEWHERE = ['ERROR_GET_USER', 'SUCCESS_CHOOSE_CHARACTER', 'ERROR_GET_L2'];

/** Shows a message when a request of the game fails and no screen would tell the user. */
export function* tellSilence() {
  yield takeEvery(
    (action: Action) => endsInSilence(action) && !TOLD_ELSEWHERE.includes(action.type),
    function* tell(action: Action) {
      const text = isUnanswered(action) ? i18n.t('check_network') : generalErrorText(i18n.t);
      yield put(messageToast(text));
    },
  );
}
