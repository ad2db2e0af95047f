import { useTask } from '@/components/useTask';
import { useAppDispatch } from '@/store';
import { kycActions } from '@/store/slices/kyc';

/** Covers the flow while a task runs. A second press meanwhile does nothing. */
export function useKycTask(): (task: () => Promise<void>) => void {
  const dispatch = useAppDispatch();
  const { start } = useTask();
  return (task) =>
    start(async () => {
      dispatch(kycActions.setLoadingKyc(true));
      try {
        await task();
      } finally {
        dispatch(kycActions.setLoadingKyc(false));
      }
    });
}
