import { useState } from 'react';
import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';

export interface ResultProps {
  /** In the inventory: the last result. The header shows the new Dol only once this is set. */
  dolResult?: unknown;
  /** On the reel: whether the result is on view. Before that, the header shows the old Dol. */
  statusResult?: boolean;
}

/**
 * The Dol to show on this screen. In the inventory and on the reel the new balance would give away
 * the result before the user sees it, so the old one stays until then.
 */
export function useHeldDol(
  dol: number,
  name: GameScreenName,
  { dolResult, statusResult }: ResultProps,
  isFocused: boolean,
): number {
  const isInventory = name === GAME_SCREEN_NAMES.inventory;
  const isReel = name === GAME_SCREEN_NAMES.spin;
  const result = (isInventory && dolResult) || (isReel && statusResult);

  const [held, setHeld] = useState({ dol, isFocused, result });
  const isOtherFocus = held.isFocused !== isFocused;
  // While the reel rests, the answer to an earlier spin may still come.
  const isBehind = isReel && statusResult && held.dol !== dol;
  if (isOtherFocus || held.result !== result || isBehind) {
    setHeld({ dol: isOtherFocus || result ? dol : held.dol, isFocused, result });
  }
  return (isInventory || isReel) && dol ? held.dol : dol;
}
