import { useStore } from 'react-redux';
import type { RootState } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';

/**
 * Gives a function that lets the map draw its tiles again. It does so at each change of a toggle, so the
 * toggle is read at that moment: a request ago it may have had another value.
 */
export function useRedrawMap(): () => void {
  const { dispatch, getState } = useStore<RootState>();
  return () => {
    dispatch(landMapActions.setDrawing(!getState().orbisfeld.DRAWING));
  };
}
