/*
 * Sends the requests for a user's identity check to their own service. Photos go out as a form,
 * the rest as ordinary bodies. `post` and `sendFiles` resolve even when the answer has `success`
 * false, so their callers have to check it.
 */
import { KYC_API_URL } from '@/config/appConfig';
import { fileForm } from '@/platform/pictureFiles';
import { ask } from './ask';
import type { HttpAnswer } from './contract/httpAnswer';
import { kycRoutes } from './contract/kycRoutes';
import type { KycStatusRequest } from './contract/records';
import type { AnswerOf, BodyOf, SentTo } from './contract/route';
import { post, sendFiles } from './http';

/** A photo as it is sent. */
export interface KycPhoto {
  uri: string;
  type: string;
  name: string;
  base64?: string;
}

/** The photos of an application, in the order in which they are sent. */
export interface KycUpload extends KycStatusRequest {
  photos: {
    action: KycPhoto;
    selfie: KycPhoto;
    front: KycPhoto;
    back?: KycPhoto;
  };
}

export const kycApi = {
  // `post` sends the body as it is, so the caller passes it finished, in the form that the route's
  // encryption demands.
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
    // The form holds only the photos. What identifies the user goes into the headers.
    return sendFiles(address, { token, userid: userId, otpKey }, await fileForm(photos));
  },
  sendIdentityNumber: (body: BodyOf<typeof kycRoutes.identityNumber>) =>
    ask(KYC_API_URL, kycRoutes.identityNumber, body),
  postKycDirectWithdraw: (userId: string, token: string) =>
    ask(KYC_API_URL, kycRoutes.withdraw, { userId, token }),
};
