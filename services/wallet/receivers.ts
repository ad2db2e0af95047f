import { CODE_UNVERIFIED_RECEIVER } from '@/api/contract/accountRoutes';
import { Refusal } from '../server/refusal';
import type { Account } from '../state';

/** Users without identity verification have no page for sKova, and would not see what they got. */
export function checkSKovaReceiver({ user }: Account): void {
  if (!user.isNonKycUser) return;
  const message = 'This friend has to verify their identity before they can get sKova.';
  throw new Refusal(403, message, { code: CODE_UNVERIFIED_RECEIVER });
}
