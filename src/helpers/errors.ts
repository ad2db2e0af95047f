import { TOAST_COLOR, TOAST_TEXT_COLOR } from '@/config/colorPalette';
import { i18n } from '@/locales/i18n';
import { generalErrorText, messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';
import { hidePopup, showPopup, showToast } from './feedback';
import { reLoginApp } from './session';

/** What a failed request says of the service's answer; nothing of the request itself. */
export interface ServiceAnswer {
  status: number;
  data?: unknown;
}

interface ErrorReport {
  error: unknown;
  dispatch: AppDispatch;
  backgroundColor?: string;
  textColor?: string;
  /** The texts of the dialog that leads back to sign-in. */
  popup?: { title: string; message: string; btnText: string };
}

const fieldOf = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

/** The service's answer that a failed request carries, when one came. */
export function answerOf(error: unknown): ServiceAnswer | undefined {
  const response = fieldOf(error, 'response');
  const status = fieldOf(response, 'status');
  return typeof status === 'number' ? { status, data: fieldOf(response, 'data') } : undefined;
}

/** The service's own words in a failed request; empty when it gave none, or nothing came. */
export function refusalOf(error: unknown): string {
  const message = fieldOf(answerOf(error)?.data, 'message');
  return typeof message === 'string' ? message : '';
}

/** Statuses that speak of the session or of the moment, and not of what was sent. */
const PASSING = [401, 408, 429];

/**
 * Whether the service itself has said no to what was sent, and would do so again. After anything else,
 * a lost answer or the page of some network in between, the same request is worth another try.
 */
export function isRefusal(error: unknown): boolean {
  const { status = 500, data } = answerOf(error) ?? {};
  const saysNo = fieldOf(data, 'success') === false && refusalOf(error) !== '';
  return saysNo && status < 500 && !PASSING.includes(status);
}

/** What to tell the user of a failed request, for `showMessage`. */
export const failureText = (error: unknown): string =>
  refusalOf(error) || (answerOf(error) ? generalErrorText(i18n.t) : i18n.t('check_network'));

/**
 * Reports a failed request: an ended session by a dialog, a refusal by a toast. Without an answer
 * nothing shows, since the caller knows what to say.
 */
export function showError({
  error,
  dispatch,
  backgroundColor,
  textColor,
  popup,
}: ErrorReport): void {
  const answer = answerOf(error);
  // The error itself holds the request with its password and token, so it never reaches the log.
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
