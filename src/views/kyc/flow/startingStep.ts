import type { KycActionRecord } from '@/api/contract/records';
import { NO_REASON } from '@/config/textConstants';
import { KYC_STEPS } from './kycSteps';

/** The step with which the user begins, or the message with which the flow ends at once. */
export function startingStep({
  success,
  allowed,
  canStart,
  reason,
  deniedMessage,
  message,
}: KycActionRecord): number | string {
  if (!success) return message || NO_REASON;
  if (!allowed) return deniedMessage || NO_REASON;
  if (!canStart) return 'Please_update_mail';
  return reason === null ? KYC_STEPS.terms : KYC_STEPS.refused;
}
