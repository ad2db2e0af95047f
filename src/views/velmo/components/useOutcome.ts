import { useEffect, useEffectEvent } from 'react';
import type { Answered, Refused } from '@/api/contract/route';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppDispatch } from '@/store';
import { gameActions } from '@/store/game/gameActions';

interface OutcomeOptions<Data> {
  /** Replaces the notice that all went well. */
  onSuccess?: (data: Data) => void;
  /** False while another screen has the focus. The outcome is told when this one has it again. */
  isActive?: boolean;
}

/**
 * Tells the user how a request has ended, once for each answer in the store. An open popup stays: the
 * notice comes after it.
 */
export function useOutcome<Data>(
  answer: Answered<Data> | Refused | undefined,
  { onSuccess, isActive = true }: OutcomeOptions<Data> = {},
): void {
  const dispatch = useAppDispatch();
  const tell = useEffectEvent((reply: Answered<Data> | Refused) => {
    if (!reply.success) {
      dispatch(gameActions.showModalStatus({ type: POPUP_KINDS.failure, item: reply }));
    } else if (onSuccess) onSuccess(reply.data);
    else dispatch(gameActions.showModalStatus({ type: POPUP_KINDS.success, item: reply }));
  });

  useEffect(() => {
    if (answer && isActive) tell(answer);
  }, [answer, isActive]);
}
