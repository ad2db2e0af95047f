import { useState } from 'react';
import type { TokenizingCoin } from '@/api/contract/tokenizingRoutes';
import type { Tokenizing } from '@/api/orderTypes';
import { useOrder } from '@/components/useOrder';
import { useTask } from '@/components/useTask';
import { COIN_NAME } from '@/config/textConstants';
import { exactSum } from '@/rules/exactSum';
import { checkTokenizeAmount, divideAmount, tokenizableAmount } from '@/rules/tokenizing';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { useBalanceStore } from '@/views/wallet/assets/useBalanceStore';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import { PAID_WITH } from '@/views/wallet/tokenizing/coins';
import type { AmountStep, TokenizingStep } from '@/views/wallet/tokenizing/loadTokenizingStep';
import { usePasswordRetry } from '@/views/wallet/tokenizing/usePasswordRetry';
import { sendTokenRequest } from './sendTokenRequest';

export interface TokenizeFormProps {
  step: AmountStep;
  /** Asks the service for the balances and limits as they are now. */
  reload: () => Promise<TokenizingStep>;
  tokenizeSuccess: (coin: TokenizingCoin) => void;
}

/** What the user sees when asked to confirm. Exactly this is sent. */
export interface ShownRequest extends Tokenizing {
  address: string;
  after: number;
}

export function useTokenizeForm({ step, reload, tokenizeSuccess }: TokenizeFormProps) {
  const dispatch = useAppDispatch();
  const session = useSession();
  const schemas = useHistorySchemas();
  const [coin, setCoin] = useState<TokenizingCoin>(COIN_NAME);
  /** Undefined until the user chooses an amount: the form then shows the least one. */
  const [chosen, setChosen] = useState<number>();
  const [request, setRequest] = useState<ShownRequest | null>(null);
  const [isConfirming, setIsConfirming] = useState(false);
  const balances = useBalanceStore();
  const { busy, start } = useTask();

  const report = (error: unknown) => showRequestError(dispatch, error);
  const balance = step.balances[coin];
  const figures = step.figures[coin];
  const { min, max } = tokenizableAmount(balance, figures);
  const amount = Math.min(chosen ?? min, max);

  const attempt = usePasswordRetry(async (password) => {
    if (request) await sendTokenRequest(session, schemas, request, password);
  });
  const placed = useOrder('tokenizing', {
    onMade: ({ details: made }) => {
      balances.refresh(PAID_WITH[made.coin]);
      setChosen(undefined);
      tokenizeSuccess(made.coin);
    },
    onRefused: (_, error) => {
      // After a new start there is no request that the password could repeat.
      if (error) (request ? attempt.onFailure : report)(error);
    },
    restore: (open) => {
      setCoin(open.coin);
      setChosen(open.amount);
    },
  });

  const askToConfirm = async () => {
    const now = await reload();
    if (now.status !== 'TOKENIZING') return;
    const fault = checkTokenizeAmount(coin, amount, now.balances[coin], now.figures[coin]);
    if (fault) return showMessage(dispatch, fault);
    setRequest({
      coin,
      amount,
      address: now.wallet.address,
      after: exactSum(now.balances[coin], -amount),
    });
    setIsConfirming(true);
  };

  return {
    coin,
    chooseCoin: (next: TokenizingCoin) => {
      setCoin(next);
      setChosen(undefined);
    },
    address: step.wallet.address,
    balance,
    limit: figures.limit,
    unit: figures.unit,
    min,
    max,
    amount,
    ...divideAmount(coin, amount),
    after: exactSum(balance, -amount),
    type: (typed: string) => setChosen(Math.min(Number(typed), max)),
    choose: (next: number) => setChosen(Math.max(Math.min(next, max), min)),
    isUnanswered: placed.isUnanswered,
    isBusy: busy || attempt.busy || placed.isUnderWay,
    send: () => start(() => askToConfirm().catch(report)),
    confirmation: {
      request,
      isVisible: isConfirming,
      cancel: () => setIsConfirming(false),
      confirm: (password: string) => {
        setIsConfirming(false);
        attempt.run(password);
      },
    },
    passwordPrompt: attempt.prompt,
  };
}

export type TokenizeFormState = ReturnType<typeof useTokenizeForm>;
