import type { KycActionRecord } from '@/api/contract/records';
import { KYC_STEPS } from './kycSteps';

/** The step with which the user begins, or the message with which the flow ends at once. */
export function decide({
  success,
  allowed,
  canStart,
  reason,
  deniedMessage = '',
  message = '',
}: KycActionRecord): number | string {
  if (!success) return message;
  if (!allowed) return deniedMessage;
  if (!canStart) return 'Please_update_mail';
  return reason === null ? KYC_STEPS.terms : KYC_STEPS.refused;
}
