import { Image, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import imgNotice from '@/static/kycAction/imgNotice.png';

/** Most refused photos show a wrong pose, so this is said before anything else. */
export function PoseNotice({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  const { t } = useTranslation();
  return (
    <ConfirmDialog
      isTall
      visible={isOpen}
      onBack={close}
      buttons={{ confirm: { text: t('got_it'), onPress: close } }}
    >
      <DialogTitle>{t('important_notice')}</DialogTitle>
      <Image source={imgNotice} style={styles.picture} />
      <AppText size="heading" tone="coin" style={styles.headline}>{`"${t('becareful')}"`}</AppText>
      <AppText style={[confirmModalStyles.message, styles.line]}>{t('contentNotice1')}</AppText>
      <AppText style={[confirmModalStyles.message, styles.strong]}>{t('contentNotice2')}</AppText>
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 200, height: 150 },
  headline: { marginVertical: spacing.small, textAlign: 'center' },
  line: { marginBottom: spacing.small },
  strong: { fontWeight: fontWeight.strong },
});
