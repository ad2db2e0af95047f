import { StyleSheet, View } from 'react-native';
import type { InvitedEntry } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { EMPTY_MARK } from '@/config/textConstants';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { sumActived, sumKycUser, sumLength } from '@/helpers/user/invitedCounts';
import { useTranslation } from '@/locales/useTranslation';

interface InvitedCountersProps {
  /** Undefined while it isn't known. */
  list: readonly InvitedEntry[] | undefined;
}

/** How many of the invited users are verified, still earn coin, and are there in all. */
export function InvitedCounters({ list }: InvitedCountersProps) {
  const { t } = useTranslation();
  const counters = [
    { label: t('Verified'), count: list && sumKycUser(list) },
    { label: t('Active'), count: list && sumActived(list) },
    { label: t('Total'), count: list && sumLength(list) },
  ];
  return (
    <View style={styles.row}>
      {counters.map(({ label, count }) => (
        <View key={label} accessible style={styles.box}>
          <AppText numberOfLines={2} maxFontSizeMultiplier={1.1} tone="quiet" style={styles.label}>
            {label}
          </AppText>
          <AppText tone={list ? 'text' : 'quiet'} style={styles.count}>
            {count ?? EMPTY_MARK}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.medium },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.medium,
    paddingHorizontal: spacing.hair,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 10,
    backgroundColor: colors.card,
  },
  label: { fontSize: fontSize.small, fontWeight: fontWeight.strong, textAlign: 'center' },
  count: { fontSize: fontSize.title, fontWeight: fontWeight.bold, textAlign: 'center' },
});
