/*
 * Lays out the page for a transfer, from the balance down to the send button. State and actions
 * come from useTransferForm; the parts below take that one form object and pass typing and taps
 * back to it. Send and the dialog's confirm are separate actions, and the dialog shows the order
 * in between. While an order is unanswered, the fields are locked and a notice takes the place of
 * the summary and its button.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { TextField } from '@/components/TextField';
import { DECIMALS, MEMO_LENGTH } from '@/config/generalConstants';
import { EMPTY_MARK } from '@/config/textConstants';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { transferFee } from '@/rules/fees';
import { AmountField } from '@/views/wallet/components/AmountField';
import { AmountSlider } from '@/views/wallet/components/AmountSlider';
import { amountText } from '@/views/wallet/components/clampAmount';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { OpenOrderNotice } from '@/views/wallet/components/OpenOrderNotice';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import { OrderDetails } from './OrderDetails';
import { ReceiverField } from './ReceiverField';
import { TransferDone } from './TransferDone';
import { transferFormStyles as styles } from './transferFormStyles';
import { type TransferFormState, useTransferForm } from './useTransferForm';

/** Sends one kind of coin to another user. */
export function TransferForm({ kind }: { kind: TransferKind }) {
  const form = useTransferForm(kind);
  const { t } = useTranslation();
  // With taps handled this way, a button answers the first tap while the keyboard is open, instead
  // of the tap only closing the keyboard. The done layer, the dialog and the loading modal stand
  // outside the scroll view, so they do not move with the fields.
  return (
    <View style={styles.bg}>
      <AboveKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View>
            <Balance form={form} />
            <AppText size="small" tone="quiet" style={styles.meaning}>
              {t(`assets.${kind.name}`)}
            </AppText>
          </View>
          <Fields form={form} />
          {form.isUnanswered ? <OpenOrderNotice /> : <Summary form={form} />}
        </ScrollView>
      </AboveKeyboard>
      {form.made && <TransferDone order={form.made} sign={kind.sign} />}
      <Confirmation form={form} />
      <LoadingModal isLoading={form.isBusy} />
    </View>
  );
}

interface PartProps {
  form: TransferFormState;
}

/**
 * Undefined means that there is no balance to show and gives EMPTY_MARK, while a balance of 0 is
 * shown as a number. A balance that is not current stays readable, but its figure and sign turn
 * quiet.
 */
const Balance = ({ form: { kind, balance } }: PartProps) => (
  <AppText
    testID="balance"
    numberOfLines={1}
    adjustsFontSizeToFit
    weight="bold"
    tone={balance.isCurrent ? 'text' : 'quiet'}
    style={styles.feeBalance}
  >
    {balance.balance === undefined ? (
      EMPTY_MARK
    ) : (
      <>
        {formatNumber(balance.balance, DECIMALS)}
        <AppText tone={balance.isCurrent ? 'coin' : 'quiet'}>{kind.sign}</AppText>
      </>
    )}
  </AppText>
);

function Fields({ form }: PartProps) {
  const { t } = useTranslation();
  // The amount is text, so that a half-typed '12.' survives. The slider gets it as a number, 12 in
  // that case and 0 for an empty field, and what it reports goes through amountText into the same
  // changeAmount as typing.
  const { amount, max, memo, isUnanswered: isLocked } = form;
  // Locking takes both: pointerEvents stops the touches for the whole card, and the off style lets
  // the user see it.
  return (
    <View pointerEvents={isLocked ? 'none' : 'auto'} style={[styles.card, isLocked && styles.off]}>
      <Labelled label="ID">
        <ReceiverField receiver={form.receiver} />
      </Labelled>
      <Labelled label={t('amount')}>
        <AmountField
          amount={amount}
          onChange={form.changeAmount}
          onMax={form.takeHighest}
          sign={form.kind.sign}
        />
      </Labelled>
      <View style={styles.slider}>
        <AppText tone="quiet" style={styles.sliderEnd}>
          {t('low')}
        </AppText>
        <AmountSlider
          label={t('amount')}
          value={Number(amount)}
          max={max}
          onChange={(value) => form.changeAmount(amountText(value))}
        />
        <AppText tone="quiet" style={styles.sliderEnd}>
          {t('high')}
        </AppText>
      </View>
      <Labelled label={t('Note')}>
        <TextField
          value={memo}
          onChangeText={form.changeMemo}
          maxLength={MEMO_LENGTH}
          placeholder={t('Note')}
          testID="memo"
        />
        <AppText size="tiny" tone="quiet">
          {t('noteReminder')}
        </AppText>
      </Labelled>
    </View>
  );
}

const Labelled = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.field}>
    <AppText caption>{label}</AppText>
    {children}
  </View>
);

function Summary({ form: { kind, balance, after, send } }: PartProps) {
  const { t } = useTranslation();
  // The remaining balance can be 0, so it is compared with undefined and not tested for truth. It
  // is worked out from the balance, so it is marked old whenever that is not current.
  const rows = [
    { label: t('fees'), value: `${transferFee()}${kind.sign}` },
    {
      label: t('aBalance'),
      value: after === undefined ? EMPTY_MARK : `${formatNumber(after, DECIMALS)}${kind.sign}`,
      isOld: !balance.isCurrent,
    },
  ];
  return (
    <>
      <View style={[styles.card, styles.summary]}>
        <FigureRows rows={rows} />
      </View>
      <AppButton title={t('send')} type={BUTTON_TYPE.submit} size="page" onPress={send} />
    </>
  );
}

function Confirmation({ form: { kind, confirmation } }: PartProps) {
  const { t } = useTranslation();
  // Visibility and order are separate: the dialog is rendered even while hidden, and the details
  // are drawn only when there is an order.
  const { order, isVisible, cancel, confirm } = confirmation;
  return (
    <WalletConfirmDialog
      isVisible={isVisible}
      title={t('tConfirm')}
      message={t('tDetails')}
      cancel={{ text: t('Cancel'), onPress: cancel }}
      confirm={{ text: t('send'), onPress: confirm }}
    >
      {order && <OrderDetails kind={kind} order={order} />}
    </WalletConfirmDialog>
  );
}
