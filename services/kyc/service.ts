import { randomInt } from 'node:crypto';
import { kycRoutes } from '@/api/contract/kycRoutes';
import type { KycActionRecord } from '@/api/contract/records';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { checkOneTimeValue, signedIn } from '../accounts/access';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';

const POSES = 33;
/** Four photos of 2 MB each; as text they are a third longer. */
const LONGEST_UPLOAD = 12 * 1024 * 1024;

export interface Verification {
  /** The number of the pose that the user has to copy on the photo. */
  pose: number;
  /** When the user sent the photos that are still to be checked. */
  submitted?: number;
  /** The number of the reason why the last photos were refused. */
  refused?: number;
}

const denied = (deniedMessage: string): KycActionRecord => ({
  success: true,
  allowed: false,
  deniedMessage,
});

const status = on(kycRoutes.status, (call) => {
  const { user } = signedIn(call);
  checkOneTimeValue(call, call.body.userId, call.body.otpKey);
  if (user.verified) return denied('Your identity is verified already.');

  const { verifications } = call.books;
  verifications[user.userId] ??= { pose: randomInt(1, POSES + 1) };
  const verification = verifications[user.userId];
  if (verification?.submitted) return denied('Your photos are being checked.');
  return {
    success: true,
    allowed: true,
    // The result is sent by mail, so the user needs an address first.
    canStart: Boolean(user.email),
    reason: verification?.refused ?? null,
    action: verification?.pose,
  };
});

const upload = on(kycRoutes.upload, (call) => {
  const { user } = signedIn(call);
  checkOneTimeValue(call, call.body.userId, call.body.otpKey);
  const verification = call.books.verifications[user.userId];
  if (!verification || verification.submitted || user.verified) {
    throw new Refusal(409, 'No photos are expected now.');
  }
  verification.submitted = call.now;
  return { success: true, message: 'Your photos will be checked.' };
});

export const kycService: Service = {
  at: SERVICE_PATHS.kyc,
  operations: [status, upload],
  longestBody: LONGEST_UPLOAD,
};
