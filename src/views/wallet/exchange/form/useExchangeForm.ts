import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { refusalOf } from '@/api/failures';
import type { Exchange } from '@/api/orderTypes';
import { useIsVisible } from '@/components/useIsVisible';
import { useOrder } from '@/components/useOrder';
import { useTask } from '@/components/useTask';
import { useUserKind } from '@/components/useUserKind';
import type { Routes } from '@/config/routes';
import { colors } from '@/config/theme';
import { assetKindIndex } from '@/config/walletAssetKinds';
import { useTranslation } from '@/locales/useTranslation';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { exchangeFee } from '@/rules/fees';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { useActionListener } from '@/store/actionListeners';
import { hideToast, showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { amountText, clampAmount } from '@/views/wallet/components/clampAmount';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import { allowedToKinds, initialPair, SHOWN_ONLY } from './exchangeOptions';
import { exchangeSums, type Sums } from './exchangeSums';
import { belowMinimum } from './minimumAmounts';
import { refreshHistories, sendExchange } from './sendExchange';
import { useKindLists } from './useKindLists';
import { usePairBalances } from './usePairBalances';

/** What the user sees when asked to confirm. Exactly this is carried out. */
export type ShownExchange = Exchange & Sums;

export function useExchangeForm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { userId = '', token = '', nationality } = useAppSelector(({ account }) => account);
  const { isNonKycUser = false } = useUserKind();
  const session = { userId, token };
  const schemas = useHistorySchemas();
  const [pair, setPair] = useState(() => initialPair(isNonKycUser));
  const [amount, setAmount] = useState('');
  const [order, setOrder] = useState<ShownExchange | null>(null);
  const [isConfirming, setIsConfirming] = useState(false);
  const { busy, start } = useTask();
  const lists = useKindLists(pair, isNonKycUser);
  const isVisible = useIsVisible();

  const report = (error: unknown) => showRequestError(dispatch, error);
  const refuse = (message: string) => showMessage(dispatch, message);

  const balances = usePairBalances(pair);
  // Another order may have ended while the user is on this page.
  useActionListener('REFRESH_HISTORY', () => navigation.isFocused() && balances.reload());

  const choose = (next: Pair<ExchangeKind>) => {
    setPair(next);
    setAmount('');
  };

  const finish = ({ from, to }: Pair<ExchangeKind>, isLate: boolean) => {
    setAmount('');
    // On another page, the user is told there.
    if (isVisible) showMessage(dispatch, t('exSuccess'), colors.action);
    if (order && !isLate) balances.set({ from: order.fromAfter, to: order.toAfter });
    else balances.reload();
    refreshHistories(session, schemas, { from, to }).then(() =>
      dispatch(walletActions.refreshHistory()),
    );
    if (!navigation.isFocused()) return;
    if (from === 'sKova' && to === 'cKova') {
      navigation.navigate('CKovaTransferScreen', { screen: 'TransferHistory' });
    } else {
      const shown = to === 'sKova' || to === 'cKova' ? from : to;
      navigation.navigate('ExchangeHistory', { coin: { coinId: assetKindIndex(shown) } });
    }
  };

  const placed = useOrder('exchange', {
    onMade: ({ details, isUnanswered }, answer) => finish(details, isUnanswered || !answer),
    onRefused: (_, error) => {
      // It may be that the user has less than the form has shown.
      balances.reload();
      if (error) refusalOf(error) ? report(error) : refuse(t('failed_Exchange'));
    },
    restore: ({ from, to, amount }) => {
      setPair({ from, to });
      setAmount(String(amount));
    },
  });

  const takeHighest = async () => {
    const { from } = await balances.both();
    setAmount(amountText(Math.floor(from)));
  };

  const onExchangePress = async () => {
    const given = Number(amount);
    const refusal = belowMinimum(t, pair, given);
    if (refusal) return refuse(refusal);
    const sums = exchangeSums(pair, given, await balances.both(), nationality);
    if (sums.fromAfter < 0) return refuse(t('cBalance'));
    // A toast about the form would cover the question.
    hideToast(dispatch);
    setOrder({ ...pair, amount: given, ...sums });
    setIsConfirming(true);
  };

  const { from, to } = balances;
  const lastKnown = { from: from.balance, to: to.balance };
  const sums = exchangeSums(pair, Number(amount), lastKnown, nationality);

  return {
    pair,
    lists,
    selectFromKind: (kind: ExchangeKind) => {
      lists.showAll();
      choose({ from: kind, to: allowedToKinds(kind, isNonKycUser)[0] ?? pair.to });
    },
    selectToKind: (kind: ExchangeKind) => choose({ from: pair.from, to: kind }),
    amount,
    onAmountChange: (typed: string) => setAmount(clampAmount(typed, from.limit)),
    takeHighest: () => start(() => takeHighest().catch(report)),
    fee: exchangeFee(pair),
    sums,
    balances: { fromAfter: from, toAfter: to },
    isReady:
      Number(amount) > 0 && pair.from !== SHOWN_ONLY && (sums.fromAfter >= 0 || !from.isCurrent),
    isUnanswered: placed.isUnanswered,
    isBusy: busy || placed.isUnderWay,
    onExchangePress: () => start(() => onExchangePress().catch(report)),
    confirmation: {
      order,
      isVisible: isConfirming,
      cancel: () => setIsConfirming(false),
      confirm: () => {
        setIsConfirming(false);
        if (order) start(() => sendExchange(session, schemas, order).catch(report));
      },
    },
  };
}

export type ExchangeFormState = ReturnType<typeof useExchangeForm>;
