import { StyleSheet, View } from 'react-native';
import type { InvitedEntry } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { sumActived, sumKycUser, sumLength } from '@/helpers/user/invitedCounts';
import { useTranslation } from '@/locales/useTranslation';

interface InvitedCountersProps {
  list: readonly InvitedEntry[];
  /** Otherwise the list is still to come, and the counters have the quiet colour. */
  isKnown: boolean;
}

/** How many of the invited users are verified, still earn coin, and are there in all. */
export function InvitedCounters({ list, isKnown }: InvitedCountersProps) {
  const { t } = useTranslation();
  const counters = [
    { label: t('Verified'), count: sumKycUser(list) },
    { label: t('Active'), count: sumActived(list) },
    { label: t('Total'), count: sumLength(list) },
  ];
  return (
    <View style={styles.row}>
      {counters.map(({ label, count }) => (
        <View key={label} accessible style={styles.box}>
          <AppText numberOfLines={2} maxFontSizeMultiplier={1.1} tone="quiet" style={styles.label}>
            {label}
          </AppText>
          <AppText tone={isKnown ? 'text' : 'quiet'} style={styles.count}>
            {count}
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
