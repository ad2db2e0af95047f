import { isInputRefused, isRefused } from '@/api/failures';
import { useTask } from '@/components/useTask';
import { useAppDispatch } from '@/store';
import { hideToast } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { usePasswordPrompt } from '@/views/account/passwordPrompt/usePasswordPrompt';

/** Runs a task that needs the password. If it fails, the user is told why, and asked for the password again. */
export function usePasswordRetry(task: (password: string) => Promise<void>) {
  const dispatch = useAppDispatch();
  const { busy, start } = useTask();

  const onFailure = (error: unknown) => {
    showRequestError(dispatch, error);
    // Else the session has ended, or the rate limit is reached: the right password would be refused too.
    if (!isRefused(error) || isInputRefused(error)) askAgain();
  };
  const run = (password: string) => {
    // It may still say that the last attempt has failed.
    hideToast(dispatch);
    start(() => task(password).catch(onFailure));
  };
  const [askAgain, prompt] = usePasswordPrompt(run);
  return { busy, run, onFailure, prompt };
}
