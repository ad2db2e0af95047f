import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import type { Routes } from '@/config/routes';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch, useAppSelector } from '@/store';

/**
 * While the user waits for the identity verification, asks for its result when the app starts, and when
 * the user comes back from another one: the result is also sent by mail.
 */
export function useVerificationResult(navigation: NavigationContainerRefWithCurrent<Routes>): void {
  const dispatch = useAppDispatch();
  const { userId = '', token = '', isKycDirect } = useAppSelector(({ account }) => account);
  const isSignedIn = useAppSelector(({ splash }) => !splash.isSplash && !splash.isAuth);
  const isWaiting = isSignedIn && isKycDirect === 1;

  const ask = useEffectEvent(async (stillWaits: () => boolean) => {
    const openVerification = () =>
      navigation.navigate('MainTabs', {
        screen: 'HomeTab',
        params: { screen: 'Kyc', initial: false },
      });
    try {
      const { showVerificationResult } = await import('@/views/kyc/result/showVerificationResult');
      await showVerificationResult(dispatch, {
        userId,
        token,
        isWaiting: stillWaits,
        openVerification,
      });
    } catch (error) {
      logFailure('loading the result of the verification', error);
    }
  });
  useEffect(() => {
    if (!isWaiting) return;
    let stillWaits = true;
    ask(() => stillWaits);
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') ask(() => stillWaits);
    });
    return () => {
      stillWaits = false;
      listener.remove();
    };
  }, [isWaiting]);
}
