import type { NavigationProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import { Toggle } from '@/components/Toggle';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import attendanceIcon from '@/static/setting/attendance.png';
import witnessIcon from '@/static/setting/witness.png';
import { useAppSelector } from '@/store';
import { LanguageChoice } from './LanguageChoice';
import { SettingsGroup, SettingsRow } from './SettingsRow';
import { useNoticeSettings } from './useNoticeSettings';

const NOTICES = [
  { name: 'attendance', icon: attendanceIcon, label: 'Attendance' },
  { name: 'witness', icon: witnessIcon, label: 'witness_register' },
] as const;

/** Which notices the user gets, and the language. Only users with identity verification get notices. */
export default function SettingsPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const isNonKycUser = useAppSelector(({ account }) => account.isNonKycUser);
  const { chosen, toggle, isUnchanged, isSaving, saveSettings } = useNoticeSettings();
  return (
    <View style={[styles.whole, { paddingTop: top, paddingBottom: bottom }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={t('Setting')} isForAll />
      <ScrollView contentContainerStyle={styles.page}>
        {!isNonKycUser && (
          <SettingsGroup title={t('Alarm')}>
            {NOTICES.map(({ name, icon, label }) => (
              <SettingsRow key={name} icon={icon}>
                <Toggle label={t(label)} isOn={chosen[name]} onPress={() => toggle(name)} isWide />
              </SettingsRow>
            ))}
          </SettingsGroup>
        )}
        <SettingsGroup title={t('Language')}>
          <LanguageChoice />
        </SettingsGroup>
      </ScrollView>
      <AppButton
        title={t('update')}
        type={isUnchanged ? BUTTON_TYPE.disabled : BUTTON_TYPE.submit}
        size="page"
        onPress={saveSettings}
        bgStyle={styles.save}
      />
      <LoadingModal isLoading={isSaving} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: { gap: spacing.section, padding: spacing.side },
  save: { marginHorizontal: spacing.side, marginVertical: spacing.block },
});
