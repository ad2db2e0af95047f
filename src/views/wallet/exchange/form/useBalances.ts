import { useRef, useState } from 'react';
import { type BalanceKind, balanceFetchers } from '@/api/balanceApi';
import type { SessionFields } from '@/api/contract/session';

/** Caches the balances of the kinds that the form has fetched. A failed request is retried next time. */
export function useBalances(
  session: SessionFields,
  store: (kind: BalanceKind, balance: number) => void,
) {
  const [shown, setShown] = useState<Partial<Record<BalanceKind, number>>>({});
  const answers = useRef(new Map<BalanceKind, Promise<number>>());

  const keep = (kind: BalanceKind, balance: number) => {
    setShown((all) => ({ ...all, [kind]: balance }));
    store(kind, balance);
  };

  const ask = (kind: BalanceKind): Promise<number> => {
    const asked = balanceFetchers[kind](session);
    answers.current.set(kind, asked);
    // After a payment, or a visit to another page, an answer from before is stale.
    const isLatest = () => answers.current.get(kind) === asked;
    asked.then(
      (balance) => isLatest() && keep(kind, balance),
      () => isLatest() && answers.current.delete(kind),
    );
    return asked;
  };

  return {
    shown,
    /** The balance that is known or has been requested, or else a new request. */
    current: (kind: BalanceKind) => answers.current.get(kind) ?? ask(kind),
    /** Other pages may change the balances. The old ones are shown until the new ones come. */
    expire: () => answers.current.clear(),
    /** The balance after an exchange, which the service has not been asked for. */
    set: (kind: BalanceKind, balance: number) => {
      answers.current.set(kind, Promise.resolve(balance));
      keep(kind, balance);
    },
  };
}
