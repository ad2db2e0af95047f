import { StyleSheet, View } from 'react-native';
import type { TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import { CheckRow } from '@/components/CheckRow';
import { spacing } from '@/config/theme';
import { TOKENIZING_COINS } from './coins';

interface CoinChoiceProps {
  coin: TokenizingCoin;
  onChoose: (coin: TokenizingCoin) => void;
}

export const CoinChoice = ({ coin, onChoose }: CoinChoiceProps) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {TOKENIZING_COINS.map((one) => (
      <CheckRow
        key={one}
        isRadio
        label={one}
        checked={one === coin}
        onChange={() => one !== coin && onChoose(one)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.section } });
