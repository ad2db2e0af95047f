import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText, type AppTextProps } from '@/components/AppText';
import { DECIMALS } from '@/config/generalConstants';
import { EMPTY_MARK } from '@/config/textConstants';
import { colors, spacing } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import type { TrelpingRecord } from '@/database/userSchemas';
import { formatNumber } from '@/helpers/numbers';
import { dateText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';

/** Of a record, unless the window is low. */
export const TRELPING_ROW_HEIGHT = 56;

export function TrelpingHeadings() {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, styles.headings]}>
      {['No', t('rDate'), t('End_Time'), t('amount')].map((heading, column) => (
        <Cell key={heading} column={column} style={styles.heading}>
          {heading}
        </Cell>
      ))}
    </View>
  );
}

/** A Trelping in the list. */
export function TrelpingListRow({ record }: { record: TrelpingRecord }) {
  const { t } = useTranslation();
  const { id, createdTimestamp, endTimestamp, amount, errorMemo } = record;
  return (
    <View accessible testID="trelpingRow" style={styles.record}>
      <View style={styles.row}>
        <Cell column={0}>{id}</Cell>
        <Cell column={1}>{dateText(createdTimestamp)}</Cell>
        <Cell column={2}>{endTimestamp ? dateText(endTimestamp) : t('processing')}</Cell>
        <Cell
          column={3}
          numberOfLines={1}
          adjustsFontSizeToFit
          tone={errorMemo ? 'danger' : 'text'}
        >
          {endTimestamp ? formatNumber(amount, DECIMALS) + KOVA_SIGN : EMPTY_MARK}
        </Cell>
      </View>
      {errorMemo && (
        <AppText size="tiny" tone="danger" style={styles.failure}>
          {t('trelping.failed')}
        </AppText>
      )}
    </View>
  );
}

/** Both dates fit into one line on a narrow phone, where enlarged ones would break. */
const SHARES = [0.35, 1.18, 1.18, 1.29];
const NARROW = 360;

function Cell({ column, style, ...text }: AppTextProps & { column: number }) {
  const { width } = useWindowDimensions();
  return (
    <AppText
      size="small"
      numberOfLines={2}
      maxFontSizeMultiplier={Math.max(width / NARROW, 1)}
      {...text}
      style={[styles.cell, { flex: SHARES[column] }, style]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: spacing.hair },
  headings: { minHeight: 36, marginTop: spacing.small, marginHorizontal: spacing.side },
  heading: { color: colors.quiet },
  // Ten of them fit on a low window.
  record: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 36,
    // The first row's line lies above the card, where it is cut off.
    top: -1,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  cell: { textAlign: 'center' },
  failure: { paddingHorizontal: spacing.medium, textAlign: 'center' },
});
