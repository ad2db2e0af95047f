import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import type { Routes } from '@/config/routes';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsSignedIn } from '@/store/useSession';

/** Takes back the photos of a user who waits. With the result, there is nothing left to do there. */
const WITHDRAWAL = 'DrawerKycDirectWithdraw';
/** The pages that say that the user waits. */
const WAITING_PAGES: readonly (string | undefined)[] = ['Home', 'DrawerHome', WITHDRAWAL];

/**
 * While the user waits for the identity verification, asks for its result when the app starts, when the user
 * comes back from another one, since the result is also sent by mail, and when a page opens that would still
 * say "Processing".
 */
export function useVerificationResult(navigation: NavigationContainerRefWithCurrent<Routes>): void {
  const dispatch = useAppDispatch();
  const { userId = '', token = '', isKycDirect } = useAppSelector(({ account }) => account);
  const isSignedIn = useIsSignedIn();
  const isWaiting = isSignedIn && isKycDirect === 1;

  const ask = useEffectEvent(async (stillWaits: () => boolean) => {
    const openVerification = () =>
      navigation.navigate('MainTabs', {
        screen: 'HomeTab',
        params: { screen: 'Kyc', initial: false },
      });
    try {
      const { showVerificationResult } = await import('@/views/kyc/result/showVerificationResult');
      const isKnown = await showVerificationResult(dispatch, {
        userId,
        token,
        isWaiting: stillWaits,
        openVerification,
      });
      if (isKnown && navigation.getCurrentRoute()?.name === WITHDRAWAL) navigation.goBack();
    } catch (error) {
      logFailure('asking for the result of the verification', error);
    }
  });
  useEffect(() => {
    if (!isWaiting) return;
    let stillWaits = true;
    const askNow = () => ask(() => stillWaits);
    askNow();
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') askNow();
    });
    let page = navigation.getCurrentRoute()?.name;
    const removePageListener = navigation.addListener('state', () => {
      const last = page;
      page = navigation.getCurrentRoute()?.name;
      if (page !== last && WAITING_PAGES.includes(page)) askNow();
    });
    return () => {
      stillWaits = false;
      listener.remove();
      removePageListener();
    };
  }, [isWaiting, navigation]);
}
