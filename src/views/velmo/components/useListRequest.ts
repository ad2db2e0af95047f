import { useRef } from 'react';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { Done } from '@/api/contract/route';
import { accepted, EndedSessionError, RequestError } from '@/api/http';
import { type Fetched, useFetched } from '@/components/useFetched';
import { useTask } from '@/components/useTask';
import { POPUP_KINDS } from '@/config/game/popups';
import { useAppDispatch } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';

/** What a list shows of its request. */
export interface ListRequest {
  hasFailed: boolean;
  /** Only while the user waits for what they have asked for. */
  isRefreshing: boolean;
  refresh: () => void;
}

/** The refresh of a list that `useFetched` fetches. */
export function useListRefresh(
  { failure, refresh }: Pick<Fetched<unknown>, 'failure' | 'refresh'>,
  tell: (error: unknown) => void,
): ListRequest {
  const { busy, start } = useTask();
  const run = async () => {
    await refresh().catch(tell);
  };
  return { hasFailed: failure !== undefined, isRefreshing: busy, refresh: () => start(run) };
}

/**
 * Has the store ask for the rows of a list, as `useFetched` does. The screen hands every answer to `settle`,
 * because the store doesn't say which request it is for.
 */
export function useListRequest(subject: string | undefined, send: () => void) {
  const dispatch = useAppDispatch();
  const waiting = useRef({ resolve: (_?: Promise<void>) => {}, reject: (_: unknown) => {} });
  const ask = () => {
    const { resolve: answerLast } = waiting.current;
    const answer = new Promise<void>((resolve, reject) => {
      waiting.current = { resolve, reject };
      send();
    });
    // Whoever waits for the last request gets the same answer.
    answerLast(answer);
    return answer;
  };
  const tell = (error: unknown) => {
    const refusal = error instanceof RequestError ? error.response?.data : undefined;
    if (refusal) {
      dispatch(gameActions.showModalStatus({ type: POPUP_KINDS.failure, item: refusal }));
    } else showRequestError(dispatch, error);
  };
  const request = useListRefresh(useFetched(subject, ask, { tell }), tell);

  const settle = (answer: HttpAnswer<Done> | undefined) => {
    const { resolve, reject } = waiting.current;
    try {
      if (!answer) throw new RequestError('No answer');
      accepted(answer);
      resolve();
    } catch (error) {
      reject(error);
    }
  };
  // The popup for an ended session follows in place of an answer.
  useActionListener('SET_EXPIRED_TOKEN', () =>
    waiting.current.reject(new EndedSessionError('No answer for an ended session')),
  );

  return { request, settle };
}
