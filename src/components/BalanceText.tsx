import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CoinData } from '@/api/contract/records';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { number_kova_format } from '@/helpers/numbers';
import { serviceNow } from '@/helpers/time/serviceClock';
import { DirectionView } from '@/platform/DirectionView';
import { computeKovaCoin } from '@/rules/accrual';
import { useAppSelector } from '@/store';
import { AppText } from './AppText';
import { useVisibleInterval } from './useVisibleInterval';

const DEFAULT_DECIMALS = 6;

interface BalanceTextProps {
  balanceColor?: string;
  accrualRecord?: { accrual?: CoinData };
}

/** The coin that the user has earned so far. It is computed again twice a second. */
export function BalanceText({ balanceColor = colors.text, accrualRecord }: BalanceTextProps) {
  const [balance, setBalance] = useState(0);
  const decimals = useAppSelector((state) => state.system.settings.decimalBool);

  useVisibleInterval(() => {
    const accrual = accrualRecord?.accrual;
    const accrued = accrual && computeKovaCoin(accrual, serviceNow());
    if (accrued) setBalance(accrued);
  }, 500);

  const [whole, fraction] = number_kova_format(balance, decimals || DEFAULT_DECIMALS);
  const look = { color: balanceColor, fontWeight: fontWeight.bold };
  return (
    <View style={styles.slot}>
      <DirectionView direction="ltr" style={styles.row}>
        <AppText style={[look, styles.whole]}>{whole || '0'}</AppText>
        {Boolean(decimals) && (
          <>
            <AppText style={[look, styles.whole]}>.</AppText>
            <AppText style={[look, styles.fraction]}>{fraction}</AppText>
          </>
        )}
        <AppText style={[look, styles.unit]}>{KOVA_SIGN}</AppText>
      </DirectionView>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flex: 5 },
  // The offsets bring the three text sizes onto one base line.
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center' },
  whole: { fontSize: 20 },
  fraction: { fontSize: fontSize.body, top: 4 },
  unit: { fontSize: fontSize.title, top: -5 },
});
