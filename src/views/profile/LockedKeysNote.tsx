import { AppText } from '@/components/AppText';
import { useFeatureTexts } from '@/locales/featureTexts';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { LOCKED_KEY_TEXTS } from '@/views/account/keys/lockedKeyTexts';

/** Tells users that their keys no longer sign them in, and those who can get new ones how. */
export function LockedKeysNote() {
  const { t } = useTranslation();
  const { keyIsLocked, pressForNew } = useFeatureTexts(LOCKED_KEY_TEXTS);
  const isNonKycUser = useAppSelector(({ account }) => account.isNonKycUser);
  const way = pressForNew.replace('{button}', t('Certificate_update'));
  return <AppText size="small">{isNonKycUser ? keyIsLocked : `${keyIsLocked}\n${way}`}</AppText>;
}
