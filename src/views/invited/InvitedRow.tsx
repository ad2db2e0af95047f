import { Image, StyleSheet, View } from 'react-native';
import type { InvitedEntry } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import invitee from '@/static/images/invited/invitee.png';
import { InvitedDetails } from './InvitedDetails';
import { KovaAmount } from './KovaAmount';

interface InvitedRowProps {
  entry: InvitedEntry;
  now: number;
  isOpen: boolean;
  /** Without it the row can't be opened. */
  onPress?: () => void;
  hasAmount: boolean;
}

/** Somebody whom the user has invited. */
export function InvitedRow({ entry, now, isOpen, onPress, hasAmount }: InvitedRowProps) {
  const { t } = useTranslation();
  const { userId, amount, verified, stopped } = entry;
  const tone = stopped ? 'faint' : 'text';
  return (
    <View>
      <PressArea aria-expanded={isOpen} disabled={!onPress} onPress={onPress} style={styles.row}>
        <View style={[styles.badge, badgeStyle(verified, stopped)]}>
          <Image
            accessibilityLabel={verified && !stopped ? t('Verified') : undefined}
            source={invitee}
            style={styles.icon}
          />
        </View>
        <AppText tone={tone} numberOfLines={2} maxFontSizeMultiplier={1.2} style={styles.id}>
          @{userId}
        </AppText>
        {hasAmount && <KovaAmount amount={amount} sizes={AMOUNT_SIZES} tone={tone} />}
      </PressArea>
      {isOpen && <InvitedDetails entry={entry} now={now} />}
    </View>
  );
}

const AMOUNT_SIZES = [20, 14, 23] as const;

function badgeStyle(verified: boolean, stopped: boolean) {
  if (stopped) return styles.stopped;
  return verified ? styles.verified : styles.unverified;
}

const BADGE = 40;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    gap: spacing.small,
    minHeight: 53,
    paddingHorizontal: spacing.medium,
  },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  verified: { backgroundColor: colors.second },
  unverified: { backgroundColor: colors.line },
  stopped: { backgroundColor: colors.raised },
  icon: { width: 22, height: 22 },
  id: { flex: 1, fontSize: fontSize.heading, fontWeight: fontWeight.strong },
});
