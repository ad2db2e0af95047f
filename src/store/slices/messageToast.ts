import { TOAST_COLOR, TOAST_SHADOW_COLOR, TOAST_TEXT_COLOR } from '@/config/colorPalette';
import { actionBuilders, createReducer } from '../actionBuilders';

/** The toast: a short text above all screens. Times are in ms. */
interface ToastState {
  visible: boolean;
  message: string;
  /** How long it stays between fading in and out; 0 keeps it until it is tapped. */
  duration: number;
  animation: boolean;
  shadow: boolean;
  opacityMax: number;
  delay: number;
  keyboardAvoiding: boolean;
  backgroundColor: string;
  textColor: string;
  shadowColor: string;
}

const initialState: ToastState = {
  visible: false,
  message: '',
  duration: 3500,
  animation: true,
  shadow: false,
  opacityMax: 0.8,
  delay: 0,
  keyboardAvoiding: true,
  backgroundColor: TOAST_COLOR,
  textColor: TOAST_TEXT_COLOR,
  shadowColor: TOAST_SHADOW_COLOR,
};

const { payload } = actionBuilders<ToastState>();

export const toastActions = {
  updateToast: payload('UPDATE_TOAST', (state, fields: Partial<ToastState>) => ({
    ...state,
    ...fields,
  })),
};

export const messageToastReducer = createReducer(initialState, toastActions);
