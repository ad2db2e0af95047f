import { useEffect, useEffectEvent, useState } from 'react';
import type { GameLists } from '@/api/contract/gameRecords';
import { useInterval } from '@/components/useInterval';
import { useTimeout } from '@/components/useTimeout';
import { APP_VERSION } from '@/config/appConfig';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useReport } from '@/store/reports';

const STEP_MS = 1000;
/**
 * How long a full bar waits for the user's record before the game counts as out of reach. Each further
 * try throws away the answer to the last, so it waits twice as long: a slow service gets through.
 */
const PATIENCE_MS = 5000;

const ALL_LISTS = 1;

/** Asks for the game's lists or, once they are here, names the version that has them. */
const listsToAsk = (lists: GameLists | undefined): number =>
  lists ? Number.parseInt(APP_VERSION.replaceAll('.', ''), 10) - 100 : ALL_LISTS;

/** Asks for the user's game at once, and gives the two requests for another try. */
function useGameRequests(): () => void {
  const dispatch = useAppDispatch();
  const { userId = '', token = '' } = useAppSelector((state) => state.account);
  const lists = useAppSelector((state) => state.userVelmoReducer.dataLocal);

  const ask = () => {
    dispatch(gameActions.getUser({ userId, token, getItemData: listsToAsk(lists) }));
    dispatch(gameActions.getL2Infor({ userId, token }));
  };
  const askFirst = useEffectEvent(ask);
  useEffect(() => askFirst(), []);
  return ask;
}

/**
 * The way into the game: a bar fills in two steps at least, a new player chooses a character, and
 * from then on the game is open.
 */
export function useGameEntrance() {
  const dispatch = useAppDispatch();
  const ask = useGameRequests();
  const user = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const [valueLoading, setValueLoading] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const [isOutOfReach, setIsOutOfReach] = useState(false);
  const [patience, setPatience] = useState(PATIENCE_MS);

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
  useEffect(() => {
    // Each answer that changes the user also uncovers the game.
    if (isFull && user.beauty?.gender) dispatch(gameActions.statusShowLoading(false));
  }, [isFull, user, dispatch]);

  useReport('SUCCESS_CHOOSE_CHARACTER', ({ getApiChooseUser: reply }) => {
    // An earlier choice may have arrived, and only its answer been lost: then the record has it.
    if (reply && !reply.success) ask();
  });
  useReport('ERROR_GET_USER', () => setIsOutOfReach(true));
  useTimeout(() => setIsOutOfReach(true), isFull && !isKnown && !isOutOfReach ? patience : null);
  const retry = () => {
    setIsOutOfReach(false);
    setPatience(2 * patience);
    ask();
  };

  return {
    isOpen,
    valueLoading,
    chooseGender: isFull && isKnown && !hasCharacter,
    onRetry: isOutOfReach && !isKnown ? retry : undefined,
  };
}
