import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { Toggle } from '@/components/Toggle';
import { colors } from '@/config/theme';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import settingIcon from '@/static/Orbisfeld/images/orbisfeld/setting-dark.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { type MapSetting, mapSettings } from '@/views/land/mapSettings';
import { LandPanel } from '@/views/land/panels/LandPanel';
import { ColorChoice } from './ColorChoice';
import { NumberFilter } from './NumberFilter';

/** What the map shows. Each change counts at once. */
export function LandSettingsPanel() {
  const { t } = useTranslation();
  return (
    <LandPanel
      name="landSettingPopup"
      icon={settingIcon}
      title={t('Setting')}
      note={
        <>
          <AppText size="small" tone="quiet" numberOfLines={1} adjustsFontSizeToFit>
            Orbisfeld
          </AppText>
          {/* The cities on the map are theirs, and whoever uses them has to say so. */}
          <AppText size="tiny" tone="quiet">
            © GeoNames, CC BY 4.0
          </AppText>
        </>
      }
    >
      <Settings />
    </LandPanel>
  );
}

function Settings() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { DIS_FUN_INFO, SHOW_TEXT_MARKER, NUMBER_SHOW_TEXT, COLOR_MARKER_MINE } = useAppSelector(
    ({ orbisfeld }) => orbisfeld,
  );
  const change = (keep: MapSetting) => {
    keep(dispatch).catch((error) => logFailure('keeping a setting of the map', error));
  };
  return (
    <>
      <View style={styles.row}>
        <Toggle
          isWide
          label={t('Icon_Detail')}
          isOn={DIS_FUN_INFO}
          onPress={() => change(mapSettings.showLabels(!DIS_FUN_INFO))}
        />
      </View>
      <View style={styles.row}>
        <Toggle
          isWide
          label={t('Land_Count')}
          isOn={SHOW_TEXT_MARKER}
          onPress={() => change(mapSettings.showNumbers(!SHOW_TEXT_MARKER))}
        />
      </View>
      <View style={styles.row}>
        <NumberFilter
          label={t('Filter_of_View')}
          value={NUMBER_SHOW_TEXT}
          onChange={(maxFree) => change(mapSettings.filterNumbers(maxFree))}
        />
      </View>
      <ColorChoice
        chosen={COLOR_MARKER_MINE}
        onChoose={(color) => change(mapSettings.colorNumbers(color))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 50,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
});
