import { put } from 'redux-saga/effects';
import { api } from '@/api';
import { type ActionOf, actionTypes } from '../actionTypes';
import { viewTable } from '../slices/view';
import { requestWorker, watch } from './requestWorker';

/** Only the success action changes the store, so a received notice is passed on as one. */
export function* forwardDataMessageNoti(action: ActionOf<'DATA_MESSAGE_NOTI'>) {
  yield put(viewTable.successDataMessageNoti(action));
}

export const watchGetScore = watch(
  actionTypes.GET_SCORE,
  requestWorker(api.fetchScore, viewTable.successGetScore, viewTable.errorGetScore),
);

export const watchGetInvitedList = watch(
  actionTypes.GET_INVITED_LIST,
  requestWorker(api.fetchInvitedList, viewTable.successGetInvitedList, ({ response }) =>
    viewTable.errorGetInvitedList({ err: response }),
  ),
);

export const watchDataMessageNoti = watch(actionTypes.DATA_MESSAGE_NOTI, forwardDataMessageNoti);

export const watchGetKova = watch(
  actionTypes.GET_KOVA,
  requestWorker(api.fetchGetKova, viewTable.successGetKova, viewTable.errorGetKova),
);
