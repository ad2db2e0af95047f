import { TOAST_COLOR, TOAST_TEXT_COLOR } from '@/config/colorPalette';
import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';
import { popupActions, toastActions } from '@/store/actionCreators';

export type ToastOptions = Parameters<typeof toastActions.updateToast>[0];
export type PopupOptions = Omit<Parameters<typeof popupActions.updatePopup>[0], 'visible'>;

/** Colours that are not given stay those of the last toast. */
export function showToast(dispatch: AppDispatch, options: ToastOptions): void {
  dispatch(toastActions.updateToast({ visible: true, ...options }));
}

/** A toast in the usual colours. A message that is a text's key shows that text. */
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

/** The buttons' own actions close the popup. */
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
