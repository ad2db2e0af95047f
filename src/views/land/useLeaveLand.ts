import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import { useAppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';

/** Leads from the map to the home page. No tile stays selected. */
export function useLeaveLand(): () => void {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(landMapActions.SetMapSelectCell(null));
    navigation.navigate('Home');
  };
}
