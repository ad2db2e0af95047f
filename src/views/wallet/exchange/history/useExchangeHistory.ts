import { useState } from 'react';
import type { HistoryRow } from '@/api/contract/records';
import { exchangeApi } from '@/api/exchangeApi';
import { useTask } from '@/components/useTask';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { WALLET_ASSET_KINDS } from '@/config/walletAssetKinds';
import { showRequestError } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { makeOtpKey } from '@/helpers/hashHelpers';
import { replaceWholeHistory } from '@/helpers/historySync';
import { useAppDispatch, useAppSelector } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { useHistoryRefresh } from '@/views/wallet/components/useHistoryRefresh';
import { useHistorySchemas } from '@/views/wallet/components/useHistorySchemas';
import {
  buildCKovaTxDetail,
  type CKovaTxDetail,
} from '@/views/wallet/settlement/buildCKovaTxDetail';
import { loadSettlement } from '@/views/wallet/settlement/loadSettlement';

/** The requests about the history of one kind, given by its number. */
export function useExchangeHistory(index: number) {
  const dispatch = useAppDispatch();
  const { userId = '', token = '' } = useAppSelector(({ account }) => account);
  const session = { userId, token };
  const schemas = useHistorySchemas();
  const { cooldownSeconds, refresh } = useHistoryRefresh({
    kind: { index, refreshKey: STORAGE_KEYS.EXCHANGE_REFRESH_STAMP },
    session,
    schemas,
  });
  const [detail, setDetail] = useState<CKovaTxDetail>();
  const [showsDetail, setShowsDetail] = useState(false);
  const { busy, start } = useTask();

  const run = (task: () => Promise<void>) =>
    start(() => task().catch((error) => showRequestError(dispatch, error)));
  /** Lets the list read its rows again. */
  const showChange = () => {
    dispatch(walletActions.refreshHistory());
  };

  const downloadFullHistory = async () => {
    const otpKey = await makeOtpKey(userId);
    if (!otpKey) {
      showMessage(dispatch, 'otp-warning');
      return;
    }
    const kind = WALLET_ASSET_KINDS[index]?.name ?? '';
    const rows = await exchangeApi.fullHistory(session, kind, otpKey);
    await replaceWholeHistory(index, schemas, rows);
    showChange();
  };

  const openRowDetail = async (row: HistoryRow) => {
    const settlement = await loadSettlement(session, row.hash);
    setDetail(buildCKovaTxDetail(userId, row, settlement));
    setShowsDetail(true);
  };

  return {
    schema: schemas[index],
    isBusy: busy,
    cooldownSeconds,
    refresh: () => run(() => refresh().then(showChange)),
    download: () => run(downloadFullHistory),
    openRow: (row: HistoryRow) => run(() => openRowDetail(row)),
    detail,
    showsDetail,
    setShowsDetail,
  };
}
