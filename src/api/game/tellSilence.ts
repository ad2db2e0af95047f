import type { Action } from 'redux';
import { put, takeEvery } from 'redux-saga/effects';
import { messageToast } from '@/helpers/feedback';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';
import { endsInSilence } from '@/store/game/endsInSilence';

/** These requests run by themselves: the game's start offers to try again, and a figure can wait. */
const UNASKED = ['ERROR_GET_USER', 'ERROR_GET_L2'];

/** Tells the user that a request came to nothing, where no screen does. */
export function* tellSilence() {
  yield takeEvery(
    (action: Action) => endsInSilence(action) && !UNASKED.includes(action.type),
    function* tell() {
      yield put(messageToast(generalErrorText(i18n.t)));
    },
  );
}
