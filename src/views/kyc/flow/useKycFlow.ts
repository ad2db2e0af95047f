import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import type { Routes } from '@/config/routes';
import { NIGERIA_CODE } from '@/config/textConstants';
import { deletePhotos } from '@/platform/pictureFiles';
import { useBackKey } from '@/platform/useBackKey';
import { useAppDispatch, useAppSelector } from '@/store';
import { hideToast, showMessage } from '@/store/feedback';
import { kycActions } from '@/store/slices/kyc';
import { KYC_STEPS, stepBefore } from './kycSteps';
import { useKycTask } from './useKycTask';

/** What every page of the flow can do. */
export interface KycFlow {
  /** Opens the step with this number, or the following one. */
  next: (step?: number) => void;
  back: () => void;
  /** Leaves the flow. The message says why, if the user hasn't asked for it. */
  leave: (message?: string) => void;
  /**
   * Shows the busy overlay while a task runs. Back hides it; the next press on any page of the flow then
   * shows it again, and waits for the same task.
   */
  run: (task: () => Promise<void>) => void;
}

export function useKycFlow(): KycFlow & { step: number } {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const isNigerian = useAppSelector(({ account }) => account.nationality === NIGERIA_CODE);
  const wasRefused = useAppSelector(({ kyc }) => Boolean(kyc.getActionKyc?.reason));
  const [step, setStep] = useState<number>(
    isNigerian ? KYC_STEPS.identityNumber : KYC_STEPS.statusCheck,
  );

  useEffect(() => {
    // What the last visit has left counts no more: only the service knows how far the user is.
    const forget = () => {
      dispatch(kycActions.deleteStateKyc());
      deletePhotos();
    };
    forget();
    return forget;
  }, [dispatch]);

  const open = (to: number | ((now: number) => number)) => {
    // The last message is about the page that the user leaves.
    hideToast(dispatch);
    setStep(to);
  };
  const leave = (message?: string) => {
    if (message) showMessage(dispatch, message);
    else hideToast(dispatch);
    // Before the home page shows: it would wait for a request of this flow.
    dispatch(kycActions.deleteStateKyc());
    navigation.popTo('Home');
  };
  const back = () => {
    const before = stepBefore(step, wasRefused);
    if (before === undefined) leave();
    else open(before);
  };
  useBackKey(() => {
    back();
    return true;
  });
  return { step, next: (to) => open((now) => to ?? now + 1), back, leave, run: useKycTask() };
}
