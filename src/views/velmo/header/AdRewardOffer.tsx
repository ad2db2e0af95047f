import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { FREE_SPINS } from '@/config/game/gameConstants';
import { SHOP_TYPES, type ShopType } from '@/config/game/gameIds';
import { POPUP_KINDS, type PurchaseKind } from '@/config/game/popups';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { energyRoom, shopPrice } from '@/rules/gameRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import type { AdsVelmoState } from '@/store/game/slices/ads';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameWindow } from '@/views/velmo/components/GameWindow';
import { iconAd, iconEnergy, iconInfo, iconSlot } from '@/views/velmo/components/gameIcons';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import { MoreIn } from '@/views/velmo/components/MoreIn';
import { priceText } from '@/views/velmo/components/priceText';
import { minQuantity } from '@/views/velmo/purchase/quantity';
import { useCanWatchAd } from './useCanWatchAd';
import { ZibuInfo } from './ZibuInfo';

interface Offer {
  product: ShopType;
  purchase: PurchaseKind;
  adFlag: keyof AdsVelmoState;
  icon: ImageSourcePropType;
  word: string;
  buy: string;
}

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

interface AdRewardOfferProps {
  typeAds: keyof typeof OFFERS;
  openNotice: boolean;
  setOpenNotice: (isOpen: false) => void;
}

/** Offers more energy or spins: for Zibu, or for watching an advertisement. */
export function AdRewardOffer({ typeAds, openNotice, setOpenNotice }: AdRewardOfferProps) {
  const { t } = useTranslation();
  const offer: Offer = OFFERS[typeAds];
  const dispatch = useAppDispatch();
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const { zibu = 0, energy = 0, spin = 0 } = player;
  const maxEnergy = useAppSelector((state) => state.userVelmoReducer.homeUser?.maxEnergy);
  const isAdReady = useAppSelector((state) => state.adsVelmo[offer.adFlag]);
  const canWatch = useCanWatchAd(isAdReady, openNotice);
  const [wantsToBuy, setWantsToBuy] = useState(false);
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  const isEnergy = typeAds === 'energy';
  const isFull = isEnergy && maxEnergy !== undefined && !energyRoom(energy, maxEnergy);
  const quantity = minQuantity(offer.product);
  const price = shopPrice(offer.product, quantity);
  const isTooExpensive = zibu < price;

  const close = (isBuying = false) => {
    setWantsToBuy(isBuying);
    setOpenNotice(false);
  };
  /** The purchase window waits until the offer has gone, so that no two windows are open. */
  const goOn = () => {
    if (wantsToBuy) dispatch(gameActions.statusModalBox({ type: offer.purchase }));
  };

  const refills = isEnergy ? !isFull : spin < FREE_SPINS;

  return (
    <>
      <GameWindow
        visible={openNotice}
        title={`More ${offer.word}`}
        titleButton={
          isEnergy && (
            <IconButton
              source={iconInfo}
              width={25}
              height={25}
              label={t('spoken.aboutZibu')}
              onPress={() => setIsInfoOpen(true)}
              style={styles.info}
            />
          )
        }
        onClose={() => close()}
        onHidden={goOn}
        actions={
          isFull ? (
            <GameButton onPress={() => close()}>GOT IT</GameButton>
          ) : (
            <>
              <GameButton disabled={isTooExpensive} onPress={() => close(true)}>
                {offer.buy}
              </GameButton>
              <GameButton
                cancel
                disabled={!canWatch}
                icon={iconAd}
                styleIcon={styles.adSign}
                onPress={() => close()}
              >
                WATCH AD
              </GameButton>
            </>
          )
        }
      >
        <View style={styles.content}>
          <AppText style={styles.text}>Do you need more {offer.word}?</AppText>
          <View style={styles.plate}>
            <Image source={offer.icon} style={styles.picture} />
          </View>
          {isFull && (
            <AppText style={[styles.text, styles.hint]}>
              {`Your home holds up to ${maxEnergy}.\nA larger one holds more.`}
            </AppText>
          )}
          {!isFull && isTooExpensive && (
            <AppText style={[styles.text, styles.hint]}>
              {priceText(`${quantity} ${offer.word}`, price, zibu, 'Zibu')}
            </AppText>
          )}
          {refills && <MoreIn time={player.nextRefill} tone="quiet" style={styles.text} />}
        </View>
      </GameWindow>
      <ZibuInfo status={isInfoOpen} handleInforZibu={setIsInfoOpen} />
    </>
  );
}

const PLATE = GAME_METRICS.width / 4;
const PICTURE = GAME_METRICS.width / 5;

const styles = StyleSheet.create({
  info: { position: 'absolute', end: 10 },
  /** The window's own margins are left out, or a hint of two lines would have no room. */
  content: { alignItems: 'center', marginVertical: -spacing.small },
  text: { fontSize: fontSize.small, lineHeight: 17, textAlign: 'center' },
  hint: { color: colors.coin },
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PLATE,
    height: PLATE,
    marginVertical: spacing.medium,
    borderRadius: radius.full,
    backgroundColor: colors.raised,
  },
  picture: { width: PICTURE, height: PICTURE },
  adSign: { bottom: 0, width: 18, height: 18, marginStart: spacing.hair },
});
