import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { infoIcon } from '@/components/commonIcons';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { IconButton } from '@/components/IconButton';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

/** Warns that tokenizing is final. A button explains the rest. */
export function TokenizingNotice() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.notice}>
      <AppText size="small" tone="quiet" style={styles.noticeText}>
        Tokens can't be turned back into coins.
      </AppText>
      <IconButton
        source={infoIcon}
        width={24}
        height={24}
        label="How tokenizing works"
        onPress={() => setIsOpen(true)}
      />
      <ConfirmDialog
        visible={isOpen}
        isTall
        buttons={{ confirm: { text: t('Ok'), onPress: () => setIsOpen(false) } }}
      >
        <DialogTitle>How tokenizing works</DialogTitle>
        <AppText style={confirmModalStyles.message}>
          The amount leaves your balance at once. The service keeps the fee and sends the rest as
          tokens to your outside wallet, usually within a minute. KOVA is taken from your cKova, up
          to a limit that starts anew each day at midnight (UTC). Exchange other kinds for cKova
          first. You can't exchange cKova back into sKova.
        </AppText>
      </ConfirmDialog>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    paddingStart: spacing.medium,
  },
  noticeText: { flex: 1 },
});
