/*
 * Holds what the user types and takes a transfer from there to its end. `send` checks the fields,
 * the balance and the yearly limit, fixes the order and opens the question; `confirm` sends that
 * order, not what the fields hold by then. The callbacks given to `useOrder` react to the outcome:
 * they empty the form, or keep it and refresh the balance. One task runner is shared by the
 * highest amount, the checks and the sending.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Transfer } from '@/api/orderTypes';
import { useOrder } from '@/components/useOrder';
import { useTask } from '@/components/useTask';
import { useTimeout } from '@/components/useTimeout';
import type { TransferTabs } from '@/config/routes';
import { logFailure } from '@/helpers/logFailure';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { exactSum } from '@/rules/exactSum';
import { transferFee } from '@/rules/fees';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { useActionListener } from '@/store/actionListeners';
import { hideToast, showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useBalanceStore } from '@/views/wallet/assets/useBalanceStore';
import { useCoinBalance } from '@/views/wallet/assets/useCoinBalance';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import { useWallet } from '@/views/wallet/transfer/useWallet';
import { amountForMax, balanceAfter, clampToBalance, maxAmount } from './amounts';
import { sendTransfer, storeTransfer } from './sendTransfer';
import { unverifiedReceiverText } from './unverifiedReceiver';
import { useReceiver } from './useReceiver';
import { leftThisYear, yearlyLimitText } from './yearlyLimit';

/**
 * How long `made` stays set before the history opens.
 */
const DONE_MS = 2000;

/** What the user sees when asked to confirm. Exactly this is sent. */
export interface ShownOrder extends Transfer {
  /**
   * The balance once the amount and the fee are gone. It becomes the shown balance if the transfer
   * is answered directly.
   */
  after: number;
}

export function useTransferForm(kind: TransferKind) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<TransferTabs>>();
  const level = useAppSelector(({ account }) => account.class);
  const wallet = useWallet(kind);
  const balance = useCoinBalance(kind.name);
  const balances = useBalanceStore();
  const receiver = useReceiver(wallet);
  const [amount, setAmount] = useState('');
  const [memo, setMemo] = useState('');
  const [order, setOrder] = useState<ShownOrder | null>(null);
  const [isConfirming, setIsConfirming] = useState(false);
  /** The transfer that was made a moment ago. */
  const [made, setMade] = useState<Transfer | null>(null);
  const { busy, start } = useTask();

  const report = (error: unknown) => showRequestError(dispatch, error);
  const refuse = (message: string) => showMessage(dispatch, message);

  // A failure is only logged, because the user has not asked for this refresh.
  const refreshBalance = () => {
    balance.refresh().catch((failure) => logFailure('refreshing the balance', failure));
  };
  // Another order may have ended while the user is on this page.
  useActionListener('REFRESH_HISTORY', () => navigation.isFocused() && refreshBalance());

  const placed = useOrder(kind.name, {
    onMade: ({ details, isUnanswered }, answer) => {
      // The toast may still say that an earlier try has failed.
      hideToast(dispatch);
      // An empty entry also forgets that the last ID was checked.
      receiver.change('');
      setAmount('');
      setMemo('');
      setMade(details);
      storeTransfer(wallet, answer);
      // The balance can be worked out only for an order that this form still holds and that was
      // answered directly. An unanswered one is settled later, when `after` may be out of date, so
      // the service is asked instead.
      if (answer && order && !isUnanswered) balance.set(order.after);
      else balances.refresh(kind.name);
    },
    onRefused: (_, error) => {
      const reason = unverifiedReceiverText(error);
      if (reason) refuse(reason);
      else if (error) report(error);
      // It may be that the user has less than the form has shown.
      refreshBalance();
    },
    // Puts a transfer back into the fields. Its receiver counts as checked without a new request,
    // and the amount is not cut to the balance.
    restore: (transfer) => {
      receiver.restore(transfer.receiver);
      setAmount(String(transfer.amount));
      setMemo(transfer.memo);
    },
  });

  // Runs only while `made` is set. The history is refreshed in any case, but the page changes only
  // if the user is still on it.
  useTimeout(() => {
    setMade(null);
    dispatch(walletActions.refreshHistory());
    if (navigation.isFocused()) navigation.navigate('TransferHistory');
  }, made && DONE_MS);

  // Waits for an answer of the service, because the balance on show may be from last time.
  const takeHighest = async () => setAmount(amountForMax(kind, await balance.current()));

  // The first check that fails tells its reason and ends the attempt. Those on the fields come
  // first, as they need no request.
  const askToConfirm = async () => {
    const sent = Number(amount);
    // An empty ID is unchecked as well, so this has to come before the question about the check.
    if (!receiver.id) return refuse(t('cEnterID'));
    // Written this way round to catch NaN too, which `sent <= 0` would let through. An empty text
    // gives 0.
    if (!(sent > 0)) return refuse(t('cAmount', { coin: kind.name }));
    if (!receiver.isChecked) return refuse(t('cID'));
    // A rest of exactly 0 is allowed: the amount and the fee may use up the balance.
    const after = exactSum(await balance.current(), -sent, -transferFee());
    if (after < 0) return refuse(t('cBalance'));
    if (kind.hasYearlyLimit) {
      const left = await leftThisYear(level);
      // With 50 left, 50 passes and 60 is refused.
      if (sent > left)
        return refuse(yearlyLimitText(t('limit'), `${formatNumber(left)}${kind.sign}`));
    }
    // A toast about the form would cover the question.
    hideToast(dispatch);
    // Copies the fields, so later typing does not change what is confirmed.
    setOrder({ receiver: receiver.id, amount: sent, memo, after });
    setIsConfirming(true);
  };

  return {
    kind,
    balance,
    receiver,
    isUnanswered: placed.isUnanswered,
    isBusy: busy || placed.isUnderWay,
    made,
    amount,
    max: maxAmount(balance.balance ?? 0),
    after: balance.balance === undefined ? undefined : balanceAfter(kind, balance.balance, amount),
    // `max` counts an unknown balance as 0, so typing is held to `limit` instead.
    changeAmount: (typed: string) => setAmount(clampToBalance(typed, balance.limit)),
    takeHighest: () => start(() => takeHighest().catch(report)),
    memo,
    changeMemo: setMemo,
    send: () => start(() => askToConfirm().catch(report)),
    confirmation: {
      order,
      isVisible: isConfirming,
      // Only hides the question; the order stays until the next one replaces it.
      cancel: () => setIsConfirming(false),
      confirm: (password: string) => {
        // Closes the question before sending. `order` is kept, because `onMade` needs its `after`.
        setIsConfirming(false);
        if (order) start(() => sendTransfer(wallet, order, password).catch(report));
      },
    },
  };
}

export type TransferFormState = ReturnType<typeof useTransferForm>;
