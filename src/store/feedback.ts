import { TOAST_COLOR, TOAST_TEXT_COLOR } from '@/config/colorPalette';
import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';
import { popupActions, toastActions } from '@/store/actionCreators';

export type ToastOptions = Parameters<typeof toastActions.updateToast>[0];
export type PopupOptions = Omit<Parameters<typeof popupActions.updatePopup>[0], 'visible'>;

/** Without colours the toast gets those of the one before it. */
export function showToast(dispatch: AppDispatch, options: ToastOptions): void {
  dispatch(toastActions.updateToast({ visible: true, ...options }));
}

/**
 * A toast. Without a colour it tells of a refusal or a failure. The message is a text, or the key of one.
 */
export const messageToast = (message: string, textColor: string = TOAST_TEXT_COLOR) =>
  toastActions.updateToast({
    visible: true,
    message: messageText(i18n.t, message),
    backgroundColor: TOAST_COLOR,
    textColor,
  });

export function showMessage(dispatch: AppDispatch, message: string, textColor?: string): void {
  dispatch(messageToast(message, textColor));
}

export function hideToast(dispatch: AppDispatch): void {
  dispatch(toastActions.updateToast({ visible: false }));
}

/** The popup doesn't close by itself: each button's `onPress` has to call `hidePopup`. */
export function showPopup(dispatch: AppDispatch, options: PopupOptions): void {
  dispatch(popupActions.updatePopup({ visible: true, ...options }));
}

export function hidePopup(dispatch: AppDispatch): void {
  dispatch(
    popupActions.updatePopup({
      visible: false,
      title: '',
      message: '',
      buttons: { confirm: { text: '', onPress: null } },
    }),
  );
}
