import { useEffect, useState } from 'react';
import { useFetched } from '@/components/useFetched';
import { useTask } from '@/components/useTask';
import { useTimeout } from '@/components/useTimeout';
import { colors } from '@/config/theme';
import { realmGetLast } from '@/database/realmStore';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useTranslation } from '@/locales/useTranslation';
import { nextTrelpingAt } from '@/rules/trelping';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { requestButton } from './requestButton';
import {
  loadTrelpingPage,
  requestTrelping,
  syncTrelpingList,
  type TrelpingPage,
} from './trelpingRecords';

/** A page of the user's Trelpings, and the button that asks for the next one. */
export function useTrelpings() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.account);
  const { TRELPING_SCHEMA_NEW: schema } = useSchemaNames();
  const [shown, setShown] = useState<TrelpingPage & { version: number }>();
  const [page, setPage] = useState(1);
  /** Goes up when the stored records may have changed. */
  const [version, setVersion] = useState(0);
  const { busy, start } = useTask();
  const { userId = '', token = '' } = account;
  const session = { userId, token };

  useEffect(() => {
    let isWanted = true;
    loadTrelpingPage(schema, page).then((read) => isWanted && setShown({ ...read, version }));
    return () => {
      isWanted = false;
    };
  }, [schema, page, version]);

  const readAgain = () => setVersion((last) => last + 1);

  const sync = async () => {
    if (schema) await syncTrelpingList(session, schema);
    return realmGetLast(schema);
  };
  const { isKnown, failure, refresh } = useFetched(schema, sync, {
    keep: readAgain,
    // Without a list, the page itself says why.
    tell: (error) => shown?.pageCount && showRequestError(dispatch, error),
    // It is under way.
    changesSoon: (newest) => newest !== undefined && nextTrelpingAt(newest) === undefined,
  });

  // The button opens while the user waits for it on this page.
  const newest = shown?.newest;
  const opensAt = newest && nextTrelpingAt(newest);
  const wait = (opensAt ?? 0) - serviceNow();
  useTimeout(readAgain, wait > 0 ? wait : null);

  const request = async () => {
    if (!schema) return;
    try {
      await requestTrelping(session, schema);
      showMessage(dispatch, t('reqSuccess'), colors.action);
      setPage(1);
    } catch (error) {
      showRequestError(dispatch, error);
    }
    // Also after a failure: the request may have been carried out although its answer got lost.
    refresh().catch((error) => logFailure('looking for the newest Trelping', error));
  };

  return {
    shown,
    openPage: setPage,
    button: requestButton(t, newest, account),
    request: () => start(request),
    isRequesting: busy,
    // What has come from the service is stored, and known once the page has read it.
    knowledge: { isKnown: isKnown && shown !== undefined && shown.version > 0, failure },
  };
}
