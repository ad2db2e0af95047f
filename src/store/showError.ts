import { answerOf, failureText, isSessionOver, refusalOf } from '@/api/failures';
import { EndedSessionError } from '@/api/http';
import { TOAST_COLOR, TOAST_TEXT_COLOR } from '@/config/colorPalette';
import { i18n } from '@/locales/i18n';
import { generalErrorText, messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';
import { hidePopup, showMessage, showPopup, showToast } from './feedback';
import { reLoginApp } from './session';

interface ErrorReport {
  error: unknown;
  dispatch: AppDispatch;
  backgroundColor?: string;
  textColor?: string;
  /** The texts of the popup after an ended session. Its button opens the sign-in page. */
  popup?: { title: string; message: string; btnText: string };
}

/**
 * Shows a popup when the session has ended, and a toast when the service has refused. If no answer
 * came it shows nothing: the caller tells the user.
 */
export function showError({
  error,
  dispatch,
  backgroundColor,
  textColor,
  popup,
}: ErrorReport): void {
  const answer = answerOf(error);
  // Don't log the whole error: it may hold the request, with password and token.
  console.log(
    '[request failed]',
    answer?.status ?? 'no answer',
    error instanceof Error && error.message,
  );
  if (!answer) return;

  if (isSessionOver(error)) {
    const { title, message, btnText } = popup ?? { title: '', message: '', btnText: '' };
    const onPress = () => {
      hidePopup(dispatch);
      reLoginApp(dispatch);
    };
    showPopup(dispatch, { title, message, buttons: { confirm: { text: btnText, onPress } } });
    return;
  }

  showToast(dispatch, {
    message: messageText(i18n.t, refusalOf(error)) || generalErrorText(i18n.t),
    backgroundColor: backgroundColor ?? TOAST_COLOR,
    textColor: textColor ?? TOAST_TEXT_COLOR,
  });
}

/**
 * For signed-in screens: shows why a request has failed in a toast, or, if the session has ended, in a
 * popup whose button opens the sign-in page. About requests of an earlier session it says nothing.
 */
export function showRequestError(dispatch: AppDispatch, error: unknown): void {
  if (error instanceof EndedSessionError) return;
  const { t } = i18n;
  if (isSessionOver(error)) {
    const popup = { title: t('Notice'), message: t('Plz_login_again'), btnText: t('Ok') };
    showError({ error, dispatch, popup });
  } else showMessage(dispatch, failureText(error));
}
