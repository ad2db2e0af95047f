import { WALK_REWARD_DOL } from '@/config/game/gameConstants';
import { useAppSelector } from '@/store';
import type { HeaderStatRow } from '@/views/velmo/tables/headerRows';

/** What the player holds, by the names of the header's rows. Unknown balances are undefined. */
export type Balances = Record<HeaderStatRow['name'], number | undefined>;

export function useBalances(): Balances {
  const { dol, zibu, energy } = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const walks = useAppSelector((state) => state.userVelmoReducer.walkInfor?.walkCount);
  const coin = useAppSelector((state) => state.userVelmoReducer.L2CoinInfor);
  return {
    Dol: dol,
    Zibu: zibu,
    Energy: energy,
    Walk: walks && walks * WALK_REWARD_DOL,
    Kova: coin && 'balance' in coin ? coin.balance : undefined,
  };
}
