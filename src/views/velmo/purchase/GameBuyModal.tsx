/*
 * Shows the purchase window for a beauty box, spins or energy and leads on to the question that
 * confirms the purchase. The store says which kind is on offer, a table turns it into a product
 * with a name and a picture, and usePurchase supplies the price, the quantity and the ways out.
 * The buy button only closes the window and notes the confirmation; the question is sent when the
 * modal reports that it is hidden. The purchase request itself belongs to that question.
 */
import { Image, ImageBackground, type ImageSourcePropType, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { SHOP_TYPES, type ShopType } from '@/config/game/gameIds';
import { POPUP_KINDS, type PurchaseKind } from '@/config/game/popups';
import { colors, fontSize, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { useAppSelector } from '@/store';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameModal } from '@/views/velmo/components/GameModal';
import { iconWalkToken } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { toGo } from '@/views/velmo/components/priceText';
import energyPicture from '@/views/velmo/static/purchase/bg-energyBox.png';
import beautyPicture from '@/views/velmo/static/purchase/bg-gift.png';
import spinPicture from '@/views/velmo/static/purchase/bg-spin.png';
import { BuyQuantityStepper } from './BuyQuantityStepper';
import { usePurchase } from './usePurchase';

interface Product {
  type: ShopType;
  name: string;
  picture: ImageSourcePropType;
}

/**
 * Typed by the kinds of purchase, so a new kind does not compile until it has a product here.
 */
const PRODUCTS: Readonly<Record<PurchaseKind, Product>> = {
  [POPUP_KINDS.beautyBox]: {
    type: SHOP_TYPES.beautyBox,
    name: 'Beauty box',
    picture: beautyPicture,
  },
  [POPUP_KINDS.buySpin]: { type: SHOP_TYPES.spin, name: 'Spins', picture: spinPicture },
  [POPUP_KINDS.buyEnergy]: { type: SHOP_TYPES.energy, name: 'Energy', picture: energyPicture },
};

/** The purchase window. It stays in place while it is closed, and remembers the quantity. */
export default function GameBuyModal({ status }: { status: boolean }) {
  // While no kind is set, the component returns that empty value and nothing is rendered.
  const kind = useAppSelector((state) => state.statusVelmoReducer.typeModal);
  // The key ties the remembered quantity to the kind. Closing changes only isOpen, so 100 chosen
  // spins are still there at the next opening. A change to energy mounts a new Purchase, which
  // starts at 1 instead of taking over the 100.
  return kind && <Purchase key={kind} kind={kind} isOpen={status} />;
}

interface PurchaseProps {
  kind: PurchaseKind;
  isOpen: boolean;
}

/**
 * Also rendered while isOpen is false, when the modal is merely invisible. Returning nothing in
 * that case would lose the chosen quantity and the call of ask after the fade.
 */
function Purchase({ kind, isOpen }: PurchaseProps) {
  const styles = stylesFor(useGameMetrics());
  const { type: product, name, picture } = PRODUCTS[kind];
  const { t } = useTranslation();
  // The price is for the whole quantity, after this has been cut to what fits: 3 energy cost 30
  // Zibu.
  const { price, zibu, isReady, isConfirmed, stepper, close, ask } = usePurchase(kind, product);
  // Closing passes false and buying passes true, which is how ask can later tell the two apart. A
  // beauty box gets no stepper, because just one is sold at a time. The price is shown as a
  // negative amount and changes its tone only when it exceeds the player's Zibu, so having exactly
  // enough is fine. The button can be disabled even with enough Zibu, namely when there is no room
  // for more energy.
  return (
    <GameModal
      visible={isOpen}
      onClose={() => close(false)}
      name={`${t('BUY')}: ${name}`}
      onHidden={ask}
      leadsOn={isConfirmed}
      style={styles.window}
    >
      <ImageBackground source={picture} style={styles.picture}>
        <DirectionView direction="ltr" style={styles.panel}>
          {product === SHOP_TYPES.beautyBox && (
            <>
              <AppText weight="strong" style={styles.title}>
                {t('BeautyBox')}
              </AppText>
              <AppText tone="secondText" style={styles.note}>
                A new face, hair or skin
              </AppText>
            </>
          )}
          {product === SHOP_TYPES.spin && <BuyQuantityStepper {...stepper} bigStep={100} />}
          {product === SHOP_TYPES.energy && (
            <>
              <AppText weight="strong" style={styles.caption}>
                Energy
              </AppText>
              <AppText tone="quiet" size="small" style={styles.unit}>
                x1
              </AppText>
              <BuyQuantityStepper {...stepper} />
            </>
          )}
        </DirectionView>
        <View style={styles.bar}>
          <Image
            source={iconWalkToken}
            accessible
            accessibilityLabel="Zibu"
            style={styles.currency}
          />
          <View style={styles.price}>
            <AppText
              weight="strong"
              tone={price > zibu ? 'danger' : 'text'}
              testID="buyPrice"
              style={styles.amount}
            >
              {formatNumber(-price)}
            </AppText>
            {price > zibu && (
              <AppText size="tiny" tone="quiet">
                {toGo(price, zibu, 'Zibu')}
              </AppText>
            )}
          </View>
          <GameButton disabled={!isReady} onPress={() => close(true)}>
            {t('BUY')}
          </GameButton>
        </View>
      </ImageBackground>
    </GameModal>
  );
}

/**
 * All main sizes follow the width of the game. At 400 the picture is 360 wide and about 326 high.
 * The panel's start padding is then 360 - 128.6 - 20, about 211, which leaves the controls about
 * 149 less the end padding.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => {
  // The picture and the panel's padding are both derived from this, so the controls keep their
  // place over the picture when the width changes.
  const ownWidth = 0.9 * width;
  return {
    window: { padding: 0, borderWidth: 0, backgroundColor: colors.clear },
    picture: { width: ownWidth, height: ownWidth / 1.1042105263157895 },
    // At the right of the picture in every language, since the picture is not mirrored either.
    panel: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      // On a narrow phone the largest quantity just fits.
      paddingStart: ownWidth - ownWidth / 2.8 - 20,
      paddingEnd: spacing.medium,
    },
    title: { fontSize: 17, textAlign: 'center' },
    note: { marginTop: spacing.small, fontSize: 13, textAlign: 'center' },
    caption: { fontSize: 15.5 },
    unit: { marginBottom: spacing.block },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      aspectRatio: 5.213930348258707,
      paddingStart: spacing.side,
      paddingEnd: spacing.small,
    },
    currency: { width: width / 10, height: width / 10 },
    price: { flex: 1 },
    amount: { fontSize: fontSize.body },
  };
});
