import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';

/** What the error of a failed request says: whether there was an answer, and why the service refused. */

/** The service's answer to a request that failed. */
interface ServiceAnswer {
  status: number;
  data?: unknown;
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

/** The code with which some refusals tell their reason. */
export const refusalCodeOf = (error: unknown): unknown => fieldOf(answerOf(error)?.data, 'code');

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

/** Nothing can be asked until the user has signed in again. */
export const isSessionOver = (error: unknown): boolean => answerOf(error)?.status === 401;

/** What to tell the user when a request has failed. For `showMessage`. */
export const failureText = (error: unknown): string =>
  refusalOf(error) || (answerOf(error) ? generalErrorText(i18n.t) : i18n.t('check_network'));
