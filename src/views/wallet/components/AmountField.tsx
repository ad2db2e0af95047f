import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { TextField } from '@/components/TextField';
import { DECIMALS } from '@/config/generalConstants';
import { fontSize } from '@/config/theme';
import { formatDecimalInput } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { FieldButton, fieldEnd } from './FieldButton';

interface AmountFieldProps {
  /** Digits and a point, or empty. */
  amount: string;
  /** Gets the text as the user sees it, with commas between the digits. */
  onChange: (typed: string) => void;
  /** Takes the highest amount. A form that has a button of its own for it leaves this out. */
  onMax?: () => void;
  sign: string;
}

export function AmountField({ amount, onChange, onMax, sign }: AmountFieldProps) {
  const { t } = useTranslation();
  return (
    <TextField
      value={formatDecimalInput(amount, DECIMALS)}
      onChangeText={onChange}
      placeholder="0"
      accessibilityLabel={t('amount')}
      keyboardType="decimal-pad"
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
