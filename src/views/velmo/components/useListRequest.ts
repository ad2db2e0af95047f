import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Answered, Refused } from '@/api/contract/route';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppDispatch } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';

/** `refreshing` is for a wait that the user began, so that it shows. */
type Progress = 'waiting' | 'refreshing' | 'answered' | 'failed';

export interface ListRequest {
  progress: Progress;
  refresh: () => void;
}

/**
 * Asks for the rows of a list each time its screen opens, and each time `send` changes. The screen
 * hands every answer to `settle`, which tells the user of a refusal. Of a missing answer the game
 * tells the user by itself.
 */
export function useListRequest(send: () => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [progress, setProgress] = useState<Progress>('waiting');

  useEffect(() => {
    if (!isFocused) return;
    setProgress('waiting');
    send();
  }, [isFocused, send]);

  const refresh = () => {
    setProgress('refreshing');
    send();
  };

  const settle = (answer: Answered<unknown> | Refused | undefined) => {
    setProgress(answer?.success ? 'answered' : 'failed');
    if (answer && !answer.success && isFocused) {
      dispatch(gameActions.showModalStatus({ type: POPUP_KINDS.failure, item: answer }));
    }
  };
  // The popup for an ended session follows in place of an answer.
  useActionListener('SET_EXPIRED_TOKEN', () => setProgress('failed'));

  return { progress, refresh, settle };
}
