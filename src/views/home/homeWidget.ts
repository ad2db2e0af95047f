import type { UserRecord } from '@/api/contract/records';
import { HOME_SECOND_THRESHOLD, HOME_THRESHOLD } from '@/config/homeThresholds';
import { HOUR_MS } from '@/rules/dates';

/** The page shows that the identity is being verified, or the jewels that lead there. */
export type HomeWidget = 'waiting' | 'jewels';

interface Circumstances {
  now: number;
  /** How many jewels the service wants a user to have. */
  jewelsWanted: number;
  /** Whether jewels can't be collected at the moment. */
  isOff: boolean;
}

export function homeWidget(
  {
    created = Number.NaN,
    verified,
    isKycDirect,
    kycAdCount = 0,
    class: level = 0,
  }: Partial<UserRecord>,
  { now, jewelsWanted, isOff }: Circumstances,
): HomeWidget | undefined {
  const isOldEnough = now - created >= HOME_THRESHOLD * HOUR_MS;
  if (verified || !isOldEnough) return undefined;
  if (isKycDirect === 1) return 'waiting';
  const mayCollect = isKycDirect === 0 && !isOff && level <= HOME_SECOND_THRESHOLD;
  return mayCollect && kycAdCount >= jewelsWanted ? 'jewels' : undefined;
}
