/*
 * Keeps the latest tokenizing step in component state and refreshes it from the service. Focus
 * starts a load whose failure is shown, and a quiet poll runs while a registered wallet is
 * unconfirmed. Both go through load, where a counter of changes decides whether an answer still
 * applies.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { showRequestError } from '@/helpers/errors';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch } from '@/store';
import { useSession } from '@/store/useSession';
import { loadStep, type Step } from './loadStep';

const PAUSE_MS = 10_000;

/** Asks the service how far the user is, each time the form is opened and while an address is checked. */
export function useStep() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const isFocused = useIsFocused();
  const [step, setStep] = useState<Step>();
  const [hasFailed, setHasFailed] = useState(false);
  const changes = useRef(0);

  const change = (next: Step) => {
    // The count also settles loads that overlap: if two began at 3, the first answer makes it 4
    // and the second is dropped.
    changes.current += 1;
    setStep(next);
    setHasFailed(false);
  };

  const load = async (): Promise<Step> => {
    const known = changes.current;
    const loaded = await loadStep(session);
    // What the user has done meanwhile is newer than this answer.
    if (known === changes.current) change(loaded);
    return loaded;
  };

  const open = () =>
    load().catch((error) => {
      setHasFailed(true);
      showRequestError(dispatch, error);
    });
  // Sees the latest session, without making a new session a reason to load again.
  const onFocus = useEffectEvent(open);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);

  const isWaiting = step?.status === 'REGISTED' && !step.wallet.confirmed;
  useInterval(
    () => {
      load().catch((error) => logFailure('looking for the confirmation of an address', error));
    },
    isFocused && isWaiting ? PAUSE_MS : null,
  );

  return { step, hasFailed, open, load, change };
}
