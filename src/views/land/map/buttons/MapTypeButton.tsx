import { Image, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { colors, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import standard from '@/static/Orbisfeld/images/map1.png';
import night from '@/static/Orbisfeld/images/map2.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { buttonStyles } from './buttonStyles';

/** Switches between the two looks of the map. Its picture is in the colours of the current one. */
export function MapTypeButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const mapType = useAppSelector(({ orbisfeld }) => orbisfeld.mapType);
  const isStandard = mapType === 'standard';
  return (
    <PressArea
      accessibilityLabel={t('spoken.mapType')}
      onPress={() => dispatch(landMapActions.setMapType(isStandard ? 'night' : 'standard'))}
      style={[buttonStyles.small, styles.ring]}
    >
      <Image source={isStandard ? standard : night} style={styles.globe} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 2, borderColor: colors.text },
  globe: { width: 36, height: 36, borderRadius: radius.full },
});
