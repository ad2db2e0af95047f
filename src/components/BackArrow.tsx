import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';
import { PressArea } from './PressArea';

interface BackArrowProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
  onPress: () => void;
}

/** Leads one page back; it points the other way where reading runs from right to left. */
export function BackArrow({ source, width, height, onPress }: BackArrowProps) {
  const { t, direction } = useTranslation();
  return (
    <PressArea accessibilityLabel={t('Back')} onPress={onPress}>
      <Image
        source={source}
        resizeMode="contain"
        style={[{ width, height }, direction === 'rtl' && styles.mirrored]}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
});
