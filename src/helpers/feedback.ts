import type { AppDispatch } from '@/store';
import { popupActions, toastActions } from '@/store/actionCreators';

export type ToastOptions = Parameters<typeof toastActions.updateToast>[0];
export type PopupOptions = Omit<Parameters<typeof popupActions.updatePopup>[0], 'visible'>;

/** Colours that are not given stay those of the last toast. */
export function showToast(dispatch: AppDispatch, options: ToastOptions): void {
  dispatch(toastActions.updateToast({ visible: true, ...options }));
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
