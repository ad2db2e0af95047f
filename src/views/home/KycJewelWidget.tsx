import { Image, type ImageStyle, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useTranslation } from '@/locales/useTranslation';
import jewel1 from '@/static/images/ads/kycad/jewel-1.png';
import jewel2 from '@/static/images/ads/kycad/jewel-2.png';
import jewel3 from '@/static/images/ads/kycad/jewel-3.png';
import jewel4 from '@/static/images/ads/kycad/jewel-4.png';
import jewel5 from '@/static/images/ads/kycad/jewel-5.png';
import slots from '@/static/images/ads/kycad/jewel-slots.png';
import { useJewels } from './useJewels';

const at = (left: number, top: number, size = 13): ImageStyle => ({
  position: 'absolute',
  left,
  top,
  width: size,
  height: size,
});

/** In the order in which the user collects them. */
const JEWELS = [
  { name: 'jewel1', picture: jewel1, style: at(8, 30) },
  { name: 'jewel2', picture: jewel2, style: at(21, 10) },
  { name: 'jewel3', picture: jewel3, style: at(42, 10) },
  { name: 'jewel4', picture: jewel4, style: at(55, 30) },
  { name: 'jewel5', picture: jewel5, style: at(27, 33, 21) },
];

/** Shows the jewels that the user has collected, and opens the identity verification with all five. */
export function KycJewelWidget() {
  const { t } = useTranslation();
  const { count, openJewelPopup } = useJewels();
  return (
    <PressArea
      accessibilityLabel={`${t('kyc-ad-popup-title')}: ${count}`}
      testID="jewels"
      onPress={openJewelPopup}
      style={styles.frame}
    >
      <Image source={slots} style={styles.slots} />
      {JEWELS.slice(0, count).map(({ name, picture, style }) => (
        <Image key={name} source={picture} testID={name} style={style} />
      ))}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 50, start: 10, width: 75, height: 63 },
  slots: { width: 75, height: 63 },
});
