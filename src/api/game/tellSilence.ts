import type { Action } from 'redux';
import { put, takeEvery } from 'redux-saga/effects';
import { messageToast } from '@/helpers/feedback';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';
import { endsInSilence, isUnanswered } from '@/store/game/endsInSilence';

/** The game's way in deals with these itself, and one of its figures can wait. */
const TOLD_ELSEWHERE = ['ERROR_GET_USER', 'SUCCESS_CHOOSE_CHARACTER', 'ERROR_GET_L2'];

/** Tells the user that a request came to nothing, where no screen does. */
export function* tellSilence() {
  yield takeEvery(
    (action: Action) => endsInSilence(action) && !TOLD_ELSEWHERE.includes(action.type),
    function* tell(action: Action) {
      const text = isUnanswered(action) ? i18n.t('check_network') : generalErrorText(i18n.t);
      yield put(messageToast(text));
    },
  );
}
