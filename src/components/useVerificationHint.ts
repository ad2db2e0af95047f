import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';

/** Tells users without identity verification what they need it for, and what to do first. */
export function useVerificationHint(): string {
  const { t } = useTranslation();
  const hasAddress = useAppSelector(({ account }) => Boolean(account.email));
  const meaning = t('verification.meaning');
  if (hasAddress) return meaning;
  return `${meaning} ${t('verification.way', { profile: t('Profile'), verify: t('action-kyc') })}`;
}
