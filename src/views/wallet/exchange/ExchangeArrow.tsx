import { Image, type ImageSourcePropType } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';

interface ExchangeArrowProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
}

/** Points from what the user gives to what the user gets, in either direction of reading. */
export function ExchangeArrow({ source, width, height }: ExchangeArrowProps) {
  const { direction } = useTranslation();
  const scaleX = direction === 'rtl' ? -1 : 1;
  return <Image source={source} style={{ width, height, transform: [{ scaleX }] }} />;
}
