import { colors } from './theme';

/**
 * The theme's colours under names that say what shared parts of the screens use them for. Everything else
 * takes the theme's own names.
 */

export const BACKDROP_COLOR = colors.backdrop;

export const COUNTERPART_COLOR = colors.quiet;
export const SENT_COLOR = colors.danger;
export const RECEIVED_COLOR = colors.action;

export const TAB_LABEL_COLOR = colors.quiet;
export const TAB_LABEL_FOCUSED_COLOR = colors.text;
export const TAB_UNDERLINE_COLOR = colors.action;

export const CONFIRM_COLOR = colors.action;
export const CONFIRM_TEXT_COLOR = colors.onAction;
export const CANCEL_COLOR = colors.clear;
export const CANCEL_TEXT_COLOR = colors.action;
/** A button that can't be pressed, such as a reload button while it waits. */
export const BLOCKED_COLOR = colors.disabled;
export const BLOCKED_TEXT_COLOR = colors.onDisabled;

export const SLIDER_FILLED_COLOR = colors.action;
export const SLIDER_REST_COLOR = colors.line;
export const SLIDER_THUMB_COLOR = colors.text;

export const TOAST_COLOR = colors.raised;
/** Most toasts tell that something was refused or has failed. Good news and plain information bring their own colour. */
export const TOAST_TEXT_COLOR = colors.danger;
export const TOAST_SHADOW_COLOR = colors.shadow;
