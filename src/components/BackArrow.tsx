import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { PressArea } from './PressArea';

interface BackArrowProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
  onPress: () => void;
}

/** Leads one page back; it points the other way where reading runs from right to left. */
export function BackArrow({ source, width, height, onPress }: BackArrowProps) {
  const { t, i18n } = useTranslation();
  return (
    <PressArea accessibilityLabel={t('Back')} onPress={onPress}>
      <Image
        source={source}
        resizeMode="contain"
        style={[{ width, height }, i18n.dir() === 'rtl' && styles.mirrored]}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
});
