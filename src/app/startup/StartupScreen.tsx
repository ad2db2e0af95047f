import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { AppSpinner } from '@/components/LoadingSpinner';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useStartup } from './useStartup';

/** The version that the dialog names below its question. */
const OFFERED_VERSION = 2;

export function StartupScreen() {
  const { t } = useTranslation();
  const { updateDialogVisible, openStorePage, updateLater } = useStartup();
  return (
    <>
      <AppSpinner />
      <ConfirmDialog
        visible={updateDialogVisible}
        buttons={{
          cancel: { text: t('Later'), onPress: updateLater },
          confirm: { text: t('update'), onPress: openStorePage },
        }}
      >
        <DialogTitle>{t('update')}</DialogTitle>
        <AppText style={confirmModalStyles.message}>{t('Notice_new_version')}</AppText>
        <AppText style={[confirmModalStyles.message, styles.version]}>
          {`(V${OFFERED_VERSION})`}
        </AppText>
      </ConfirmDialog>
    </>
  );
}

const styles = StyleSheet.create({ version: { color: colors.quiet } });
