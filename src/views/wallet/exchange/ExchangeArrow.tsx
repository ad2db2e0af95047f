import { Image, type ImageSourcePropType } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';

interface ExchangeArrowProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
  /** For a screen reader, where no other text tells the direction. */
  label?: string;
}

/** Points from what the user gives to what the user gets, in either direction of reading. */
export function ExchangeArrow({ source, width, height, label }: ExchangeArrowProps) {
  const { direction } = useTranslation();
  const scaleX = direction === 'rtl' ? -1 : 1;
  return (
    <Image
      source={source}
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={{ width, height, transform: [{ scaleX }] }}
    />
  );
}
