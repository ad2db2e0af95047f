import type { HttpAnswer, RequestFailure } from '@/api/contract/httpAnswer';
import type { KycActionRecord, KycStatusRequest } from '@/api/contract/records';
import type { KycPhoto, KycUpload } from '@/api/kycApi';
import { NO_REASON } from '@/config/textConstants';
import type { TakenPhoto } from '@/platform/pictureFiles';
import { actionBuilders, createReducer } from '../actionBuilders';
import { withActionLog } from '../actionLog';

/** The photos that the user has taken to verify their identity, and the state of the request. */
interface KycState {
  imgAction?: KycPhoto;
  imgSelfie?: KycPhoto;
  imgFront?: KycPhoto;
  /** The size of the front photo in pixels. */
  widthCamera?: number;
  heightCamera?: number;
  imgBack?: KycPhoto;
  imgFull?: KycPhoto;
  loadingKyc?: boolean;
  getActionKyc?: KycActionRecord;
  actionKycErr?: RequestFailure;
}

const initialState: KycState = {};

/**
 * Takes the place of an answer that didn't come. Its message is the key of a text. It is a new object each
 * time, since the screens react to a change.
 */
const noAnswer = (): KycActionRecord => ({ success: false, message: NO_REASON });

function photo({ uri, base64 }: Pick<TakenPhoto, 'uri' | 'base64'>): KycPhoto {
  const name = `${Math.floor(Math.random() * 999_999_999)}.jpg`;
  return { uri, type: 'image/jpeg', name, ...(base64 && { base64 }) };
}

const { on, data, bare, set } = actionBuilders<KycState>();

export const kycActions = {
  saveImageAction: data('SAVE_IMAGE_ACTION', (state, taken: TakenPhoto) => ({
    ...state,
    imgAction: photo(taken),
  })),
  saveImageSelfie: data('SAVE_IMAGE_SELFIE', (state, taken: TakenPhoto) => ({
    ...state,
    imgSelfie: photo(taken),
  })),
  saveImageFront: data('SAVE_IMAGE_FRONT', (state, taken: TakenPhoto) => ({
    ...state,
    imgFront: photo(taken),
    widthCamera: taken.width,
    heightCamera: taken.height,
  })),
  saveImageBack: data('SAVE_IMAGE_BACK', (state, taken: TakenPhoto) => ({
    ...state,
    imgBack: photo(taken),
  })),
  saveImageFull: data('SAVE_IMAGE_FULL', (state, { uri }: TakenPhoto) => ({
    ...state,
    imgFull: photo({ uri }),
  })),
  setLoadingKyc: data('LOADING_KYC', set('loadingKyc')),
  /** Removes the last answer, so that no screen takes it for the new one. */
  getActionKyc: data(
    'GET_ACTION_KYC',
    ({ getActionKyc: _record, actionKycErr: _failure, ...state }, _: KycStatusRequest) => state,
  ),
  deleteStateKyc: bare('DELETE_STATE_KYC', () => ({})),
  /** No page sends it: `useUpload.ts` sends the photos itself, since it waits for the answer. */
  uploadKyc: data('UPLOAD_KYC', (state, _: KycUpload) => state),
};

const kycResults = {
  successGetActionKyc: on(
    'SUCCESS_GET_ACTION_KYC',
    (getApiGetActionKyc: HttpAnswer<KycActionRecord>) => ({ getApiGetActionKyc }),
    (state, { getApiGetActionKyc }) => ({ ...state, getActionKyc: getApiGetActionKyc.data }),
  ),
  errorGetActionKyc: on(
    'ERROR_GET_ACTION_KYC',
    (err: RequestFailure) => ({ err }),
    (state, { err }) => ({
      ...state,
      getActionKyc: err.response?.data ?? noAnswer(),
      actionKycErr: err,
    }),
  ),
  successUploadKyc: on(
    'SUCCESS_UPLOAD_KYC',
    (getApiUploadKyc: HttpAnswer<unknown>) => ({ getApiUploadKyc }),
    (state) => state,
  ),
  errorUploadKyc: on(
    'ERROR_UPLOAD_KYC',
    (err: RequestFailure['response']) => ({ err }),
    (state) => state,
  ),
};

export const kycTable = { ...kycActions, ...kycResults };

export const kycReducer = withActionLog(
  {
    SAVE_IMAGE_ACTION: 'name',
    SAVE_IMAGE_SELFIE: 'name',
    SAVE_IMAGE_FRONT: 'name',
    SAVE_IMAGE_BACK: 'name',
    SAVE_IMAGE_FULL: 'name',
    LOADING_KYC: 'whole',
    SUCCESS_GET_ACTION_KYC: 'name',
    ERROR_GET_ACTION_KYC: 'name',
  },
  createReducer(initialState, kycTable),
);
