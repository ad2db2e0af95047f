import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import { gameRoutes } from './contract/gameRoutes';
import { refusalOf } from './failures';
import type { OpenOrder, Outcome } from './orderTypes';

export const isOfGame = ({ kind }: Pick<OpenOrder, 'kind'>): boolean => kind in gameRoutes;

/** Like most of what the game says, in English only. */
const NOT_DONE = 'That didn’t go through, and cost nothing. You can try again.';

/** Names the order below the text. It reads from left to right in every language. */
export const withOrder = (text: string, { what }: Pick<OpenOrder, 'what'>): string =>
  `${text}\n\u2066${what}\u2069`;

/** For an order of which nobody has said why it isn't made: it has never arrived. */
export const notMadeText = (): string => `${i18n.t('orders.notMade')}\n${i18n.t('orders.again')}`;

/** What the user reads of an order on another page than its own. */
export function outcomeText(order: OpenOrder, { isMade, answer, error }: Outcome): string {
  // The game says what it has done.
  if (answer && 'message' in answer && answer.message) return answer.message;
  if (isMade) return withOrder(i18n.t('tsComplete'), order);
  const reason = messageText(i18n.t, refusalOf(error));
  if (isOfGame(order)) return withOrder(reason || NOT_DONE, order);
  return withOrder(reason ? `${i18n.t('orders.notMade')}\n${reason}` : notMadeText(), order);
}
