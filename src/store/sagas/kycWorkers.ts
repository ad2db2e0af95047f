import { kycApi } from '@/api/kycApi';
import { type ActionOf, actionTypes } from '../actionTypes';
import { kycTable } from '../slices/kyc';
import { requestWorker, watch } from './requestWorker';

export const watchGetActionKyc = watch(
  actionTypes.GET_ACTION_KYC,
  requestWorker(
    ({ data }: ActionOf<'GET_ACTION_KYC'>) => kycApi.requestKycAction(data),
    kycTable.successGetActionKyc,
    kycTable.errorGetActionKyc,
  ),
);

export const watchUploadKyc = watch(
  actionTypes.UPLOAD_KYC,
  requestWorker(
    ({ data }: ActionOf<'UPLOAD_KYC'>) => kycApi.requestKycUpload(data),
    kycTable.successUploadKyc,
    ({ response }) => {
      console.log('[kyc] upload failed', response?.status);
      return kycTable.errorUploadKyc(response);
    },
  ),
);
