import { useState } from 'react';
import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';

export interface ResultProps {
  /** In the inventory: the last result. The header shows the new Dol only once this is set. */
  dolResult?: unknown;
  /** On the reel: whether the result is on view. Before that, the header shows the old Dol. */
  statusResult?: boolean;
  /** In a fight: whether the player has seen how it ended. */
  updateZibu?: boolean;
}

/**
 * The Dol to show in the header. In the inventory, on the reel and in a fight the new balance would
 * give away the result before the user sees it, so the old one stays until then.
 */
export function useDelayedDol(
  dol: number,
  name: GameScreenName,
  { dolResult, statusResult, updateZibu }: ResultProps,
  isFocused: boolean,
): number {
  const isInventory = name === GAME_SCREEN_NAMES.inventory;
  const isReel = name === GAME_SCREEN_NAMES.spin;
  const isFight = name === GAME_SCREEN_NAMES.fight;
  // Between two spins or fights the balance follows the service.
  const follows = (isReel && statusResult) || (isFight && updateZibu);
  const result = follows || (isInventory && dolResult);

  const [shown, setShown] = useState({ dol, isFocused, result });
  const isOtherFocus = shown.isFocused !== isFocused;
  if (isOtherFocus || shown.result !== result || (follows && shown.dol !== dol)) {
    setShown({ dol: isOtherFocus || result ? dol : shown.dol, isFocused, result });
  }
  return (isInventory || isReel || isFight) && dol ? shown.dol : dol;
}
