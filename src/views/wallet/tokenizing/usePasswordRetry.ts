import { answerOf } from '@/api/failures';
import { useTask } from '@/components/useTask';
import { useAppDispatch } from '@/store';
import { hideToast } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { usePasswordPrompt } from '@/views/account/passwordPrompt/usePasswordPrompt';

/** The session has ended, or the rate limit is reached: the right password would be refused too. */
const NO_RETRY = [401, 429];

/** Runs a task that needs the password. If it fails, the user is told why, and asked for the password again. */
export function usePasswordRetry(task: (password: string) => Promise<void>) {
  const dispatch = useAppDispatch();
  const { busy, start } = useTask();

  const attempt = async (password: string) => {
    // It may still say that the last attempt has failed.
    hideToast(dispatch);
    try {
      await task(password);
    } catch (error) {
      showRequestError(dispatch, error);
      if (!NO_RETRY.includes(answerOf(error)?.status ?? 0)) askAgain();
    }
  };
  const run = (password: string) => start(() => attempt(password));
  const [askAgain, prompt] = usePasswordPrompt(run);
  return { busy, run, prompt };
}
