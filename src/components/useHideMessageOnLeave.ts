import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { hideToast } from '@/helpers/feedback';
import { useAppDispatch } from '@/store';

/** A message is about the screen that shows it, so it goes when the user leaves that screen. */
export function useHideMessageOnLeave(): void {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => () => hideToast(dispatch), [dispatch]));
}
