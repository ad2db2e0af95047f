/*
 * Works out what an offer window shows for energy or for spins, and how it closes. typeAds picks a
 * fixed entry of OFFERS, the store adds the balances and the advertisement flag, and the game
 * rules give the price. Leaving takes two steps: close stores whether the player wants to buy and
 * tells the parent to hide the window, then goOn reads that wish and opens the purchase window.
 */
import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { FREE_SPINS } from '@/config/game/gameConstants';
import { SHOP_TYPES, type ShopType } from '@/config/game/gameIds';
import { POPUP_KINDS, type PurchaseKind } from '@/config/game/popups';
import { energyRoom, shopPrice } from '@/rules/gameRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import type { AdsVelmoState } from '@/store/game/slices/ads';
import { iconEnergy, iconSlot } from '@/views/velmo/components/gameIcons';
import { priceText } from '@/views/velmo/components/priceText';
import { minQuantity } from '@/views/velmo/purchase/quantity';
import { useCanWatchAd } from './useCanWatchAd';

interface Offer {
  product: ShopType;
  purchase: PurchaseKind;
  adFlag: keyof AdsVelmoState;
  icon: ImageSourcePropType;
  word: string;
  buy: string;
}

/**
 * With satisfies the keys stay literal, so typeAds accepts just the names listed here, and a new
 * entry extends it by itself.
 */
const OFFERS = {
  energy: {
    product: SHOP_TYPES.energy,
    purchase: POPUP_KINDS.buyEnergy,
    adFlag: 'adsEnergy',
    icon: iconEnergy,
    word: 'energy',
    buy: 'BUY ENERGY',
  },
  spin: {
    product: SHOP_TYPES.spin,
    purchase: POPUP_KINDS.buySpin,
    adFlag: 'adsSpin',
    icon: iconSlot,
    word: 'spins',
    buy: 'BUY SPINS',
  },
} satisfies Record<string, Offer>;

export interface AdRewardOfferProps {
  typeAds: keyof typeof OFFERS;
  openNotice: boolean;
  setOpenNotice: (isOpen: false) => void;
}

/** What the window offers to this player now, and the ways out of it. */
export function useAdRewardOffer({ typeAds, openNotice, setOpenNotice }: AdRewardOfferProps) {
  const { product, purchase, adFlag, icon, word, buy }: Offer = OFFERS[typeAds];
  const dispatch = useAppDispatch();
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  // A balance that is missing counts as 0, so a shortage is reported for any price above 0.
  const { zibu = 0, energy = 0, spin = 0 } = player;
  const maxEnergy = useAppSelector((state) => state.userVelmoReducer.homeUser?.maxEnergy);
  const isAdReady = useAppSelector((state) => state.adsVelmo[adFlag]);
  const canWatch = useCanWatchAd(isAdReady, openNotice);
  const [wantsToBuy, setWantsToBuy] = useState(false);

  const isEnergy = typeAds === 'energy';
  // While maxEnergy is unknown, energy does not count as full, and the next refill is still passed
  // on.
  const isFull = isEnergy && maxEnergy !== undefined && !energyRoom(energy, maxEnergy);
  // Spins refill only below FREE_SPINS; from that number on, nextRefill is left undefined.
  const refills = isEnergy ? !isFull : spin < FREE_SPINS;
  const quantity = minQuantity(product);
  const price = shopPrice(product, quantity);

  return {
    icon,
    word,
    buy,
    canWatch,
    isFull,
    maxEnergy,
    nextRefill: refills ? player.nextRefill : undefined,
    /** Says how much Zibu is missing, if any is. */
    shortage: zibu < price ? priceText(`${quantity} ${word}`, price, zibu, 'Zibu') : undefined,
    wantsToBuy,
    // Without an argument this also clears an earlier wish to buy, so that goOn then does nothing.
    close(isBuying = false) {
      setWantsToBuy(isBuying);
      setOpenNotice(false);
    },
    /** The purchase window waits until the offer has gone, so that no two windows are open. */
    goOn() {
      if (wantsToBuy) dispatch(gameActions.statusModalBox({ type: purchase }));
    },
  };
}
