import { useTask } from '@/components/useTask';
import { useAppDispatch } from '@/store';
import { kycActions } from '@/store/slices/kyc';

/**
 * Covers the flow while a task runs. After Back has uncovered it, the next press covers it again and waits
 * for the same task.
 */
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
