import { Image, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { useTask } from '@/components/useTask';
import { MARKER_SIZES } from '@/config/landMapConstants';
import { colors, radius } from '@/config/theme';
import { useSchemaNames } from '@/database';
import { useTranslation } from '@/locales/useTranslation';
import loading from '@/static/images/loading.gif';
import refresh from '@/static/Orbisfeld/images/orbisfeld/upgrade2.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { useRedrawMap } from '@/views/land/useRedrawMap';
import { refreshLand } from './refreshLand';

/** Fetches again what the map shows of the user's land. */
export default function LandRefreshButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const schemas = useSchemaNames();
  const redrawMap = useRedrawMap();
  const { USER, REGION } = useAppSelector(({ orbisfeld }) => orbisfeld);
  const { busy, start } = useTask();

  const press = () => {
    const { mainnetId, token } = USER;
    if (!schemas.ORBISFELD || !schemas.MY_LAND || !mainnetId || !token) return;
    start(async () => {
      await refreshLand({ credentials: { mainnetId, token }, schemas, middle: REGION, dispatch });
      redrawMap();
    });
  };
  return (
    <PressArea
      accessibilityLabel={t('spoken.refresh', { name: t('land') })}
      aria-busy={busy}
      onPress={press}
      style={styles.button}
    >
      <Image source={busy ? loading : refresh} style={busy ? styles.ring : styles.picture} />
    </PressArea>
  );
}

const SIZE = MARKER_SIZES.medium;

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: radius.full,
    backgroundColor: colors.line,
  },
  picture: { width: SIZE, height: SIZE },
  ring: { width: 30, height: 30 },
});
