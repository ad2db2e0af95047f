import { Image, StyleSheet, View } from 'react-native';
import type { InvitedEntry } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import no from '@/static/images/invited/no.png';
import yes from '@/static/images/invited/yes.png';
import { KovaAmount } from './KovaAmount';
import { periodLines, WITNESS_PERCENT } from './periods';

/** How the amount of an invited user comes about. */
export function InvitedDetails({ entry, now }: { entry: InvitedEntry; now: number }) {
  const { t } = useTranslation();
  return (
    <View testID="invitedDetails" style={styles.panel}>
      {periodLines(entry, now).map(({ from, days, rate }, at) => (
        <AppText key={from} size="small" tone="quiet">
          {at > 0 && '+ '}
          <AppText style={styles.days}>{days} </AppText>
          {t('Days')} × <AppText style={styles.rate}>{rate}</AppText> × {WITNESS_PERCENT}%
        </AppText>
      ))}
      <View style={styles.result}>
        <AppText size="small" tone="quiet">
          ={' '}
        </AppText>
        <KovaAmount amount={entry.amount} sizes={RESULT_SIZES} tone="coin" />
      </View>
      <View style={styles.statuses}>
        <Status label={t('Verified')} isTrue={entry.verified} />
        <Status label={t('Active')} isTrue={!entry.stopped} />
      </View>
    </View>
  );
}

function Status({ label, isTrue }: { label: string; isTrue: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.status}>
      <AppText style={styles.label}>{label}:</AppText>
      <Image
        accessibilityLabel={t(isTrue ? 'Yes' : 'No')}
        source={isTrue ? yes : no}
        style={styles.icon}
      />
    </View>
  );
}

const RESULT_SIZES = [20, 14, 21] as const;

const styles = StyleSheet.create({
  panel: {
    gap: spacing.hair,
    marginHorizontal: spacing.medium,
    marginBottom: spacing.medium,
    padding: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  days: { fontSize: fontSize.heading, fontWeight: fontWeight.bold },
  rate: { fontSize: fontSize.small, fontWeight: fontWeight.bold },
  result: { flexDirection: 'row', alignItems: 'center' },
  statuses: { flexDirection: 'row', marginTop: spacing.hair },
  status: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  label: { fontSize: fontSize.body, fontWeight: fontWeight.bold },
  icon: { width: 23, height: 23 },
});
