import { AppText } from '@/components/AppText';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';

/** Tells users that their keys no longer sign them in, and those who can get new ones how. */
export function LockedKeysNote() {
  const { t } = useTranslation();
  const isNonKycUser = useAppSelector(({ account }) => account.isNonKycUser);
  const isLocked = t('keys.isLocked');
  const way = t('keys.pressForNew', { button: t('Certificate_update') });
  return <AppText size="small">{isNonKycUser ? isLocked : `${isLocked}\n${way}`}</AppText>;
}
