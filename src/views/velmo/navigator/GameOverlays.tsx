import type { ReactNode } from 'react';
import { OverlayBoundary } from '@/components/OverlayBoundary';
import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { useAppDispatch, useAppSelector } from '@/store';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import GameLoadingAnimation from '@/views/velmo/components/GameLoadingAnimation';
import {
  GameActionPopup,
  GameBuyModal,
  GameLoader,
  GiftOddsModal,
  GiftRewardModal,
  ItemDetailModal,
  PhoneCodeScreen,
  PhoneVerifyScreen,
  StarUpgradeInfo,
  WelcomePager,
} from './gameScreens';

interface GameOverlaysProps {
  /** False once the player has gone on to the main pages. */
  isGameFocused?: boolean;
}

/** The overlays above the screens of the game. The later ones in the list lie on top. */
export function GameOverlays({ isGameFocused = true }: GameOverlaysProps) {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.statusVelmoReducer);
  const { dataDetail, statusPopup, showModalStatus } = status;

  /** Draws an overlay. If that fails, the user can close it with the given action. */
  const above = (overlay: ReactNode, closing: AppAction) =>
    overlay && <OverlayBoundary close={() => dispatch(closing)}>{overlay}</OverlayBoundary>;

  return (
    <>
      {above(
        dataDetail.statusShowDetail && <ItemDetailModal itemChoose={dataDetail.data} />,
        gameActions.closeDetailItem(),
      )}
      {above(
        (statusPopup || showModalStatus) && <GameActionPopup />,
        statusPopup ? gameActions.statusPopupNoti() : gameActions.showModalStatus(),
      )}
      {above(
        // On a slow phone, the player may leave the game before it greets. Then it does so later.
        status.modalWelcome && isGameFocused && <WelcomePager />,
        gameActions.showWelcome(false),
      )}
      {above(
        // It stays after the first opening, to fade out and to remember the chosen quantity.
        status.typeModal && <GameBuyModal status={status.statusModalBox} />,
        gameActions.statusModalBox(),
      )}
      {above(status.showNotiUpgrade && <StarUpgradeInfo />, gameActions.showNotiUpgrade(false))}
      {above(status.upgrading && <GameLoader />, gameActions.showUpgrading(false))}
      {above(<GameLoadingAnimation />, gameActions.statusShowLoading(false))}
      {above(status.showRandomBox && <GiftOddsModal />, gameActions.showRandomBoxPopup(false))}
      {above(
        status.showRewardRandomBox && <GiftRewardModal />,
        gameActions.showRewardRandomBoxPopup(false),
      )}
      {above(
        !!status[PHONE_VERIFY_OVERLAY] && <PhoneVerifyScreen />,
        gameActions.closeScreen({ name: PHONE_VERIFY_OVERLAY }),
      )}
      {above(
        !!status[PHONE_CODE_OVERLAY] && <PhoneCodeScreen />,
        gameActions.closeScreen({ name: PHONE_CODE_OVERLAY }),
      )}
    </>
  );
}
