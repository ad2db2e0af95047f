import type { AccountInfo } from '@/api/contract/accountRoutes';
import type { Account, ServiceState } from '../state';

export function accountInfo({ user }: Account, { trelpings }: ServiceState): AccountInfo {
  const { class: level, kycAdCount, verified, ...profile } = user;
  return {
    profile,
    standing: { class: level, kycAdCount, verified },
    trelping: trelpings[user.userId]?.at(-1),
  };
}
