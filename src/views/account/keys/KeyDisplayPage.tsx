import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { BackHeader } from '@/components/BackHeader';
import { HeaderImage } from '@/components/HeaderImage';
import { ScreenContainer } from '@/components/ScreenContainer';
import { KEY_PAGE_REISSUE_TYPE, type Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { spacing } from '@/config/theme';
import { exportKeyFile } from '@/helpers/keys/keyFile';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/bg_change_key.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { KeyRow } from './KeyRow';

/** Shows the user's keys after a re-issue or an import. */
export default function KeyDisplayPage({
  navigation,
  route: {
    params: { title, type, data },
  },
}: NativeStackScreenProps<Routes, 'KeyDisplay'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ account }) => account.userId) ?? '';

  const share = async () => {
    const isShared = await exportKeyFile(userId, STORAGE_KEYS.KEY_BACKUP_DONE);
    if (!isShared) showMessage(dispatch, generalErrorText(t));
  };

  return (
    <ScreenContainer>
      <BackHeader title={title} handelBack={navigation.goBack} testID="keys" />
      <HeaderImage image={picture} />
      <View style={styles.keys}>
        <KeyRow title={t('Private_Key')} value={data.privateKey} isSecret />
        <KeyRow title={t('Public_Key')} value={data.publicKey} />
      </View>
      <View style={styles.buttons}>
        {type === KEY_PAGE_REISSUE_TYPE && (
          <AppButton
            title={t('Share_with')}
            type={BUTTON_TYPE.submit}
            size="page"
            onPress={share}
          />
        )}
        <AppButton
          title={t('Close')}
          type={BUTTON_TYPE.cancel}
          size="page"
          onPress={navigation.goBack}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  keys: { marginHorizontal: 20, marginTop: spacing.medium },
  buttons: { gap: spacing.block, marginHorizontal: 20, marginVertical: spacing.medium },
});
