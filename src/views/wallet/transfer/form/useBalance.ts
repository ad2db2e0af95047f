import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { transferApi } from '@/api/transferApi';
import { realmGetAll } from '@/database/realmStore';
import { useSchemaNames } from '@/database/useSchemaNames';
import { balanceOf } from '@/views/wallet/assets/storedBalances';
import { useBalanceStore } from '@/views/wallet/assets/useBalanceStore';
import type { Wallet } from '@/views/wallet/transfer/useWallet';

/** The balance from last time shows at once, with `isCurrent` false until the service has answered. */
export function useBalance({ kind: { name }, session }: Wallet) {
  const { ALLCOIN_SCHEMA } = useSchemaNames();
  const { store } = useBalanceStore();
  const [shown, setShown] = useState({ balance: 0, isCurrent: false });
  const latest = useRef<Promise<number>>(null);

  const showKnown = useEffectEvent((text: string) => {
    setShown((now) => (now.isCurrent ? now : { balance: balanceOf(text), isCurrent: false }));
  });
  useEffect(() => {
    realmGetAll(ALLCOIN_SCHEMA, 'balance').then((records) => {
      const known = records?.[0]?.[name];
      if (known) showKnown(known);
    });
  }, [ALLCOIN_SCHEMA, name]);

  const keep = (balance: number) => {
    setShown({ balance, isCurrent: true });
    store(name, balance);
  };

  /** Answers to earlier requests are stale, and dropped. */
  const refresh = (): Promise<number> => {
    const asked = transferApi[name].balance(session);
    latest.current = asked;
    const isLatest = () => asked === latest.current;
    asked.then(
      (balance) => isLatest() && keep(balance),
      () => isLatest() && setShown((now) => ({ ...now, isCurrent: false })),
    );
    return asked;
  };

  return {
    ...shown,
    refresh,
    /** For a payment: the answer that is under way or has come, or else a new one. */
    current: () => latest.current?.catch(refresh) ?? refresh(),
    /** The balance after a payment, which the service has not been asked for. */
    set: (balance: number) => {
      latest.current = Promise.resolve(balance);
      keep(balance);
    },
  };
}
