import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import { useUserKind } from './useUserKind';

/** Leads to the home page itself, also if the user has left its tab with another page open. */
export function useGoHome(): () => void {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { isNonKycUser } = useUserKind();
  // Only users with identity verification have a drawer, whose pages open in place of the home page.
  return () => navigation.navigate(isNonKycUser ? 'HomeTab' : 'DrawerHome');
}
