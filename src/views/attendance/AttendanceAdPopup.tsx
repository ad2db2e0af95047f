import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { hideToast } from '@/store/feedback';

interface AttendanceAdPopupProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** The texts are already translated. */
  title: string;
  message: string;
  confirmText: string;
  /** The store's `dispatch`. A toast about the same advertisement goes away with the popup. */
  confirmArgument: Parameters<typeof hideToast>[0];
}

/** Tells what a watched advertisement has brought. */
export function AttendanceAdPopup(props: AttendanceAdPopupProps) {
  const { visible, setVisible, title, message, confirmText, confirmArgument } = props;
  const close = () => {
    setVisible(false);
    hideToast(confirmArgument);
  };
  return (
    <ConfirmDialog visible={visible} buttons={{ confirm: { text: confirmText, onPress: close } }}>
      <DialogTitle>{title}</DialogTitle>
      <AppText style={confirmModalStyles.message}>{message}</AppText>
    </ConfirmDialog>
  );
}
