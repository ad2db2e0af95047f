import { useEffect, useEffectEvent, useState } from 'react';
import { type BalanceKind, balanceFetchers } from '@/api/balanceApi';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database/useSchemaNames';
import { showRequestError } from '@/helpers/errors';
import { logFailure } from '@/helpers/logFailure';
import { formatNumber } from '@/helpers/numbers';
import { useAppDispatch, useAppSelector } from '@/store';
import { type Balances, loadCachedBalances, storeBalance } from './storedBalances';

/**
 * The user's balances. Those that the phone knows from last time show at once; each is fetched when
 * the user asks for it.
 */
export function useAssets() {
  const dispatch = useAppDispatch();
  const { userId = '', token = '' } = useAppSelector(({ account }) => account);
  const { ALLCOIN_SCHEMA, isNonKycUser } = useSchemaNames();
  const [cached, setCached] = useState<Balances>({});
  const [fetched, setFetched] = useState<Balances>({});
  const { busy, start } = useTask();

  const refreshAssetBalance = async (kind: BalanceKind) => {
    try {
      const balance = String(formatNumber(await balanceFetchers[kind]({ userId, token })));
      setFetched((others) => ({ ...others, [kind]: balance }));
      await storeBalance(ALLCOIN_SCHEMA, kind, balance);
    } catch (error) {
      showRequestError(dispatch, error);
    }
  };

  useEffect(() => {
    loadCachedBalances(ALLCOIN_SCHEMA).then(setCached, (error) =>
      logFailure('reading the balances', error),
    );
  }, [ALLCOIN_SCHEMA]);

  // The row of bKova shows only when there is some, so the user can't refresh it.
  const fetchBKovaBalance = useEffectEvent(() => refreshAssetBalance('bKova'));
  useEffect(() => {
    if (isNonKycUser === false) fetchBKovaBalance();
  }, [isNonKycUser]);

  return {
    isNonKycUser,
    busy,
    balanceOf: (kind: BalanceKind) => fetched[kind] ?? cached[kind] ?? '0',
    isFresh: (kind: BalanceKind) => fetched[kind] !== undefined,
    refresh: (kind: BalanceKind) => start(() => refreshAssetBalance(kind)),
  };
}
