import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { getItem } from '@/helpers/storage/storageService';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { singleDataAction } from '@/store/slices/notice';
import { useOutcome } from '@/views/velmo/components/useOutcome';
import type { HomeModalKind } from './homeModals';

/** Welcomes players until they have ticked that they agree. */
async function isWelcomeDue(): Promise<boolean> {
  const agreement = await getItem(STORAGE_KEYS.WELCOME_AGREEMENT, 'home');
  return !Number(agreement);
}

/** What the home screen shows, and the work that it does for the whole game. */
export function useGameHome() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const character = useAppSelector((state) => state.userVelmoReducer.usedItem);
  const home = useAppSelector((state) => state.userVelmoReducer.homeUser);
  const built = useAppSelector((state) => state.userVelmoReducer.successUpgradeBuilding);
  const trained = useAppSelector((state) => state.userVelmoReducer.successUpgradesAbility);
  const hasNotice = useAppSelector((state) => state.notice.hasNotice);
  const isGreeted = useAppSelector((state) => state.statusVelmoReducer.modalWelcome === true);

  const [opened, setOpened] = useState<HomeModalKind>();

  const begin = useEffectEvent(() => {
    isWelcomeDue().then(
      (isDue) => isDue && dispatch(gameActions.showWelcome(true)),
      (error) => logFailure('reading whether the player has been welcomed', error),
    );
    if (isFocused) dispatch(gameActions.lockAction(false));
  });
  useEffect(() => begin(), []);

  useOutcome(built, { isActive: isFocused });
  useOutcome(trained, { isActive: isFocused });

  return {
    character,
    home,
    opened,
    open: setOpened,
    /** Unlike a toggle, it can't open a window that is fading away. */
    close: () => setOpened(undefined),
    // Other pages fetch notices too, and show them themselves.
    isNoticeOpen: hasNotice && isFocused && !isGreeted && !opened,
    closeNotices: () => dispatch(singleDataAction(false)),
  };
}
