import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { failureText, isSessionOver, refusalOf } from '@/api/failures';
import { type OpenOrder, type Outcome, startOrders } from '@/api/orders';
import { featureTexts } from '@/locales/featureTexts';
import { ORDER_TEXTS } from '@/locales/orderTexts';
import { useTranslation } from '@/locales/useTranslation';
import { type RootState, useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useIsSignedIn, useSession } from '@/store/useSession';

/** While a user is signed in, asks for the orders that are open, and tells what has become of them on any page. */
export function useOrderNews(): void {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const { userId, token } = useSession();
  const store = useStore<RootState>();
  const told = useRef('');

  const sentence = ({ what }: OpenOrder, { isMade, answer, error }: Outcome): string => {
    // The game says what it has done.
    if (isMade)
      return (answer && 'message' in answer && answer.message) || `${t('tsComplete')}\n${what}`;
    const reason = refusalOf(error) ? failureText(error) : featureTexts(ORDER_TEXTS).notMade;
    return `${reason}\n${what}`;
  };
  const tell = useEffectEvent((order: OpenOrder, outcome: Outcome) => {
    if (isSessionOver(outcome.error)) showRequestError(dispatch, outcome.error);
    if (outcome.isMade === undefined) return;
    // After a start several may come at once, and all have to be read.
    const { visible, message } = store.getState().messageToast;
    const isLast = visible && message === told.current;
    told.current = [...(isLast ? [message] : []), sentence(order, outcome)].join('\n\n');
    showMessage(dispatch, told.current);
    // The player's balances may have changed more than once since.
    if (outcome.isMade) dispatch(gameActions.getUser({ userId, token, getItemData: 1 }));
  });
  useEffect(
    () => (isSignedIn ? startOrders({ userId, token }, (...news) => tell(...news)) : undefined),
    [isSignedIn, userId, token],
  );
}
