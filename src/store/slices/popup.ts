import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { actionsOf, reducerOf } from '../actionsOf';

export interface PopupButton {
  text: string | null;
  /** Closes the popup itself, where it is to close. */
  onPress: (() => void) | null;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** The one dialog above every screen. */
export interface PopupState {
  visible: boolean;
  title: string;
  message: string;
  icon?: ImageSourcePropType | null;
  titleIcon?: ImageSourcePropType;
  titleStyle?: StyleProp<TextStyle>;
  /** Shows the message in its second style. */
  isCustom?: boolean;
  buttons: {
    confirm: PopupButton;
    cancel?: PopupButton;
    /** Keeps the labels' letter case. */
    isCamelcase?: boolean;
  };
}

const start: PopupState = {
  visible: false,
  title: '',
  message: '',
  icon: null,
  buttons: {
    cancel: { text: null, onPress: () => {} },
    confirm: { text: '', onPress: () => {} },
  },
};

const { payload } = actionsOf<PopupState>();

export const popupActions = {
  /** Replaces the popup whole, so that nothing of the last one shows in the next. */
  updatePopup: payload('UPDATE_POPUP', (_, popup: PopupState) => ({ ...popup })),
};

export const popupReducer = reducerOf(start, popupActions);
