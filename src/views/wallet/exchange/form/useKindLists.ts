import { useEffect, useState } from 'react';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { allowedToKinds, fromKinds, SHOWN_ONLY } from './exchangeOptions';

/** What the user can choose in place of this pair. */
export function useKindLists({ from, to }: Pair<ExchangeKind>, isNonKycUser: boolean) {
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
