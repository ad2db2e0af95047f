import { useEffect, useEffectEvent, useState } from 'react';
import type { InvitedEntry } from '@/api/contract/records';
import { useCooldown } from '@/components/useCooldown';
import { INTERVAL_A } from '@/config/singleInterval';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { useSchemaNames } from '@/database';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { roomActions } from '@/store/actionCreators';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { latestList } from './latestList';

/** Tells the user why the list did not load. */
function useFailureReport(onFailure: (wasAnswered: boolean) => void): void {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const failure = useAppSelector(({ view }) => view.errDataInvited);
  const report = useEffectEvent((latest: typeof failure) => {
    const wasTold = latest.data === null;
    if (!('type' in latest) || wasTold) return;
    onFailure(latest.err !== undefined);
    // It stays in the store, so the next visit tells of the maintenance again.
    if (latest.err?.status === 503) return showMessage(dispatch, t('Server_maintenance'));
    dispatch(roomActions.removeErrInvited(null));
    showRequestError(dispatch, { response: latest.err });
  });
  useEffect(() => report(failure), [failure]);
}

/** The users whom this one invited. */
export function useInvitedList() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { userId, token } = useSession();
  const answer = useAppSelector(({ view }) => view.susDataInvited.data);
  const { INVITED_LIST_SCHEMA } = useSchemaNames();
  const [list, setList] = useState<readonly InvitedEntry[]>();
  const [isWaiting, setIsWaiting] = useState(true);
  /** When the list came. The days in its details are counted until then, as its amounts are. */
  const [now, setNow] = useState(Date.now);
  const cooldown = useCooldown(STORAGE_KEYS.LAST_INVITED_LIST_RELOAD, INTERVAL_A);

  const request = () => {
    dispatch(roomActions.getApiGetInvitedList({ userId, token }));
  };
  const show = useEffectEvent((latest: readonly InvitedEntry[] | undefined) => {
    // The list on this phone may be weeks old.
    if (!answer) request();
    if (!latest) return;
    // The user should know that the service has sent an empty list.
    if (list?.length && latest.length === 0) showMessage(dispatch, t('noDataFound'));
    setList(latest);
    setNow(Date.now());
    setIsWaiting(false);
  });
  useEffect(() => {
    if (!INVITED_LIST_SCHEMA) return;
    let isCurrent = true;
    latestList(INVITED_LIST_SCHEMA, answer).then((latest) => {
      if (isCurrent) show(latest);
    });
    return () => {
      isCurrent = false;
    };
  }, [INVITED_LIST_SCHEMA, answer]);

  useFailureReport((wasAnswered) => {
    setIsWaiting(false);
    // The cooldown only spares the service. Without an answer, the user may try again at once.
    if (!wasAnswered) cooldown.reset();
  });

  return {
    list: list ?? [],
    /** Until there is a list, all figures are 0. */
    isKnown: list !== undefined,
    now,
    isWaiting,
    secondsLeft: cooldown.secondsLeft,
    refresh: async () => {
      await cooldown.start();
      request();
    },
  };
}
