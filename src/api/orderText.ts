import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import { refusalOf } from './failures';
import type { OpenOrder, Outcome } from './orderTypes';

/** Names the order below the text. It reads from left to right in every language. */
const withOrder = (text: string, { what }: OpenOrder): string => `${text}\n\u2066${what}\u2069`;

/** Why another one of its kind can't be sent yet. */
export const openText = (order: OpenOrder): string =>
  withOrder(order.isUnanswered ? i18n.t('orders.explanation') : i18n.t('processing'), order);

/** What the user reads of an order that they no longer wait for. */
export function outcomeText(order: OpenOrder, { isMade, answer, error }: Outcome): string {
  // The game says what it has done.
  if (answer && 'message' in answer && answer.message) return answer.message;
  if (isMade) return withOrder(i18n.t('tsComplete'), order);
  const reason = messageText(i18n.t, refusalOf(error));
  return withOrder(reason || i18n.t('orders.notMade'), order);
}
