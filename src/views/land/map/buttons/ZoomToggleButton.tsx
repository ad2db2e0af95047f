import { useState } from 'react';
import { Image } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useTimeout } from '@/components/useTimeout';
import { ZOOM_OPTIONS } from '@/config/landMapConstants';
import { useTranslation } from '@/locales/useTranslation';
import loading from '@/static/images/loading.gif';
import tiles from '@/static/Orbisfeld/images/orbisfeld/svg/zoomIn.png';
import world from '@/static/Orbisfeld/images/orbisfeld/svg/zoomOut.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { buttonStyles } from './buttonStyles';

/** Moves the map closer, or away again. Its picture shows which of the two the user sees. */
export function ZoomToggleButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isFar = useAppSelector(({ orbisfeld }) => orbisfeld.ZOOM_LEVEL === 2);
  const [isBusy, setIsBusy] = useState(false);
  useTimeout(() => setIsBusy(false), isBusy ? ZOOM_OPTIONS.zoomDelay : null);

  const toggle = () => {
    dispatch(landMapActions.setZoomLevel(isFar ? 7 : 2));
    dispatch(landMapActions.SetMapSelectCell(null));
    setIsBusy(true);
  };
  const picture = isFar ? world : tiles;
  return (
    <PressArea
      accessibilityLabel={t(isFar ? 'spoken.showTiles' : 'spoken.showWorld')}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={toggle}
      style={buttonStyles.medium}
    >
      <Image source={isBusy ? loading : picture} style={SIZE} />
    </PressArea>
  );
}

const SIZE = { width: 30, height: 30 };
