import { useState } from 'react';
import { type BalanceKind, balanceFetchers } from '@/api/balanceApi';
import { useFetched } from '@/components/useFetched';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { listedKinds } from './assetKinds';
import { type Balances, balanceText, loadCachedBalances, storeBalance } from './storedBalances';
import { useLandCoin } from './useLandCoin';

/**
 * The user's balances. Those that the phone knows from last time show at once, and each is fetched again when the
 * user asks for it. The others are fetched by themselves, and so is what was current when the user left the list.
 */
export function useAssets() {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const { ALLCOIN_SCHEMA, isNonKycUser } = useSchemaNames();
  const [balances, setBalances] = useState<Balances>({});
  const [fresh, setFresh] = useState<Partial<Record<BalanceKind, boolean>>>({});
  const { busy, start } = useTask();

  const keep = async (kind: BalanceKind, balance: number) => {
    setBalances((others) => ({ ...others, [kind]: balanceText(balance) }));
    setFresh((others) => ({ ...others, [kind]: true }));
    await storeBalance(ALLCOIN_SCHEMA, kind, balance);
  };
  const refreshAssetBalance = async (kind: BalanceKind) => {
    const asked = balanceFetchers[kind]({ userId, token });
    asked.catch(() => setFresh((others) => ({ ...others, [kind]: false })));
    await keep(kind, await asked);
  };

  const load = async () => {
    const stored = await loadCachedBalances(ALLCOIN_SCHEMA);
    setBalances((known) => ({ ...known, ...stored }));
    const shown = listedKinds(isNonKycUser).map(({ name }) => (name === 'Land' ? 'lKova' : name));
    // The row of bKova shows only when there is some, so the user can't refresh it.
    const wanted = [...new Set(shown)].filter(
      (kind) => fresh[kind] || kind === 'bKova' || stored[kind] === undefined,
    );
    await Promise.all(wanted.map(refreshAssetBalance));
  };
  // The pages that open from this one change the balances too, and store them.
  useFetched(ALLCOIN_SCHEMA, load);

  const refreshLand = useLandCoin((balance) => {
    keep('lKova', balance).catch((error) => logFailure('storing the coin for land', error));
  });

  return {
    isNonKycUser,
    busy,
    /** Undefined until the first answer has come. */
    balanceOf: (kind: BalanceKind) => balances[kind],
    isFresh: (kind: BalanceKind) => fresh[kind] === true,
    refreshLand,
    refresh: (kind: BalanceKind) =>
      start(() => refreshAssetBalance(kind).catch((error) => showRequestError(dispatch, error))),
  };
}
