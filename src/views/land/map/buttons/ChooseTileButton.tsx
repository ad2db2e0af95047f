import { useEffect } from 'react';
import { Image } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useTranslation } from '@/locales/useTranslation';
import { announce } from '@/platform/announce';
import pin from '@/static/Orbisfeld/images/orbisfeld/location_control4.png';
import { buttonStyles } from './buttonStyles';

interface ChooseTileButtonProps {
  /** The selected tile. */
  quadKey: string | undefined;
  onPress: () => void;
}

/** Selects the tile in the middle of the map, for those who can't point at one. */
export function ChooseTileButton({ quadKey, onPress }: ChooseTileButtonProps) {
  const { t } = useTranslation();
  useEffect(() => {
    if (quadKey) announce(`${t('Quadkey')} ${quadKey}`);
  }, [quadKey, t]);
  return (
    <PressArea
      accessibilityLabel={t('Not_Found_Land')}
      onPress={onPress}
      style={buttonStyles.medium}
    >
      <Image source={pin} resizeMode="contain" style={SIZE} />
    </PressArea>
  );
}

const SIZE = { width: 30, height: 30 };
