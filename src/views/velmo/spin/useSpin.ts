import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { AppState } from 'react-native';
import type { GameUser } from '@/api/contract/gameRecords';
import { POPUP_KINDS } from '@/config/game/popups';
import { DOUBLE_PRESS_MS } from '@/config/theme';
import { useFrontWindow } from '@/platform/openWindows';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useAppDispatch, useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { IDLE, PHASE_MS, STILL_PHASE_MS, spinReducer } from './spinReducer';

/** Whether free and bought spins together are enough. */
export const canSpin = ({ spin = 0, spinItem }: Partial<GameUser>, quantity: number): boolean =>
  spin + (spinItem?.extraSpin ?? 0) >= quantity;

/** Leads the reel through its spins: sends the requests, keeps the times and the lock. */
export function useSpin(quantity: number) {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const isLocked = useAppSelector((state) => state.statusVelmoReducer.stateLockAction);
  const isFocused = useIsFocused();
  const isCovered = useFrontWindow() !== undefined;
  const [spinState, send] = useReducer(spinReducer, IDLE);
  const { phase } = spinState;
  const phaseMs = (useReducedMotion() ? STILL_PHASE_MS : PHASE_MS)[phase];
  const isBusy = phase !== 'idle';
  const stoppedAt = useRef(0);

  const stop = () => {
    stoppedAt.current = Date.now();
    send({ type: 'stop' });
  };
  /** SPIN takes the place of STOP, so the second press of a double press on STOP may land on it. */
  const start = () => {
    if (Date.now() - stoppedAt.current > DOUBLE_PRESS_MS) send({ type: 'start' });
  };

  const ask = useEffectEvent(() => {
    const { id: userId = '', gameToken = '' } = user;
    dispatch(gameActions.getSpin({ userId, gameToken, qtySpin: quantity }));
  });
  const goOn = useEffectEvent(() => send({ type: 'next', hasSpins: canSpin(user, quantity) }));
  useEffect(() => {
    if (phase === 'requesting') ask();
  }, [phase]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: two phases that last equally long need a timer each.
  useEffect(() => {
    if (phaseMs === undefined) return;
    const timer = setTimeout(() => goOn(), phaseMs);
    return () => clearTimeout(timer);
  }, [phase, phaseMs]);

  useActionListener('SUCCESS_GET_SPIN', ({ getApiSpin }) => {
    const reply = getApiSpin?.data;
    const isRefused = reply?.success === false;
    send({ type: 'answer', result: reply?.success ? reply.data.result : undefined, isRefused });
    if (isRefused) {
      const type = POPUP_KINDS.spinFailure;
      dispatch(gameActions.showModalStatus({ type, param: reply, status: true }));
    }
  });
  // When the session has ended, the spin gets no answer.
  useActionListener('SET_EXPIRED_TOKEN', ({ data }) => {
    if (data) send({ type: 'answer' });
  });

  // A request that fails removes the lock, also while the reel still turns.
  useEffect(() => {
    if (isBusy && !isLocked) dispatch(gameActions.lockAction(true));
  }, [dispatch, isBusy, isLocked]);
  useEffect(() => {
    if (isBusy) return () => void dispatch(gameActions.lockAction(false));
  }, [dispatch, isBusy]);

  // Stops when the user leaves the screen or the app, or a window covers the reel, so that no spins are spent unseen.
  const isSeen = isFocused && !isCovered;
  useEffect(() => {
    if (!isSeen) send({ type: 'leave' });
  }, [isSeen]);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') send({ type: 'leave' });
    });
    return () => listener.remove();
  }, []);

  return { spinState, start, stop };
}
