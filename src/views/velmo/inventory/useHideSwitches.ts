import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import type { GameReply } from '@/store/game/gameResults';
import { useOutcome } from '@/views/velmo/components/useOutcome';

type HideableSlot = 'hat' | 'glove';

/** What the character wears but need not show. */
export function useHideSwitches() {
  const dispatch = useAppDispatch();
  const items = useAppSelector((state) => state.userVelmoReducer.userPellgrove.items);
  const credentials = useAppSelector((state) => state.userVelmoReducer.dataUser);
  /** Optimistic update: the pressed switch shows its new position while the request is still running. */
  const [optimistic, setOptimistic] = useState<{ slot: HideableSlot; isShown: boolean }>();
  const [answer, setAnswer] = useState<GameReply<'hideItem'>>();

  // Taken from the action and not from the store, which has the last answer for good: an old refusal
  // would be shown again whenever the screen opens.
  useActionListener('SUCCESS_HIDE_ITEM', ({ getApiHideItem }) => {
    setOptimistic(undefined);
    setAnswer(getApiHideItem?.data);
  });
  useOutcome(answer, { onSuccess: () => undefined });

  const isShown = (slot: HideableSlot) =>
    optimistic?.slot === slot
      ? optimistic.isShown
      : items?.find(({ type }) => type === slot)?.hide === false;

  const toggle = (slot: HideableSlot) => {
    if (optimistic || !credentials) return;
    setOptimistic({ slot, isShown: !isShown(slot) });
    dispatch(gameActions.statusShowLoading(true));
    dispatch(gameActions.toggleHideItem({ ...credentials, itemType: slot }));
  };
  return { isShown, toggle };
}
