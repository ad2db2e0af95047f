import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { ORDER_KINDS, type OrderKindName } from './orderKinds';
import { PurchaseSheet } from './PurchaseSheet';

/** Buys shares of the selected tile. */
export const PurchaseButton = () => <OrderButton kind="standard" />;

/** Only some users may buy premium land. */
export function PremiumPurchaseButton() {
  const isPremium = useAppSelector(({ orbisfeld }) => orbisfeld.USER.premium);
  return <OrderButton kind="premium" isHidden={!isPremium} />;
}

function OrderButton({ kind, isHidden }: { kind: OrderKindName; isHidden?: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const quadKey = useAppSelector(({ orbisfeld }) => orbisfeld.CELL?.quadKey);
  const [isOpen, setIsOpen] = useState(false);
  const { name, button, bottom } = ORDER_KINDS[kind];

  const press = () => {
    if (quadKey) setIsOpen(true);
    else dispatch(landMapActions.openNotification({ type: 'purchase', key: 'Not_Found_Land' }));
  };
  return (
    <>
      {isOpen && quadKey && (
        <PurchaseSheet
          // Another tile begins a new order.
          key={quadKey}
          kind={kind}
          selectQuadKey={quadKey}
          onPressClose={() => setIsOpen(false)}
        />
      )}
      {!isHidden && (
        <PressArea
          accessibilityLabel={`${t('Purchase')}, ${t(name)}`}
          onPress={press}
          style={[styles.button, { bottom }]}
        >
          <Image source={button} style={styles.picture} />
        </PressArea>
      )}
    </>
  );
}

const SIZE = 50;

const styles = StyleSheet.create({
  button: { position: 'absolute', end: 10, width: SIZE, height: SIZE },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
