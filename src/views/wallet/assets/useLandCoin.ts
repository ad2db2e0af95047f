import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { showRequestError } from '@/helpers/errors';
import { formatNumber } from '@/helpers/numbers';
import { useAppDispatch, useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { useSession } from '@/store/useSession';

/** The coin for land, which the game's service knows. */
export function useLandCoin() {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const record = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.L2CoinInfor);
  const latest = record && 'balance' in record ? record.balance : undefined;
  // After a failed request the store holds the refusal in place of the balance.
  const [balance, setBalance] = useState(latest);
  if (latest !== undefined && latest !== balance) setBalance(latest);

  const [isFresh, setIsFresh] = useState(false);
  useActionListener('SUCCESS_GET_L2', ({ getL2Coin }) => setIsFresh(getL2Coin?.success === true));
  // The pages that open from the list may spend some.
  useFocusEffect(useCallback(() => () => setIsFresh(false), []));

  useActionListener('ERROR_GET_L2', ({ err: response }) =>
    showRequestError(dispatch, { response }),
  );

  return {
    balance: balance === undefined ? undefined : String(formatNumber(balance)),
    /** Whether the balance is of this visit. Without a refresh it is from the start of the game. */
    isFresh,
    refresh: () => dispatch(gameActions.getL2Infor({ userId, token })),
  };
}
