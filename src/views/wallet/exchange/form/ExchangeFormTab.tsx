/*
 * Lays out the exchange form: two coin pickers, the amount, the figures to expect and the button.
 * `useExchangeForm` is called once, and its result goes to the parts as `form`, so that they agree
 * on one pair and one amount. Choices and typing go back through its callbacks, and the
 * confirmation dialog reads the same object. While an order is unanswered, the inputs are dimmed
 * and take no touches, and a notice stands in place of the summary and the button.
 */
import { ScrollView, View } from 'react-native';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { DECIMALS } from '@/config/generalConstants';
import { EMPTY_MARK } from '@/config/textConstants';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import direction from '@/static/images_v2/exchange/direction.png';
import { AmountField } from '@/views/wallet/components/AmountField';
import { FieldButton } from '@/views/wallet/components/FieldButton';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { OpenOrderNotice } from '@/views/wallet/components/OpenOrderNotice';
import { ExchangeArrow } from '@/views/wallet/exchange/ExchangeArrow';
import { KindPicker } from '@/views/wallet/exchange/KindPicker';
import { ExchangeConfirmation } from './ExchangeConfirmation';
import { exchangeFormStyles as styles } from './exchangeFormStyles';
import { type ExchangeFormState, useExchangeForm } from './useExchangeForm';
import { useExchangeWarning } from './useExchangeWarning';

/** Turns one kind of coin into another, and shows beforehand what comes out. */
export function ExchangeFormTab() {
  const form = useExchangeForm();
  const isLocked = form.isUnanswered;
  // With `handled`, a tap on a button works at once while the keyboard is open, instead of just
  // closing it. The dialog and the loading window stand outside of the part that gets locked.
  return (
    <>
      <AboveKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.scrolled}>
          <View style={styles.page}>
            <View
              pointerEvents={isLocked ? 'none' : 'auto'}
              style={[styles.card, styles.order, isLocked && styles.off]}
            >
              <Choosers form={form} />
              <Amount form={form} />
            </View>
            {isLocked ? (
              <OpenOrderNotice />
            ) : (
              <>
                <Summary form={form} />
                <ExchangeButton form={form} />
              </>
            )}
          </View>
        </ScrollView>
      </AboveKeyboard>
      <ExchangeConfirmation form={form} />
      <LoadingModal isLoading={form.isBusy} />
    </>
  );
}

interface PartProps {
  form: ExchangeFormState;
}

function Choosers({ form }: PartProps) {
  const { t } = useTranslation();
  // This is a function to call and not a component. A component defined in here would be a new
  // type on every render, so React would mount the pickers again and an open list would close.
  const chooser = (list: 'from' | 'to', label: string, select: typeof form.selectToKind) => (
    <View style={styles.side}>
      <AppText caption>{label}</AppText>
      <KindPicker label={label} kind={form.pair[list]} options={form.lists[list]} choose={select} />
    </View>
  );
  // The captions above the pickers tell the direction, so this arrow has no label for screen
  // readers.
  return (
    <View style={styles.pair}>
      {chooser('from', t('FROM'), form.selectFromKind)}
      <ExchangeArrow source={direction} width={60} height={45} />
      {chooser('to', t('TO'), form.selectToKind)}
    </View>
  );
}

/**
 * The field shows `form.amount` and keeps no amount of its own here, so typing and MAX both have
 * to go through the form.
 */
function Amount({ form }: PartProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.amount}>
      <AppText tone="quiet">{t('amount')}</AppText>
      <View style={styles.entry}>
        <View style={styles.field}>
          <AmountField amount={form.amount} onChange={form.onAmountChange} sign={KOVA_SIGN} />
        </View>
        <FieldButton title={t('MAX')} onPress={form.takeHighest} />
      </View>
    </View>
  );
}

function Summary({ form: { pair, fee, sums, balances } }: PartProps) {
  const { t } = useTranslation();
  const amountOf = (value: number) => `${formatNumber(value, DECIMALS)}${KOVA_SIGN}`;
  // Unknown balances count as 0 in the sums, so a row without a balance shows the empty mark and
  // not a figure that looks real. A result below 0 marks the row as short: 0.7 less 10.1 leaves
  // -9.4. A balance that isn't current still gives a figure, marked as old.
  const after = (id: 'fromAfter' | 'toAfter', coin: string) => ({
    testID: id,
    label: t('exsKovaBalance', { coin }),
    value: balances[id].balance === undefined ? EMPTY_MARK : amountOf(sums[id]),
    isShort: sums[id] < 0,
    isOld: !balances[id].isCurrent,
  });
  // The warning depends on the pair alone, so typing an amount doesn't change what it is asked
  // for.
  const warning = useExchangeWarning(pair);
  return (
    <>
      <View style={[styles.card, styles.summary]}>
        <FigureRows
          rows={[
            { testID: 'fee', label: t('fees'), value: amountOf(fee) },
            after('fromAfter', pair.from),
            after('toAfter', pair.to),
          ]}
        />
      </View>
      {warning && (
        <AppText size="small" tone="coin">
          {warning}
        </AppText>
      )}
    </>
  );
}

/**
 * `isReady` changes the type of the button, while the handler is passed on in either case.
 */
function ExchangeButton({ form: { isReady, onExchangePress } }: PartProps) {
  const { t } = useTranslation();
  return (
    <AppButton
      title={t('Exchange')}
      type={isReady ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
      size="page"
      onPress={onExchangePress}
      testID="exchange"
    />
  );
}
