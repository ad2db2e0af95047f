import { useEffect, useEffectEvent, useState } from 'react';
import type { GameLists } from '@/api/contract/gameRecords';
import { useInterval } from '@/components/useInterval';
import { useTimeout } from '@/components/useTimeout';
import { APP_VERSION } from '@/config/appConfig';
import { useAppDispatch, useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { useSession } from '@/store/useSession';
import { usePlayerRefresh } from './usePlayerRefresh';

/** The loading bar grows this often. */
export const STEP_MS = 1000;
/**
 * How long the full bar waits for the user's record before the screen offers a retry. A retry drops the
 * answer to the last request, so each waits twice as long: that way a slow service succeeds in the end.
 */
const TIMEOUT_MS = 5000;

const ALL_LISTS = 1;

/**
 * Asks for the lists of the game. If the app has them already, it sends its version instead, counted
 * from 1.0.0 on.
 */
const listsToAsk = (lists: GameLists | undefined): number =>
  lists ? Number.parseInt(APP_VERSION.replaceAll('.', ''), 10) - 100 : ALL_LISTS;

/** Requests the user's game when the screen opens. The returned functions request it again. */
function useGameRequests() {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const lists = useAppSelector((state) => state.userVelmoReducer.dataLocal);

  const askForCoin = () => dispatch(gameActions.getL2Infor({ userId, token }));
  const ask = () => {
    dispatch(gameActions.getUser({ userId, token, getItemData: listsToAsk(lists) }));
    askForCoin();
  };
  const askFirst = useEffectEvent(ask);
  useEffect(() => askFirst(), []);
  return { ask, askForCoin };
}

/**
 * Decides what the user sees on the way into the game: a loading bar, which takes two steps at
 * least, then for a new player the choice of a character, then the game.
 */
export function useGameEntrance() {
  const { ask, askForCoin } = useGameRequests();
  usePlayerRefresh(ask, askForCoin);
  const user = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const [valueLoading, setValueLoading] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const [isOutOfReach, setIsOutOfReach] = useState(false);
  const [waitMs, setWaitMs] = useState(TIMEOUT_MS);

  const isFull = valueLoading > 1;
  const isKnown = Object.keys(user).length > 0;
  const hasCharacter = Boolean(user.beauty?.gender);

  useInterval(
    () => {
      const step = Math.random();
      setValueLoading((value) => value + step);
    },
    isFull ? null : STEP_MS,
  );

  if (isFull && hasCharacter && !isOpen) setIsOpen(true);

  useActionListener('SUCCESS_CHOOSE_CHARACTER', ({ getApiChooseUser: reply }) => {
    // The service refuses a second choice. If the answer to the first one was lost, the record has
    // it.
    if (reply && !reply.success) ask();
  });
  useActionListener('ERROR_GET_USER', () => setIsOutOfReach(true));
  useTimeout(() => setIsOutOfReach(true), isFull && !isKnown && !isOutOfReach ? waitMs : null);
  const retry = () => {
    setIsOutOfReach(false);
    setWaitMs(2 * waitMs);
    ask();
  };

  return {
    isOpen,
    valueLoading,
    chooseGender: isFull && isKnown && !hasCharacter,
    onRetry: isOutOfReach && !isKnown ? retry : undefined,
  };
}
