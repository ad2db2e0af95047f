import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { hideToast } from '@/helpers/feedback';
import { useAppDispatch } from '@/store';

/** Hides the toast when the user leaves the screen, since its message is about this screen. */
export function useHideToastOnLeave(): void {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => () => hideToast(dispatch), [dispatch]));
}
