import { EndedSessionError } from '@/api/http';
import { TOAST_COLOR, TOAST_TEXT_COLOR } from '@/config/colorPalette';
import { i18n } from '@/locales/i18n';
import { generalErrorText, messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';
import { hidePopup, showMessage, showPopup, showToast } from './feedback';
import { reLoginApp } from './user/session';

/** The service's answer to a request that failed. */
interface ServiceAnswer {
  status: number;
  data?: unknown;
}

interface ErrorReport {
  error: unknown;
  dispatch: AppDispatch;
  backgroundColor?: string;
  textColor?: string;
  /** The texts of the popup after an ended session. Its button opens the sign-in page. */
  popup?: { title: string; message: string; btnText: string };
}

const fieldOf = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

/** Undefined when no answer came, or when the error has nothing to do with a request. */
export function answerOf(error: unknown): ServiceAnswer | undefined {
  const response = fieldOf(error, 'response');
  const status = fieldOf(response, 'status');
  return typeof status === 'number' ? { status, data: fieldOf(response, 'data') } : undefined;
}

/** The message with which the service refused, or an empty text. */
export function refusalOf(error: unknown): string {
  const message = fieldOf(answerOf(error)?.data, 'message');
  return typeof message === 'string' ? message : '';
}

/** The session has ended, the request was too slow, or the rate limit is reached: a retry may succeed. */
const NOT_ABOUT_THE_INPUT = [401, 408, 429];

/**
 * Whether the service has refused what was sent, and would refuse it again. After any other failure, a lost
 * answer for example, a retry of the same request may succeed.
 */
export function isRefusal(error: unknown): boolean {
  const { status = 500, data } = answerOf(error) ?? {};
  const saysNo = fieldOf(data, 'success') === false && refusalOf(error) !== '';
  return saysNo && status < 500 && !NOT_ABOUT_THE_INPUT.includes(status);
}

/** What to tell the user when a request has failed. For `showMessage`. */
export const failureText = (error: unknown): string =>
  refusalOf(error) || (answerOf(error) ? generalErrorText(i18n.t) : i18n.t('check_network'));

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
  console.log('[request failed]', answer?.status ?? 'no answer', fieldOf(error, 'message'));
  if (!answer) return;

  if (answer.status === 401) {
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
  if (answerOf(error)?.status === 401) {
    const popup = { title: t('Notice'), message: t('Plz_login_again'), btnText: t('Ok') };
    showError({ error, dispatch, popup });
  } else showMessage(dispatch, failureText(error));
}
