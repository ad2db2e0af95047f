import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { lockOrientation } from '@/platform/orientation';
import { reportsOrientation } from '@/platform/platformName';
import { useAppDispatch } from '@/store';
import { settingActions } from '@/store/actionCreators';

/** Keeps the app upright, and tells the store how the window lies where that isn't possible. */
export function useOrientation(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const changes = Dimensions.addEventListener('change', () => {
      if (!reportsOrientation()) return;
      const { width, height } = Dimensions.get('window');
      const orientation = width >= height ? 'landscape' : 'portrait';
      dispatch(settingActions.changeOrientation({ orientation }));
    });
    lockOrientation();
    return () => changes.remove();
  }, [dispatch]);
}
