import { randomInt } from 'node:crypto';
import { kycRoutes, POSES } from '@/api/contract/kycRoutes';
import type { KycActionRecord, KycStatusRequest } from '@/api/contract/records';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { checkOneTimeValue, type SignedIn, signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { type Call, on, type Service } from '../server/service';
import type { Verification } from '../state';
import { checkPhotos } from './photos';
import { checkIdentityNumber, closeApplication, WITHDRAWN } from './verifications';

const denied = (deniedMessage: string): KycActionRecord => ({
  success: true,
  allowed: false,
  deniedMessage,
});

/** The signed-in user, and how far their verification is. */
function verificationOf(call: Call<KycStatusRequest>): {
  user: SignedIn['user'];
  verification: Verification;
} {
  const { user } = signedIn(call);
  checkOneTimeValue(call, call.body.userId, call.body.otpKey);
  const { userId } = user;
  const { verifications } = call.state;
  verifications[userId] ??= { pose: randomInt(1, POSES + 1) };
  return { user, verification: verifications[userId] };
}

const status = on(kycRoutes.status, (call) => {
  const { user, verification } = verificationOf(call);
  if (user.verified) return denied('Your identity is verified already.');
  if (verification.submitted) return denied('Your photos are being checked.');
  return {
    success: true,
    allowed: true,
    // The result is sent by mail, so the user needs an address first.
    canStart: Boolean(user.email),
    reason: verification.refused ?? null,
    action: verification.pose,
  };
});

/** Idempotent: a phone that missed the answer sends its photos again, and they replace the first ones. */
const upload = on(kycRoutes.upload, (call) => {
  const { user, verification } = verificationOf(call);
  if (user.verified) throw new Refusal(409, 'Your identity is verified already.');
  const { action, selfie, front, back } = call.body;
  const photos = { action, selfie, front, back };
  checkPhotos(photos);
  const { identityNumber } = verification;
  if (identityNumber) checkIdentityNumber(call.state, user.userId, identityNumber);
  call.photos.put(user.userId, photos);
  verification.submitted ??= call.now;
  user.isKycDirect = 1;
  return { success: true, message: 'Your photos will be checked.' };
});

const identityNumber = on(kycRoutes.identityNumber, (call) => {
  const { user, verification } = verificationOf(call);
  const { specialKey, isPassport } = call.body;
  if (!isPassport && !specialKey) throw new Refusal(400, 'The identity number is missing.');
  if (specialKey) checkIdentityNumber(call.state, user.userId, specialKey);
  // Photos that were sent belong to the number from before. Without it, a second account could be verified by that
  // number. The app asks for the status next, which tells the user.
  if (!user.verified && !verification.submitted) {
    verification.identityNumber = isPassport ? undefined : specialKey;
  }
  return { success: true, message: 'The identity number is accepted.' };
});

/** Idempotent: a phone that missed the answer withdraws again. */
const withdraw = on(kycRoutes.withdraw, (call) => {
  const { user } = signedIn(call);
  if (call.state.verifications[user.userId]?.submitted) {
    closeApplication(call.state, user.userId, WITHDRAWN);
    call.photos.remove(user.userId);
  }
  return { success: true, message: 'Your photos are deleted.' };
});

export const kycService: Service = {
  at: SERVICE_PATHS.kyc,
  operations: [status, upload, identityNumber, withdraw],
};
