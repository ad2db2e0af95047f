import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { actionBuilders, createReducer } from '../actionBuilders';

export interface PopupButton {
  text: string | null;
  /** The popup stays open unless this closes it. */
  onPress: (() => void) | null;
  /** Changes to the usual look of the button. */
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

export interface PopupButtons {
  confirm: PopupButton;
  cancel?: PopupButton;
  /** Shows the labels as they are written instead of in capitals. */
  isCamelcase?: boolean;
}

/** The popup above all screens. There is only one. */
export interface PopupState {
  visible: boolean;
  title: string;
  message: string;
  icon?: ImageSourcePropType | null;
  titleIcon?: ImageSourcePropType;
  titleStyle?: StyleProp<TextStyle>;
  buttons: PopupButtons;
  /** For a popup that nobody has asked for: it opens once the user has closed all other windows. */
  waits?: boolean;
}

const initialState: PopupState = {
  visible: false,
  title: '',
  message: '',
  icon: null,
  buttons: {
    cancel: { text: null, onPress: () => {} },
    confirm: { text: '', onPress: () => {} },
  },
};

const { payload } = actionBuilders<PopupState>();

export const popupActions = {
  /** Replaces all fields, so that nothing of the last popup shows in the next one. */
  updatePopup: payload('UPDATE_POPUP', (_, popup: PopupState) => ({ ...popup })),
};

export const popupReducer = createReducer(initialState, popupActions);
