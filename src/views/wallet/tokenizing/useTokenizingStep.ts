import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { loadTokenizingStep, type TokenizingStep } from './loadTokenizingStep';

const POLL_MS = 10_000;

/** How far the user is. It is fetched each time the form opens, and polled while an address is checked. */
export function useTokenizingStep() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const isFocused = useIsFocused();
  const [step, setStep] = useState<TokenizingStep>();
  const [hasFailed, setHasFailed] = useState(false);
  const changes = useRef(0);

  const change = (next: TokenizingStep) => {
    changes.current += 1;
    setStep(next);
    setHasFailed(false);
  };

  const load = async (): Promise<TokenizingStep> => {
    const known = changes.current;
    const loaded = await loadTokenizingStep(session);
    // What the user has done meanwhile is newer than this answer.
    if (known === changes.current) change(loaded);
    return loaded;
  };

  const open = () =>
    load().catch((error) => {
      setHasFailed(true);
      showRequestError(dispatch, error);
    });
  const onFocus = useEffectEvent(open);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);

  const isWaiting = step?.status === 'REGISTED' && !step.wallet.confirmed;
  useInterval(
    () => {
      load().catch((error) => logFailure('looking for the confirmation of an address', error));
    },
    isFocused && isWaiting ? POLL_MS : null,
  );

  return { step, hasFailed, open, load, change };
}
