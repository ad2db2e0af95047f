import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { useAppSelector } from '@/store';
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

/** What opens above the game's screens while its flag is up; the later ones lie on top. */
export function GameOverlays() {
  const status = useAppSelector((state) => state.statusVelmoReducer);
  const { dataDetail } = status;
  return (
    <>
      {dataDetail.statusShowDetail && <ItemDetailModal itemChoose={dataDetail.data} />}
      {(status.statusPopup || status.showModalStatus) && <GameActionPopup />}
      {status.modalWelcome && <WelcomePager />}
      <GameBuyModal status={status.statusModalBox} />
      {status.showNotiUpgrade && <StarUpgradeInfo />}
      {status.upgrading && <GameLoader />}
      {status.statusLoading && <GameLoadingAnimation />}
      {status.showRandomBox && <GiftOddsModal />}
      {status.showRewardRandomBox && <GiftRewardModal />}
      {status[PHONE_VERIFY_OVERLAY] ? <PhoneVerifyScreen /> : null}
      {status[PHONE_CODE_OVERLAY] ? <PhoneCodeScreen /> : null}
    </>
  );
}
