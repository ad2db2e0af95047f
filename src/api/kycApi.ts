import { KYC_API_URL } from '@/config/appConfig';
import { fileForm } from '@/platform/pictureFiles';
import type { KycUpload } from '@/store/slices/kyc';
import { ask } from './ask';
import { kycRoutes } from './contract/kycRoutes';
import type { HttpAnswer } from './contract/outcome';
import type { AnswerOf, BodyOf, SentTo } from './contract/route';
import { post, sendFiles } from './http';

export const kycApi = {
  requestKycAction(body: SentTo<typeof kycRoutes.status>) {
    console.log('[kyc] status requested');
    return post(KYC_API_URL, kycRoutes.status, body);
  },
  async requestKycUpload({
    userId,
    token,
    otpKey,
    photos,
  }: KycUpload): Promise<HttpAnswer<AnswerOf<typeof kycRoutes.upload>>> {
    console.log('[kyc] upload requested');
    const address = KYC_API_URL + kycRoutes.upload.path;
    return sendFiles(address, { token, userid: userId, otpKey }, await fileForm(photos));
  },
  sendIdentityNumber: (body: BodyOf<typeof kycRoutes.identityNumber>) =>
    ask(KYC_API_URL, kycRoutes.identityNumber, body),
  postKycDirectWithdraw: (userId: string, token: string) =>
    ask(KYC_API_URL, kycRoutes.withdraw, { userId, token }),
};
