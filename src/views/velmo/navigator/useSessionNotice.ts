import { useEffect } from 'react';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';

/** Tells the user that the session has ended, also when another popup is open or opens later. */
export function useSessionNotice(): void {
  const dispatch = useAppDispatch();
  const isOver = useAppSelector((state) => state.userVelmoReducer.expiredToken === true);
  const isOpen = useAppSelector((state) => state.statusVelmoReducer.statusPopup === true);
  const kind = useAppSelector((state) => state.statusVelmoReducer.dataPopup.data?.type);
  const isTold = isOpen && kind === POPUP_KINDS.sessionExpired;

  useEffect(() => {
    if (!isOver || isTold) return;
    // The same action opens and closes the popup: the first call closes another one that is open.
    if (isOpen) dispatch(gameActions.statusPopupNoti());
    dispatch(gameActions.statusPopupNoti({ type: POPUP_KINDS.sessionExpired }));
  }, [dispatch, isOver, isOpen, isTold]);
}
