import { useGoHome } from '@/components/useGoHome';
import { useAppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';

/** Leads from the map to the home page. No tile stays selected. */
export function useLeaveLand(): () => void {
  const goHome = useGoHome();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(landMapActions.SetMapSelectCell(null));
    goHome();
  };
}
