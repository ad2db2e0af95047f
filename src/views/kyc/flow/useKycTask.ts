import { useTask } from '@/components/useTask';
import { useAppDispatch } from '@/store';
import { kycActions } from '@/store/slices/kyc';

/** Makes the `run` of the flow. */
export function useKycTask(): (task: () => Promise<void>) => void {
  const dispatch = useAppDispatch();
  const { start } = useTask();
  return (task) => {
    dispatch(kycActions.setLoadingKyc(true));
    start(async () => {
      try {
        await task();
      } finally {
        dispatch(kycActions.setLoadingKyc(false));
      }
    });
  };
}
