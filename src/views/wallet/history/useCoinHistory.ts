import { useState } from 'react';
import type { HistoryRow } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { replaceWholeHistory, syncHistory } from '@/api/historySync';
import { useHistoryRefresh } from '@/components/history/useHistoryRefresh';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { WALLET_ASSET_KINDS } from '@/config/walletAssetKinds';
import { getLocalBoolean } from '@/helpers/storage/storageService';
import { useTranslation } from '@/locales/useTranslation';
import { withFee } from '@/locales/withFee';
import { wholeHistoryFee } from '@/rules/fees';
import { useAppDispatch } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { useBalanceStore } from '@/views/wallet/assets/useBalanceStore';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import {
  buildCKovaTxDetail,
  type CKovaTxDetail,
} from '@/views/wallet/settlement/buildCKovaTxDetail';
import { loadSettlement } from '@/views/wallet/settlement/loadSettlement';
import { downloadForOneFee } from './downloadForOneFee';

/** What the histories of the coins differ in. */
export interface HistoryKind {
  /** The number of the asset kind. */
  index: number;
  sign: string;
  /** Whether the whole history takes a password, and a switch in the app's settings. */
  isHistoryGuarded: boolean;
  /** When the history was last refreshed. */
  refreshKey: string;
}

/** Fetches the whole history, for a fee. Gives nothing if it has told the user why it can't. */
export type FetchWholeHistory = (
  session: SessionFields,
  password: string,
  idempotencyKey: string,
) => Promise<HistoryRow[] | undefined>;

const NOT_OFFERED = 'The full history is not available at the moment.';

/** All that a user can do with a history. */
export function useCoinHistory(kind: HistoryKind, fetchWhole: FetchWholeHistory) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const session = { userId, token };
  const schemas = useHistorySchemas();
  const schema = schemas[kind.index];
  const balances = useBalanceStore();
  const { cooldownSeconds, refresh, knowledge } = useHistoryRefresh({
    schema,
    refreshKey: kind.refreshKey,
    sync: () => syncHistory(kind.index, userId, token, schemas),
  });
  const [isAsking, setIsAsking] = useState(false);
  const [detail, setDetail] = useState<CKovaTxDetail>();
  const [showsDetail, setShowsDetail] = useState(false);
  const { busy, start } = useTask();

  const run = (task: () => Promise<void>) =>
    start(() => task().catch((error) => showRequestError(dispatch, error)));

  const askToDownload = async () => {
    const isOffered =
      !kind.isHistoryGuarded || (await getLocalBoolean(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY));
    if (isOffered) setIsAsking(true);
    else showMessage(dispatch, NOT_OFFERED);
  };

  const download = async (password: string) => {
    const { name = 'Land' } = WALLET_ASSET_KINDS[kind.index] ?? {};
    const downloading = downloadForOneFee(name, async (idempotencyKey) => {
      const rows = await fetchWhole(session, password, idempotencyKey);
      if (rows) await replaceWholeHistory(kind.index, schemas, rows);
      return rows !== undefined;
    });
    const isStored = await downloading.finally(() => {
      // The fee is paid also when the answer gets lost.
      if (name !== 'Land') balances.refresh(name);
    });
    if (isStored) dispatch(walletActions.refreshHistory());
  };

  const openSettlement = async (row: HistoryRow) => {
    const settlement = await loadSettlement(session, row.hash);
    setDetail(buildCKovaTxDetail(userId, row, settlement));
    setShowsDetail(true);
  };

  return {
    schema,
    knowledge,
    isBusy: busy,
    cooldownSeconds,
    refresh: () => run(refresh),
    askToDownload,
    question: {
      isVisible: isAsking,
      title: t('history'),
      message: withFee(t('contentLoadTs'), wholeHistoryFee(), kind.sign),
      asksPassword: kind.isHistoryGuarded,
      cancel: { text: t('No'), onPress: () => setIsAsking(false) },
      confirm: {
        text: t('Yes'),
        onPress: (password: string) => {
          setIsAsking(false);
          run(() => download(password));
        },
      },
    },
    openSettlement: (row: HistoryRow) => run(() => openSettlement(row)),
    detail,
    showsDetail,
    setShowsDetail,
  };
}
