/*
 * Puts the header with the player's Dol over the inventory list and reacts to three answers that
 * the store keeps: of an upgrade, a repair and a beauty box. Each goes through useOutcome. A
 * successful upgrade starts the animation, a repair has no step of its own, and a box opens a
 * popup with the look it brought.
 */
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { GamePage } from '@/views/velmo/components/GamePage';
import { useOutcome } from '@/views/velmo/components/useOutcome';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import { BEAUTY_PARTS } from '@/views/velmo/tables/looks';
import { InventoryList } from './InventoryList';
import { useUpgradeAnimation } from './useUpgradeAnimation';

/** What the character wears, and what the player has won on the reel. */
export default function InventoryScreen() {
  const dispatch = useAppDispatch();
  const dol = useAppSelector((state) => state.userVelmoReducer.userPellgrove.dol);
  const upgrade = useAppSelector((state) => state.userVelmoReducer.successUpgradesItem);
  const repair = useAppSelector((state) => state.userVelmoReducer.successRepairItem);
  const beautyBox = useAppSelector((state) => state.userVelmoReducer.successBuyBeauty);
  const playUpgrade = useUpgradeAnimation();

  useOutcome(upgrade, { onSuccess: playUpgrade });
  useOutcome(repair);
  useOutcome(beautyBox, {
    onSuccess: ({ itemId }) => {
      // The answer names the look only by its id, so its entry comes from BEAUTY_PARTS. When find
      // gives undefined, the player still gets the plain success popup.
      const item = BEAUTY_PARTS.find(({ id }) => id === itemId);
      dispatch(
        gameActions.showModalStatus(
          // A newer service may know looks that this version has no picture of.
          item ? { type: POPUP_KINDS.itemObtained, item } : { type: POPUP_KINDS.success },
        ),
      );
    },
  });

  return (
    <GamePage header={<GameHeader name={GAME_SCREEN_NAMES.inventory} dolResult={dol} />}>
      <InventoryList />
    </GamePage>
  );
}
