import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { OverlayBoundary } from '@/components/OverlayBoundary';
import { useTurn } from '@/platform/openWindows';
import { useAppDispatch, useAppSelector } from '@/store';
import { hidePopup } from '@/store/feedback';
import type { PopupState } from '@/store/slices/popup';

/** The popup that any part of the app can open. Only the actions of its buttons close it. */
export function GlobalModal() {
  const dispatch = useAppDispatch();
  const popup = useAppSelector((state) => state.popup);
  const hasTurn = useTurn(popup.visible && popup.waits === true);
  // `hidePopup` also removes the texts, so the popup must not fade out: the user would see it empty.
  if (!popup.visible || (popup.waits && !hasTurn)) return null;
  return (
    <OverlayBoundary close={() => hidePopup(dispatch)}>
      <Popup {...popup} />
    </OverlayBoundary>
  );
}

function Popup({ title, titleStyle, titleIcon, icon, message, buttons }: PopupState) {
  return (
    <ConfirmDialog visible isTall buttons={buttons}>
      <View style={styles.titleLine}>
        {titleIcon && <Image source={titleIcon} style={confirmModalStyles.titleIconStyle} />}
        <DialogTitle style={titleStyle}>{title}</DialogTitle>
      </View>
      {icon && <Image source={icon} resizeMode="contain" style={confirmModalStyles.icon} />}
      <AppText style={confirmModalStyles.message}>{message}</AppText>
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
