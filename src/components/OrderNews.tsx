import { useEffect, useEffectEvent, useState } from 'react';
import { isSessionOver } from '@/api/failures';
import { startOrders } from '@/api/orders';
import { isOfGame, outcomeText } from '@/api/orderText';
import type { OpenOrder, Outcome } from '@/api/orderTypes';
import { DOUBLE_PRESS_MS } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { showMessage } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useIsSignedIn, useSession } from '@/store/useSession';
import { AppText } from './AppText';
import { ConfirmDialog } from './ConfirmDialog';
import { confirmModalStyles } from './confirmModalStyles';
import { DialogTitle } from './DialogTitle';

interface News {
  text: string;
  /** When it came, by a clock that nobody can set. */
  at: number;
}

/** While a user is signed in, asks for the orders that are open, and tells what has become of them above any page. */
export function OrderNews() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const { userId, token } = useSession();
  /** After a start several outcomes may come at once. They stay until the user has confirmed them. */
  const [news, setNews] = useState<readonly News[]>([]);

  const tell = useEffectEvent((order: OpenOrder, outcome: Outcome) => {
    if (isSessionOver(outcome.error)) showRequestError(dispatch, outcome.error);
    if (outcome.isMade === undefined) return;
    const text = outcomeText(order, outcome);
    if (!outcome.isMade && isOfGame(order)) return showMessage(dispatch, text);
    setNews((former) => [...former, { text, at: performance.now() }]);
    if (!outcome.isMade) return;
    // The balances may have changed more than once since.
    dispatch(gameActions.getUser({ userId, token, getItemData: 1 }));
    dispatch(gameActions.getL2Infor({ userId, token }));
    dispatch(walletActions.refreshHistory());
  });
  useEffect(() => {
    if (!isSignedIn) return;
    const stop = startOrders({ userId, token }, (...order) => tell(...order));
    return () => {
      stop();
      setNews([]);
    };
  }, [isSignedIn, userId, token]);

  const confirm = () => {
    // The press wasn't meant for what has just come to the others in the window.
    const momentAgo = performance.now() - DOUBLE_PRESS_MS;
    setNews((now) => now.filter(({ at }, place) => place > 0 && at > momentAgo));
  };
  if (news.length === 0) return null;
  return (
    <ConfirmDialog visible isTall buttons={{ confirm: { text: t('Ok'), onPress: confirm } }}>
      <DialogTitle>{t('Notice')}</DialogTitle>
      <AppText testID="orderNews" style={confirmModalStyles.message}>
        {news.map(({ text }) => text).join('\n\n')}
      </AppText>
    </ConfirmDialog>
  );
}
