import { Image } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { MARKER_SIZES } from '@/config/landMapConstants';
import { useTranslation } from '@/locales/useTranslation';
import target from '@/static/Orbisfeld/images/orbisfeld/my-location1.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { buttonStyles } from './buttonStyles';

/** Moves the map back to where it began. */
export function MyLocationButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const flag = useAppSelector(({ orbisfeld }) => orbisfeld.CUR_REGION);
  return (
    <PressArea
      accessibilityLabel={t('spoken.mapStart')}
      onPress={() => dispatch(landMapActions.setCurRegion(!flag))}
      style={buttonStyles.medium}
    >
      <Image source={target} style={SIZE} />
    </PressArea>
  );
}

const SIZE = { width: MARKER_SIZES.medium, height: MARKER_SIZES.medium };
