import { useState } from 'react';
import type { ShopType } from '@/config/game/gameIds';
import type { PurchaseKind } from '@/config/game/popups';
import { energyRoom, shopPrice } from '@/rules/gameRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { canBuy, maxQuantity, minQuantity } from './quantity';

/** How much the player is about to buy, what it costs, and the ways out of the window. */
export function usePurchase(kind: PurchaseKind, product: ShopType) {
  const dispatch = useAppDispatch();
  const { zibu = 0, energy = 0 } = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  // Until the home is known, one can be bought at a time: the service knows the limit.
  const maxEnergy = useAppSelector(
    (state) => state.userVelmoReducer.homeUser?.maxEnergy ?? energy + 1,
  );
  const [chosen, setChosen] = useState(minQuantity(product));
  const [isConfirmed, setIsConfirmed] = useState(false);

  const max = maxQuantity(product, energyRoom(energy, maxEnergy));
  // The room for energy may have become smaller since the last purchase.
  const quantity = Math.max(minQuantity(product), Math.min(chosen, max));

  return {
    price: shopPrice(product, quantity),
    zibu,
    isReady: canBuy(product, quantity, max, zibu),
    isConfirmed,
    stepper: { quantity, onChange: setChosen, step: minQuantity(product), max },
    close(isBuying: boolean) {
      setIsConfirmed(isBuying);
      dispatch(gameActions.statusModalBox({ type: kind }));
    },
    /** The question comes once this window has gone, so that no two are open. */
    ask() {
      if (isConfirmed) dispatch(gameActions.statusPopupNoti({ type: kind, quantity }));
    },
  };
}
