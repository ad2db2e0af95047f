import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { useTimeout } from '@/components/useTimeout';
import { colors } from '@/config/theme';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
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

/** How often the page asks whether the Trelping that is under way has been carried out. */
const POLL_MS = 10_000;

/** A page of the user's Trelpings, and the button that asks for the next one. */
export function useTrelpings() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const account = useAppSelector((state) => state.account);
  const { TRELPING_SCHEMA_NEW: schema } = useSchemaNames();
  const [shown, setShown] = useState<TrelpingPage & { version: number }>();
  const [page, setPage] = useState(1);
  /** Goes up when the stored records may have changed. */
  const [version, setVersion] = useState(0);
  /** The page opens with a first look at the service. */
  const [isSyncing, setIsSyncing] = useState(true);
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

  const sync = async (onFailure: (error: unknown) => void) => {
    if (!schema) return;
    setIsSyncing(true);
    await syncTrelpingList(session, schema).catch(onFailure);
    setIsSyncing(false);
    setVersion((last) => last + 1);
  };
  const tell = (error: unknown) => showRequestError(dispatch, error);
  /** For requests in the background, which the next poll repeats: the user isn't told. */
  const log = (error: unknown) => logFailure('looking for the newest Trelping', error);

  const syncOnOpening = useEffectEvent(() => sync(tell));
  useEffect(() => {
    if (schema) syncOnOpening();
  }, [schema]);

  const newest = shown?.newest;
  const opensAt = newest && nextTrelpingAt(newest);
  const isUnderWay = newest !== undefined && opensAt === undefined;
  useInterval(() => sync(log), isUnderWay && isFocused && !isSyncing ? POLL_MS : null);

  // The button opens while the user waits for it on this page.
  const wait = (opensAt ?? 0) - Date.now();
  useTimeout(() => setVersion((last) => last + 1), wait > 0 ? wait : null);

  const request = async () => {
    if (!schema) return;
    try {
      await requestTrelping(session, schema);
      showMessage(dispatch, t('reqSuccess'), colors.action);
      setPage(1);
    } catch (error) {
      tell(error);
    }
    // Also after a failure: the request may have been carried out although its answer got lost.
    sync(log);
  };

  const isEmpty = shown?.pageCount === 0;
  /** What has come from the service is stored before the page reads it. */
  const isOutdated = isSyncing || shown?.version !== version;
  return {
    shown,
    openPage: setPage,
    button: requestButton(t, newest, account),
    request: () => start(request),
    isRequesting: busy,
    // While there is no list yet, the user waits for it.
    isLoading: isOutdated && isEmpty,
    isEmpty: isEmpty && !isOutdated,
  };
}
