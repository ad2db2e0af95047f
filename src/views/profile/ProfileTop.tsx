import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RefreshButton } from '@/components/RefreshButton';
import { IMAGE_BASE_URL } from '@/config/appConfig';
import { colors, radius, spacing } from '@/config/theme';
import { remoteSettings } from '@/helpers/remoteSettings';
import { useTranslation } from '@/locales/useTranslation';
import usualAvatar from '@/static/images/profile/avatar.png';
import fixedAvatar from '@/static/images/profile/fixed-avatar.png';
import { useAppSelector } from '@/store';
import { ProfileBadge } from './ProfileBadge';

/** A class from which on the badge of the class shows, and the one with the star. */
const HIGH_CLASS = 3;
const STAR_CLASS = 4;

function badgeColorForStatus(status: number): string {
  if (status === 1 || status === 2) return colors.action;
  if (status === 3 || status === 4) return colors.coin;
  return colors.quiet;
}

interface ProfileTopProps {
  /** What is left of the refresh button's cooldown. */
  cooldownSeconds: number;
  onRefreshPress: () => void;
}

/** The user's picture. Below it, users with identity verification see their badges. */
export function ProfileTop({ cooldownSeconds, onRefreshPress }: ProfileTopProps) {
  const { t } = useTranslation();
  const { isNonKycUser, class: status = 0, verified } = useAppSelector(({ account }) => account);
  const showsAvatar = remoteSettings().profileSt === 1;
  return (
    <View style={styles.top}>
      {showsAvatar ? <Avatar /> : <Image source={fixedAvatar} style={styles.avatar} />}
      {!isNonKycUser && (
        <View style={styles.badges}>
          {status !== 0 && <ProfileBadge color={badgeColorForStatus(status)} title="Active" />}
          {verified && <ProfileBadge color={colors.secondText} title="Verified" />}
          {status >= HIGH_CLASS && (
            <ProfileBadge
              color={colors.coin}
              title={`Class ${status}`}
              isStar={status === STAR_CLASS}
            />
          )}
          {showsAvatar && (
            <RefreshButton
              isSmall
              label={t('update')}
              cooldownSeconds={cooldownSeconds}
              onPress={onRefreshPress}
            />
          )}
        </View>
      )}
    </View>
  );
}

function Avatar() {
  const path = useAppSelector(({ account }) => account.avatar);
  const [failedPath, setFailedPath] = useState<string>();
  const hasOwn = path && path !== failedPath;
  return (
    <Image
      source={hasOwn ? { uri: `${IMAGE_BASE_URL}/avatar/${path}` } : usualAvatar}
      onError={() => setFailedPath(path)}
      style={styles.avatar}
    />
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: spacing.medium },
  avatar: { width: 120, height: 120, borderRadius: radius.full },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
  },
});
