import { useIsFocused } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppButton, BUTTON_TYPE, buttonLooks } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles, dialogStylesFor } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { PressArea } from '@/components/PressArea';
import { radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import { useTurn } from '@/platform/openWindows';
import shareIcon from '@/static/images_v2/share.png';
import { useKeyFileBackup } from './useKeyFileBackup';

/**
 * Asks the user to keep a copy of their key file outside this phone, each time that the home page
 * opens and until there is one. Only its buttons close it.
 */
export function CertificateBackupModal() {
  const { t } = useTranslation();
  const dialogStyles = dialogStylesFor(useWindowDimensions());
  const { question, share, later, answer } = useKeyFileBackup();
  const isFocused = useIsFocused();
  const mayAsk = useTurn(question === 'backup' && isFocused);
  const title = <DialogTitle>{t('Keystore_backup')}</DialogTitle>;
  // The text was broken into lines for another page.
  const reason = t('registerComplete.text_line1').replaceAll(/\s*\n\s*/g, ' ');
  return (
    <>
      <ModalWindow visible={mayAsk}>
        <View style={confirmModalStyles.container}>
          <View accessibilityViewIsModal style={dialogStyles.modalBackground}>
            {title}
            <ScrollView style={confirmModalStyles.content}>
              <AppText style={confirmModalStyles.message}>{reason}</AppText>
            </ScrollView>
            <View style={confirmModalStyles.btnGroup}>
              <AppButton
                size="dialog"
                type={BUTTON_TYPE.cancel}
                title={t('Later')}
                onPress={later}
              />
              <PressArea
                accessibilityLabel={t('Share_with')}
                onPress={share}
                style={[buttonLooks.submit.container, dialogStyles.btn, styles.share]}
              >
                <Image source={shareIcon} style={styles.icon} />
              </PressArea>
            </View>
          </View>
        </View>
      </ModalWindow>
      <ConfirmDialog
        visible={question === 'shared'}
        buttons={{
          cancel: { text: t('No'), onPress: () => answer(false) },
          confirm: { text: t('Yes'), onPress: () => answer(true) },
        }}
      >
        {title}
        <AppText style={confirmModalStyles.message}>{t('keys.isBackedUp')}</AppText>
      </ConfirmDialog>
    </>
  );
}

const styles = StyleSheet.create({
  share: { borderRadius: radius.control },
  icon: { width: 25, height: 25 },
});
