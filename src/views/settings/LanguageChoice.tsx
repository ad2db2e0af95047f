import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { setItem } from '@/helpers/storage/storageService';
import { useTranslation } from '@/locales/useTranslation';
import openIcon from '@/static/setting/iconLanguage.png';
import languageIcon from '@/static/setting/language.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { settingActions } from '@/store/actionCreators';
import { LanguageList } from './LanguageList';
import { type LanguageEntry, languageList } from './languageList';
import { SettingsRow } from './SettingsRow';

/** Names the app's language. A press opens the list, and a choice there shows at once on all pages. */
export function LanguageChoice() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ setting }) => setting.language);
  const [isOpen, setIsOpen] = useState(false);

  const selectLanguage = ({ code }: LanguageEntry) => {
    setItem(STORAGE_KEYS.APP_LANGUAGE, code, 'language').catch((error) =>
      logFailure('keeping the language', error),
    );
    dispatch(settingActions.changeLanguage(code));
    setIsOpen(false);
  };

  const name = languageList.find(({ code }) => code === language)?.name;
  return (
    <SettingsRow icon={languageIcon}>
      <PressArea
        accessibilityLabel={`${t('Language')}: ${name}`}
        onPress={() => setIsOpen(true)}
        style={styles.choice}
      >
        <AppText size="body" style={styles.name}>
          {name}
        </AppText>
        <Image source={openIcon} style={styles.open} />
      </PressArea>
      <LanguageList
        isOpen={isOpen}
        selected={language}
        onSelect={selectLanguage}
        onClose={() => setIsOpen(false)}
      />
    </SettingsRow>
  );
}

const styles = StyleSheet.create({
  choice: { flex: 1, flexDirection: 'row' },
  name: { flex: 1 },
  open: { width: 35, height: 35 },
});
