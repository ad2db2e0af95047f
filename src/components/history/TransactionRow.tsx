import { Image, StyleSheet, View } from 'react-native';
import type { HistoryRow } from '@/api/contract/records';
import { AppText } from '@/components/AppText';
import { COUNTERPART_COLOR, RECEIVED_COLOR, SENT_COLOR } from '@/config/colorPalette';
import { DECIMALS } from '@/config/generalConstants';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { timeText } from '@/helpers/times';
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

/** A line in the history of any coin. */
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
        <AppText numberOfLines={1} style={[styles.id, { color: idColor }]}>
          {from ? item.to : item.from}
        </AppText>
        <AppText size="small" tone="quiet" numberOfLines={1}>
          {item.memo}{' '}
        </AppText>
      </View>
      <View style={styles.end}>
        <AppText tone="quiet" style={styles.date}>
          {timeText(item.created)}
        </AppText>
        <AppText style={[styles.amount, { color: from ? SENT_COLOR : RECEIVED_COLOR }]}>
          {from ? '-' : '+'}
          {formatNumber(item.amount, DECIMALS)}
          {symbol}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 8 },
  icon: { width: 20, height: 25, marginEnd: 5 },
  middle: { flex: 1, gap: 3, marginEnd: spacing.small },
  id: { fontSize: fontSize.heading, fontWeight: fontWeight.strong },
  end: { alignItems: 'flex-end' },
  date: { fontSize: fontSize.body },
  amount: { fontSize: 23, lineHeight: 29, fontWeight: fontWeight.strong },
});
