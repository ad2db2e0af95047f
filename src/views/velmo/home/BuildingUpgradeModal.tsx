import { useState } from 'react';
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { POPUP_KINDS } from '@/config/game/popups';
import { spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { buildingPrice } from '@/rules/gameRules';
import { energyPerRefill } from '@/rules/refillRules';
import { useAppDispatch, useAppSelector } from '@/store';
import type { GameHomeEntry } from '@/store/game/content';
import { gameActions } from '@/store/game/gameActions';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameModal } from '@/views/velmo/components/GameModal';
import { iconDol } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { ModalHeader } from '@/views/velmo/components/ModalHeader';
import { toGo } from '@/views/velmo/components/priceText';
import loading from '@/views/velmo/static/lottie/loading.json';
import { EnergyBadge } from './EnergyBadge';
import { HOME_MODALS, type HomeModalProps } from './homeModals';

/** Shows the player's next building and its price. The game's popup then asks and sends the request. */
export function BuildingUpgradeModal({ status, handle }: HomeModalProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const home = useAppSelector((state) => state.userVelmoReducer.homeUser);
  const [chosen, setChosen] = useState<number>();

  const close = (building?: number) => {
    setChosen(building);
    handle(HOME_MODALS.building);
  };
  const ask = () => {
    if (chosen === undefined) return;
    dispatch(gameActions.statusPopupNoti({ type: POPUP_KINDS.upgradeBuilding, param: chosen }));
  };

  return (
    <GameModal
      visible={status}
      onClose={() => close()}
      onHidden={ask}
      leadsOn={chosen !== undefined}
      style={styles.panel}
    >
      <ModalHeader title={t('UPGRADEBUILDING')} height={56} fontSize={20} />
      {home ? (
        <Offer home={home} onUpgrade={close} />
      ) : (
        <VectorAnimation source={loading} style={styles.loading} />
      )}
    </GameModal>
  );
}

interface OfferProps {
  home: GameHomeEntry;
  onUpgrade: (building: number) => void;
}

function Offer({ home, onUpgrade }: OfferProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const dol = useAppSelector((state) => state.userVelmoReducer.userPellgrove.dol ?? 0);
  const { next } = home;
  const { imageUrl, maxEnergy } = next ?? home;
  const price = buildingPrice(home.id);
  const isTooExpensive = dol < price;
  return (
    <View style={styles.offer}>
      <View style={styles.picture}>
        <Image source={imageUrl} style={styles.building} />
        <EnergyBadge maxEnergy={maxEnergy} style={styles.badge} />
      </View>
      {next && (
        <AppText size="tiny" tone="secondText" style={styles.hint}>
          {`Energy comes back faster: ${energyPerRefill(next.id)} an hour, not ${energyPerRefill(home.id)}.`}
        </AppText>
      )}
      {next && (
        <View accessible style={styles.price}>
          <Image source={iconDol} accessibilityLabel="Dol" style={styles.coin} />
          <AppText size="heading" weight="strong" tone={isTooExpensive ? 'danger' : 'action'}>
            -{formatNumber(price)}
          </AppText>
        </View>
      )}
      {next && isTooExpensive && (
        <AppText size="tiny" tone="quiet" style={styles.hint}>
          {toGo(price, dol, 'Dol')}: spin, fight or work out.
        </AppText>
      )}
      <GameButton disabled={!next || isTooExpensive} onPress={() => next && onUpgrade(next.id)}>
        {next ? t('UPGRADE') : t('MAXUPGRADE')}
      </GameButton>
    </View>
  );
}

const stylesFor = sizedStyles(({ heightW, width }: GameMetrics) => ({
  panel: { height: 450, padding: 0, overflow: 'hidden' },
  loading: { height: heightW / 1.8 },
  offer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.small,
    paddingVertical: spacing.block,
  },
  // On a short window it leaves the button its room.
  picture: { flexShrink: 1, height: 240, aspectRatio: 0.8285714285714286 },
  building: { width: '100%', height: '100%', borderRadius: 16 },
  badge: { top: 12, end: 20 },
  price: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  coin: { width: width / 11, height: width / 11 },
  hint: { textAlign: 'center' },
}));
