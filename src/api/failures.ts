import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';

/** What the error of a failed request says: whether there was an answer, and why the service refused. */

/** The service's answer to a request that failed. */
interface ServiceAnswer {
  status: number;
  data?: unknown;
  isForeign: boolean;
}

const fieldOf = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

/** Undefined when no answer came, or when the error has nothing to do with a request. */
export function answerOf(error: unknown): ServiceAnswer | undefined {
  const response = fieldOf(error, 'response');
  const status = fieldOf(response, 'status');
  if (typeof status !== 'number') return undefined;
  const isForeign = fieldOf(response, 'isForeign') === true;
  return { status, data: fieldOf(response, 'data'), isForeign };
}

/** The message with which the service refused, or an empty text. */
export function refusalOf(error: unknown): string {
  const message = fieldOf(answerOf(error)?.data, 'message');
  return typeof message === 'string' ? message : '';
}

/** The code with which some refusals tell their reason. */
export const refusalCodeOf = (error: unknown): unknown => fieldOf(answerOf(error)?.data, 'code');

/**
 * Whether the services have refused, which only their own words say. A gateway or a network's sign-in page answers in
 * their place with any status, and then nobody knows what has become of the request.
 */
export function isRefused(error: unknown): boolean {
  const answer = answerOf(error);
  return answer !== undefined && answer.status < 500 && !answer.isForeign;
}

/** Nothing can be asked until the user has signed in again. */
export const isSessionOver = (error: unknown): boolean =>
  isRefused(error) && answerOf(error)?.status === 401;

/** The session has ended, the request was too slow, or the rate limit is reached: a retry may succeed. */
const NOT_ABOUT_THE_INPUT = [401, 408, 429];

/** Whether the services have refused what was sent, said why, and would refuse it again. */
export const isInputRefused = (error: unknown): boolean =>
  isRefused(error) &&
  refusalOf(error) !== '' &&
  !NOT_ABOUT_THE_INPUT.includes(answerOf(error)?.status ?? 0);

/** What to tell the user when a request has failed. For `showMessage`. */
export const failureText = (error: unknown): string =>
  refusalOf(error) ||
  (answerOf(error)?.isForeign === false ? generalErrorText(i18n.t) : i18n.t('check_network'));
