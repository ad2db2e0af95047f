import { useEffect } from 'react';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';

/** Tells that the session is over, whatever else is or comes on show. */
export function useSessionNotice(): void {
  const dispatch = useAppDispatch();
  const isOver = useAppSelector((state) => state.userVelmoReducer.expiredToken === true);
  const isOpen = useAppSelector((state) => state.statusVelmoReducer.statusPopup === true);
  const kind = useAppSelector((state) => state.statusVelmoReducer.dataPopup.data?.type);
  const isTold = isOpen && kind === POPUP_KINDS.sessionExpired;

  useEffect(() => {
    if (!isOver || isTold) return;
    // Each call turns the popup around: the first closes another that is open.
    if (isOpen) dispatch(gameActions.statusPopupNoti());
    dispatch(gameActions.statusPopupNoti({ type: POPUP_KINDS.sessionExpired }));
  }, [dispatch, isOver, isOpen, isTold]);
}
