import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTask } from '@/components/useTask';
import { useUserKind } from '@/components/useUserKind';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { colors } from '@/config/theme';
import { assetKindIndex } from '@/config/walletAssetKinds';
import { showRequestError } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import { exchangeFee } from '@/rules/exchangeAmounts';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { amountText, limitedAmount } from '@/views/wallet/components/limitedAmount';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import { useOpenPayment } from '@/views/wallet/payment/useOpenPayment';
import { allowedToKinds, fromKinds, initialPair, SHOWN_ONLY } from './exchangeOptions';
import { exchangeSums, type Sums } from './exchangeSums';
import { tooLittle } from './leastAmounts';
import { type ExchangeOrder, exchangeBook, refreshHistories, sendExchange } from './sendExchange';
import { useBalances } from './useBalances';

const NOT_MADE = 'The exchange was not made. You can send it again.';

/** What the user sees when asked to confirm. Exactly this is carried out. */
export type ShownExchange = ExchangeOrder & Sums;

export function useExchangeForm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { userId = '', token = '', nationality } = useAppSelector(({ account }) => account);
  const { isNonKycUser = false } = useUserKind();
  const session = { userId, token };
  const book = exchangeBook(session, useHistorySchemas());
  const balances = useBalances(session);
  const [pair, setPair] = useState(() => initialPair(isNonKycUser));
  const [amount, setAmount] = useState('');
  const [order, setOrder] = useState<ShownExchange | null>(null);
  const [isConfirming, setIsConfirming] = useState(false);
  const { busy, start } = useTask();
  const options = useOptions(pair, isNonKycUser);

  const report = (error: unknown) => showRequestError(dispatch, error);
  const refuse = (message: string) => showMessage(dispatch, message, colors.danger);

  const pairBalances = async ({ from, to }: Pair<ExchangeKind>) => ({
    from: await balances.current(from),
    to: await balances.current(to),
  });
  usePairBalances(pair, () => pairBalances(pair).catch(report), balances.expire);

  const choose = (next: Pair<ExchangeKind>) => {
    setPair(next);
    setAmount('');
  };

  const finish = async ({ from, to }: Pair<ExchangeKind>) => {
    setAmount('');
    showMessage(dispatch, t('exSuccess'), colors.action);
    await refreshHistories(book, { from, to });
    dispatch(walletActions.refreshHistory());
    if (!navigation.isFocused()) return;
    if (from === 'sKova' && to === 'cKova') {
      navigation.navigate('CKovaTransferScreen', { screen: 'TransferHistory' });
    } else {
      const shown = to === 'sKova' || to === 'cKova' ? from : to;
      navigation.navigate('ExchangeHistory', { coin: { coinId: assetKindIndex(shown) } });
    }
  };

  const openExchange = useOpenPayment(book, {
    onFound: ({ from, to, amount }) => {
      setPair({ from, to });
      setAmount(String(amount));
    },
    onSettled: (isMade, { from, to }) => {
      balances.expire();
      pairBalances({ from, to }).catch(report);
      if (isMade) finish({ from, to });
      else showMessage(dispatch, NOT_MADE);
    },
    onFailure: report,
  });

  const takeHighest = async () =>
    setAmount(amountText(Math.floor(await balances.current(pair.from))));

  const onExchangePress = async () => {
    const given = Number(amount);
    const refusal = tooLittle(t, pair, given);
    if (refusal) return refuse(refusal);
    const sums = exchangeSums(pair, given, await pairBalances(pair), nationality);
    if (sums.fromAfter < 0) return refuse(t('cBalance'));
    setOrder({ ...pair, amount: given, ...sums });
    setIsConfirming(true);
  };

  const submitExchange = async (confirmed: ShownExchange) => {
    const open = await sendExchange(book, confirmed);
    if (open) return openExchange.watch(open);
    balances.set(confirmed.from, confirmed.fromAfter);
    balances.set(confirmed.to, confirmed.toAfter);
    await finish(confirmed);
  };

  const onRefusal = (error: unknown) => {
    // The balance may be lower than it was, so the next press asks for it again.
    balances.expire();
    report(error);
  };

  const { [pair.from]: from, [pair.to]: to } = balances.shown;
  const sums = exchangeSums(pair, Number(amount), { from, to }, nationality);

  return {
    pair,
    options,
    selectFromKind: (kind: ExchangeKind) => {
      options.showAll();
      choose({ from: kind, to: allowedToKinds(kind, isNonKycUser)[0] ?? pair.to });
    },
    selectToKind: (kind: ExchangeKind) => choose({ from: pair.from, to: kind }),
    amount,
    onAmountChange: (typed: string) =>
      // An unknown balance doesn't limit what can be typed. It is checked before the confirmation.
      setAmount(limitedAmount(typed, from ?? Number.POSITIVE_INFINITY)),
    takeHighest: () => start(() => takeHighest().catch(report)),
    fee: exchangeFee(pair),
    sums,
    isReady: Number(amount) > 0 && pair.from !== SHOWN_ONLY && sums.fromAfter >= 0,
    isBusy: busy,
    openExchange,
    onExchangePress: () => start(() => onExchangePress().catch(report)),
    confirmation: {
      order,
      isVisible: isConfirming,
      cancel: () => setIsConfirming(false),
      confirm: () => {
        setIsConfirming(false);
        if (order) start(() => submitExchange(order).catch(onRefusal));
      },
    },
  };
}

export type ExchangeFormState = ReturnType<typeof useExchangeForm>;

/** Loads the balances of a pair when it is chosen, and again when the user comes back to the page. */
function usePairBalances(
  { from, to }: Pair<ExchangeKind>,
  load: () => void,
  expire: () => void,
): void {
  const isFocused = useIsFocused();
  const loadPairBalances = useEffectEvent(load);
  const onLeave = useEffectEvent(expire);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect event reads the pair.
  useEffect(() => {
    if (isFocused) loadPairBalances();
  }, [isFocused, from, to]);
  useEffect(() => {
    if (!isFocused) onLeave();
  }, [isFocused]);
}

/** The lists of the two choosers. */
function useOptions({ from, to }: Pair<ExchangeKind>, isNonKycUser: boolean) {
  const [hidesBKova, setHidesBKova] = useState(false);

  useEffect(() => {
    keyValueStore.get(STORAGE_KEYS.BKOVA_BALANCE).then(
      (balance) => setHidesBKova(!(Number.parseInt(balance ?? '', 10) > 0)),
      (error) => logFailure('reading the balance of bKova', error),
    );
  }, []);

  return {
    from: fromKinds(isNonKycUser).filter(
      (kind) => kind !== from && !(hidesBKova && kind === SHOWN_ONLY),
    ),
    to: allowedToKinds(from, isNonKycUser).filter((kind) => kind !== to),
    /** The first list leaves out an empty bKova, later ones are complete. */
    showAll: () => setHidesBKova(false),
  };
}
