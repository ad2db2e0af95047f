import { type BalanceKind, balanceFetchers } from '@/api/balanceApi';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import { useSession } from '@/store/useSession';
import { storeBalance } from './storedBalances';

/** Keeps the list of assets up to date, for pages on which the user pays. Nothing here rejects. */
export function useBalanceStore() {
  const session = useSession();
  const { ALLCOIN_SCHEMA } = useSchemaNames();

  const store = (kind: BalanceKind, balance: number): Promise<void> =>
    storeBalance(ALLCOIN_SCHEMA, kind, balance).catch((error) =>
      logFailure('storing a balance', error),
    );

  return {
    store,
    /** After a payment that leaves a balance unknown to the page. */
    refresh: (kind: BalanceKind): Promise<void> =>
      balanceFetchers[kind](session).then(
        (balance) => store(kind, balance),
        (error) => logFailure('fetching the balance after a payment', error),
      ),
  };
}
