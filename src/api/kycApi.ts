import { KYC_API_URL } from '@/config/appConfig';
import { kycRoutes } from './contract/kycRoutes';
import type { SentTo } from './contract/route';
import { post } from './http';

export const kycApi = {
  requestKycAction(body: SentTo<typeof kycRoutes.status>) {
    console.log('[kyc] status requested');
    return post(KYC_API_URL, kycRoutes.status, body);
  },
  requestKycUpload(body: SentTo<typeof kycRoutes.upload>) {
    console.log('[kyc] upload requested');
    return post(KYC_API_URL, kycRoutes.upload, body);
  },
};
