import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { useTranslation } from '@/locales/useTranslation';
import type { PopupButtons } from '@/store/slices/popup';

interface LandMessageProps {
  /** Already translated. */
  message: string;
  /** Called by the OK button or by the cancel button, and by the back key. */
  close: () => void;
  /** Makes the message a question. */
  confirm?: PopupButtons['confirm'];
  /** What the button says that closes the question. */
  closeText?: string;
}

/** A message above the land map. */
export function LandMessage({ message, close, confirm, closeText }: LandMessageProps) {
  const { t } = useTranslation();
  const buttons = confirm
    ? { cancel: { text: closeText ?? t('Cancel'), onPress: close }, confirm }
    : { confirm: { text: 'OK', onPress: close } };
  return (
    <ConfirmDialog visible buttons={buttons} onBack={close}>
      <DialogTitle>{t('Notice')}</DialogTitle>
      <AppText accessibilityLiveRegion="polite" style={confirmModalStyles.message}>
        {message}
      </AppText>
    </ConfirmDialog>
  );
}
