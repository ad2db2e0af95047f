import { Image, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { controlSize } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { PressArea } from './PressArea';

interface IconButtonProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
  /** What the button does, for those who can't see its picture. */
  label: string;
  onPress: () => void;
  /** For arrows: they point the other way where reading runs from right to left. */
  mirrors?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A picture to press. It takes no more room in its row than the picture, but reacts to touches on the
 * width of a thumb.
 */
export function IconButton({
  source,
  width,
  height,
  label,
  onPress,
  mirrors,
  disabled,
  style,
}: IconButtonProps) {
  const { direction } = useTranslation();
  const turned = mirrors && direction === 'rtl';
  return (
    <PressArea
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[{ marginHorizontal: Math.min((width - controlSize.touch) / 2, 0) }, style]}
    >
      <Image
        source={source}
        resizeMode="contain"
        style={{ width, height, transform: [{ scaleX: turned ? -1 : 1 }] }}
      />
    </PressArea>
  );
}
