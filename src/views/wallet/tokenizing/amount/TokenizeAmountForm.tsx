import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { minusIcon, plusIcon } from '@/components/commonIcons';
import { IconButton } from '@/components/IconButton';
import { LoadingModal } from '@/components/LoadingModal';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { PasswordPromptModal } from '@/views/account/passwordPrompt/PasswordPromptModal';
import { AmountField } from '@/views/wallet/components/AmountField';
import { AmountSlider } from '@/views/wallet/components/AmountSlider';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { OpenOrderNotice } from '@/views/wallet/components/OpenOrderNotice';
import { CoinChoice } from '@/views/wallet/tokenizing/CoinChoice';
import { COIN_SIGNS, coinAmount, feeLabel, shortText } from '@/views/wallet/tokenizing/coins';
import { Card, FormPage } from '@/views/wallet/tokenizing/FormPage';
import { TokenizeConfirmation } from './TokenizeConfirmation';
import { TokenizingNotice } from './TokenizingNotice';
import { type TokenizeFormProps, type TokenizeFormState, useTokenizeForm } from './useTokenizeForm';

/** Turns an amount of a coin into tokens. */
export function TokenizeAmountForm(props: TokenizeFormProps) {
  const form = useTokenizeForm(props);
  return (
    <FormPage>
      <Amount form={form} />
      <Card>
        <Figures form={form} />
      </Card>
      {form.isUnanswered ? (
        <OpenOrderNotice />
      ) : (
        <AppButton title="Tokenize" type={BUTTON_TYPE.submit} size="page" onPress={form.send} />
      )}
      <TokenizingNotice />
      <TokenizeConfirmation {...form.confirmation} />
      <PasswordPromptModal {...form.passwordPrompt} />
      <LoadingModal isLoading={form.isBusy} />
    </FormPage>
  );
}

interface PartProps {
  form: TokenizeFormState;
}

function Amount({ form }: PartProps) {
  const { t } = useTranslation();
  const { coin, amount, unit, min, max, choose, isUnanswered: isLocked } = form;
  return (
    <View pointerEvents={isLocked ? 'none' : 'auto'} style={isLocked && styles.locked}>
      <Card>
        <CoinChoice coin={coin} onChoose={form.chooseCoin} />
        <AmountField
          amount={String(amount || '')}
          onChange={form.type}
          decimals={0}
          onMax={() => choose(max)}
          sign={COIN_SIGNS[coin]}
        />
        <View style={styles.slider}>
          <IconButton
            source={minusIcon}
            {...STEP}
            label={t('spoken.less')}
            onPress={() => choose(amount - unit)}
          />
          <AmountSlider
            label={t('amount')}
            value={amount}
            min={min}
            max={max}
            step={unit}
            onChange={choose}
          />
          <IconButton
            source={plusIcon}
            {...STEP}
            label={t('spoken.more')}
            onPress={() => choose(amount + unit)}
          />
        </View>
      </Card>
    </View>
  );
}

function Figures({ form }: PartProps) {
  const { coin, address, balance, limit, fee, received, after } = form;
  return (
    <FigureRows
      testID="figures"
      rows={[
        { label: 'To', value: shortText(address, 10) },
        { label: 'Balance', value: coinAmount(coin, balance) },
        ...(limit === undefined ? [] : [{ label: 'Left today', value: coinAmount(coin, limit) }]),
        { label: feeLabel(coin), value: coinAmount(coin, fee) },
        { label: 'You receive', value: coinAmount(coin, received) },
        { label: 'Balance afterwards', value: coinAmount(coin, after) },
      ]}
    />
  );
}

const STEP = { width: 16, height: 16 };

const styles = StyleSheet.create({
  locked: { opacity: 0.5 },
  slider: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    marginHorizontal: spacing.medium,
  },
});
