import { useState } from 'react';
import { showRequestError } from '@/helpers/errors';
import { formatNumber } from '@/helpers/numbers';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useReport } from '@/store/reports';

/** The coin for land, which the game's service knows. */
export function useLandCoin() {
  const dispatch = useAppDispatch();
  const { userId = '', token = '' } = useAppSelector(({ account }) => account);
  const record = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.L2CoinInfor);
  const latest = record && 'balance' in record ? record.balance : undefined;
  // After a failed request the store holds the refusal in place of the balance.
  const [balance, setBalance] = useState(latest);
  if (latest !== undefined && latest !== balance) setBalance(latest);
  const [atOpening] = useState(record);

  useReport('ERROR_GET_L2', ({ err: response }) => showRequestError(dispatch, { response }));

  return {
    balance: balance === undefined ? undefined : String(formatNumber(balance)),
    /** Whether it is of this visit, and not from when the game opened. */
    isFresh: record !== atOpening,
    refresh: () => dispatch(gameActions.getL2Infor({ userId, token })),
  };
}
