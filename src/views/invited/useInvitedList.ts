import { useEffect, useEffectEvent, useState } from 'react';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { InvitedEntry } from '@/api/contract/records';
import type { Refused } from '@/api/contract/route';
import { RequestError } from '@/api/http';
import { useFetched } from '@/components/useFetched';
import { useRefreshCooldown } from '@/components/useRefreshCooldown';
import { INTERVAL_A } from '@/config/singleInterval';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { colors } from '@/config/theme';
import { useSchemaNames } from '@/database';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { roomActions } from '@/store/actionCreators';
import { nextAction } from '@/store/actionListeners';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { latestList } from './latestList';

const MAINTENANCE: HttpAnswer<Refused> = {
  status: 503,
  data: { success: false, message: 'Server_maintenance' },
};

/** Has the store fetch the list. Rejects if that fails. */
function useListRequest(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const session = useSession();
  return async () => {
    const outcome = nextAction('SUCCESS_GET_INVITED_LIST', 'ERROR_GET_INVITED_LIST');
    dispatch(roomActions.getApiGetInvitedList(session));
    const result = await outcome;
    if (result.type === 'SUCCESS_GET_INVITED_LIST') return;
    const isMaintained = result.err?.status === MAINTENANCE.status;
    throw new RequestError('No invited list', isMaintained ? MAINTENANCE : result.err);
  };
}

/** The users whom this one invited. */
export function useInvitedList() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const answer = useAppSelector(({ view }) => view.susDataInvited.data);
  const { INVITED_LIST_SCHEMA } = useSchemaNames();
  const [list, setList] = useState<readonly InvitedEntry[]>();
  /** When the list came. The days in its details are counted until then, as its amounts are. */
  const [now, setNow] = useState(serviceNow);

  // The list on this phone may be weeks old. The one in the store is new enough until the user asks for another.
  const subject = answer ? undefined : INVITED_LIST_SCHEMA;
  const { failure, refresh: request } = useFetched(subject, useListRequest(), {
    // Without a list, the page itself says why.
    tell: (error) => list && showRequestError(dispatch, error),
  });
  const { cooldownSeconds, refresh } = useRefreshCooldown(
    STORAGE_KEYS.LAST_INVITED_LIST_RELOAD,
    request,
    INTERVAL_A,
  );

  const show = useEffectEvent((latest: readonly InvitedEntry[] | undefined) => {
    if (!latest) return;
    // The user should know that the service has sent an empty list.
    if (list?.length && latest.length === 0) showMessage(dispatch, t('noDataFound'), colors.text);
    setList(latest);
    setNow(serviceNow());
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

  return {
    /** Undefined until there is one. */
    list,
    failure,
    now,
    cooldownSeconds,
    refresh: () => refresh().catch((error) => showRequestError(dispatch, error)),
  };
}
