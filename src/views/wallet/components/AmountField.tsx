import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { TextField } from '@/components/TextField';
import { useAmountInput } from '@/components/useAmountInput';
import { DECIMALS } from '@/config/generalConstants';
import { fontSize } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { FieldButton, fieldEnd } from './FieldButton';

interface AmountFieldProps {
  /** Digits and a point, or empty. */
  amount: string;
  onChange: (amount: string) => void;
  decimals?: number;
  /** Takes the highest amount. A form that has a button of its own for it leaves this out. */
  onMax?: () => void;
  sign: string;
}

export function AmountField({
  amount,
  onChange,
  decimals = DECIMALS,
  onMax,
  sign,
}: AmountFieldProps) {
  const { t } = useTranslation();
  const input = useAmountInput({ amount, onChange, decimals });
  return (
    <TextField
      {...input}
      placeholder="0"
      accessibilityLabel={t('amount')}
      testID="amount"
      style={onMax && fieldEnd.row}
      textStyle={styles.text}
    >
      <AppText tone="coin" style={styles.text}>
        {sign}
      </AppText>
      {onMax && <FieldButton title={t('MAX')} onPress={onMax} />}
    </TextField>
  );
}

const styles = StyleSheet.create({ text: { fontSize: fontSize.heading } });
