import { colors } from '@/config/theme';
import { showToast } from '@/helpers/feedback';
import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';

/** Every message of the registration looks the same. A message that is a text's key shows that text. */
export const showFormToast = (dispatch: AppDispatch, message: string): void =>
  showToast(dispatch, {
    message: messageText(i18n.t, message),
    backgroundColor: colors.raised,
    textColor: colors.danger,
  });
