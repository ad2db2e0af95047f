import { Image, StyleSheet, View } from 'react-native';
import type { HistoryRow } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { COUNTERPART_COLOR, RECEIVED_COLOR, SENT_COLOR } from '@/config/colorPalette';
import { DECIMALS } from '@/config/generalConstants';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { timeText } from '@/helpers/time/times';
import received from '@/static/images_v2/transfer/received.png';
import sent from '@/static/images_v2/transfer/sent.png';

interface TransactionRowProps {
  item: HistoryRow;
  /** Whether the signed-in user has sent it. */
  from: boolean;
  /** The sign of the coin. */
  symbol: string;
  idColor?: string;
}

/**
 * A line in the history of any coin. What holds it is `accessible` or can be pressed, so that a screen reader tells
 * the line as a whole.
 */
export function TransactionRow({
  item,
  from,
  symbol,
  idColor = COUNTERPART_COLOR,
}: TransactionRowProps) {
  return (
    <View testID="transactionRow" style={styles.row}>
      <Image source={from ? sent : received} style={styles.icon} />
      <View style={styles.middle}>
        <AppText numberOfLines={2} style={[styles.id, { color: idColor }]}>
          {from ? item.to : item.from}
        </AppText>
        <AppText size="small" tone="quiet" numberOfLines={2}>
          {item.memo}{' '}
        </AppText>
      </View>
      <View style={styles.end}>
        <AppText
          maxFontSizeMultiplier={1.2}
          style={[styles.amount, { color: from ? SENT_COLOR : RECEIVED_COLOR }]}
        >
          {from ? '-' : '+'}
          {formatNumber(item.amount, DECIMALS)}
          {symbol}
        </AppText>
        <AppText size="tiny" tone="quiet" maxFontSizeMultiplier={1.3}>
          {timeText(item.created)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.medium,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  icon: { width: 20, height: 25, marginEnd: spacing.small },
  middle: { flex: 1, gap: 3, marginEnd: spacing.small },
  id: { fontSize: fontSize.body, fontWeight: fontWeight.strong },
  end: { alignItems: 'flex-end', gap: 3 },
  amount: { fontSize: fontSize.heading, fontWeight: fontWeight.strong },
});
