import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '@/store';
import { hideToast } from '@/store/feedback';

/** Hides the toast when the user leaves the screen, since its message is about this screen. */
export function useHideToastOnLeave(): void {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => () => hideToast(dispatch), [dispatch]));
}
