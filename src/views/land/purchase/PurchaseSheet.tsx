import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LandPayment } from '@/api/contract/landRecords';
import { AppText } from '@/components/AppText';
import { CheckRow } from '@/components/CheckRow';
import { FormButtons } from '@/components/FormButtons';
import { TextField } from '@/components/TextField';
import { useAmountInput } from '@/components/useAmountInput';
import { EMPTY_MARK } from '@/config/textConstants';
import { colors, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { counted, formatNumber, nounAfter } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { LandSheet, SHEET_SHARE } from '@/views/land/components/LandSheet';
import { ORDER_KINDS, type OrderKindName } from './orderKinds';
import { type Order, useLandOrder } from './useLandOrder';

interface PurchaseSheetProps {
  kind: OrderKindName;
  selectQuadKey: string;
  /** Called when the sheet has closed. */
  onPressClose: () => void;
}

/** The order for shares of the selected tile. */
export function PurchaseSheet({ kind, selectQuadKey, onPressClose }: PurchaseSheetProps) {
  const { t } = useTranslation();
  const order = useLandOrder(kind, selectQuadKey, onPressClose);
  const { icon, name } = ORDER_KINDS[kind];
  return (
    <LandSheet
      icon={icon}
      title={t('Purchase')}
      detail={t(name)}
      onClosed={onPressClose}
      footer={(close) => (
        <FormButtons
          leave={{ title: t('Close'), onPress: close }}
          submit={{
            title: t('landPurchase.buy'),
            onPress: order.buy,
            ready: order.canBuy,
            busy: order.isOrdering,
          }}
          side={spacing.block}
        />
      )}
    >
      <Tile quadKey={selectQuadKey} order={order} />
      <Sums order={order} />
    </LandSheet>
  );
}

interface RowProps {
  label: string;
  isFirst?: boolean;
  children: ReactNode;
}

function Row({ label, isFirst = false, children }: RowProps) {
  const { height } = useWindowDimensions();
  const share = (SHEET_SHARE * height - AROUND_ROWS) / ROWS;
  const minHeight = Math.min(Math.max(share, MIN_ROW), MAX_ROW);
  return (
    <View style={[styles.row, { minHeight }, !isFirst && styles.next]}>
      <AppText size="small" tone="quiet" style={styles.label}>
        {label}
      </AppText>
      {children}
    </View>
  );
}

function Tile({ quadKey, order }: { quadKey: string; order: Order }) {
  const { t } = useTranslation();
  const { payments, payment, choose, available, coupons, areCouponsKnown } = order;
  const labels: Record<LandPayment, string> = { coin: 'Kova', coupon: t('Coupon'), lbKova: '' };
  return (
    <View style={styles.tile}>
      <Row isFirst label={t('Quadkey')}>
        <AppText weight="strong" tone="coin">
          {quadKey}
        </AppText>
      </Row>
      <Row label={t('Availabel_purchase')}>
        <AppText testID="available" weight="strong">
          {available !== undefined && counted(available, 'share')}
        </AppText>
      </Row>
      {payments.length > 1 && (
        <>
          <Row label={t('Coupon')}>
            <AppText testID="coupons" weight="strong">
              {areCouponsKnown ? coupons : EMPTY_MARK}
            </AppText>
          </Row>
          <Row label={t('Payment')}>
            {payments.map((one) => (
              <CheckRow
                key={one}
                isRadio
                checked={one === payment}
                onChange={() => choose(one)}
                label={labels[one]}
              />
            ))}
          </Row>
        </>
      )}
    </View>
  );
}

function Sums({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { payment, quantity, type, price, total, before, after, isBalanceKnown } = order;
  const input = useAmountInput({ amount: String(quantity), onChange: type, separator: '' });
  const amounts = [
    { id: 'price', label: t('Price'), value: price },
    { id: 'total', label: t('Total_price'), value: total },
    { id: 'before', label: t('Before_purchase'), value: isBalanceKnown ? before : undefined },
    {
      id: 'after',
      label: t('After_purchase'),
      value: isBalanceKnown ? after : undefined,
      tone: after < 0 && isBalanceKnown ? 'danger' : 'action',
    },
  ] as const;
  return (
    <View style={styles.sums}>
      <Row isFirst label={t('Quantity')}>
        <TextField
          {...input}
          accessibilityLabel={t('Quantity')}
          selectTextOnFocus
          testID="quantity"
          style={styles.field}
          textStyle={styles.typed}
        />
        <AppText size="small" tone="quiet">
          {nounAfter(quantity, 'share')}
        </AppText>
      </Row>
      {amounts.map(({ id, label, value, ...look }) => (
        <Row key={id} label={label}>
          <AppText testID={id} weight="strong" {...look}>
            {value === undefined ? (
              EMPTY_MARK
            ) : (
              <>
                {formatNumber(value)}
                {payment === 'coupon' ? (
                  ` ${t('Coupon')}`
                ) : (
                  <AppText tone="coin"> {KOVA_SIGN}</AppText>
                )}
              </>
            )}
          </AppText>
        </Row>
      ))}
    </View>
  );
}

/** An order has so many rows at most. On low windows they shrink before the sheet scrolls. */
const ROWS = 9;
const MIN_ROW = 36;
const MAX_ROW = 50;
/** The height of the sheet's title, buttons and margins. */
const AROUND_ROWS = 205;

const styles = StyleSheet.create({
  tile: { marginBottom: spacing.small },
  sums: {
    paddingHorizontal: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.raised,
  },
  // What has no room beside its label comes below it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.small,
  },
  next: { borderTopWidth: 1, borderTopColor: colors.line },
  label: { flex: 1, minWidth: '30%' },
  field: { width: 90, minHeight: MIN_ROW },
  typed: { fontSize: fontSize.heading, fontWeight: fontWeight.strong },
});
