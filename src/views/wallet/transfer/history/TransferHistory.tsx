/*
 * Shows the stored history of one coin in a list whose settlement rows can be opened. Opening one
 * fetches the settlement by the hash of its row, builds the detail from both and shows it in a
 * modal. The shared task runner covers the request, and the loading modal follows its state.
 */
import { useState } from 'react';
import type { HistoryRow } from '@/api/contract/records';
import { fetchSettlement } from '@/api/transferApi';
import { HistoryList } from '@/components/history/HistoryList';
import { LoadingModal } from '@/components/LoadingModal';
import { useTask } from '@/components/useTask';
import { SETTLEMENT_ROW } from '@/config/textConstants';
import { showRequestError } from '@/helpers/errors';
import { useAppDispatch } from '@/store';
import {
  buildCKovaTxDetail,
  type CKovaTxDetail,
} from '@/views/wallet/settlement/buildCKovaTxDetail';
import { CKovaTxDetailModal } from '@/views/wallet/settlement/CKovaTxDetailModal';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import { useWallet } from '@/views/wallet/transfer/useWallet';

/**
 * Other rows can't be opened, so `openCKovaTxDetail` gets settlements only.
 */
const isSettlement = ({ type }: HistoryRow) => type === SETTLEMENT_ROW;

/** All transfers of one coin. A settlement opens to show its days. */
export function TransferHistory({ kind }: { kind: TransferKind }) {
  const dispatch = useAppDispatch();
  const { session, schemas } = useWallet(kind);
  const { busy, start } = useTask();
  const [detail, setDetail] = useState<CKovaTxDetail>();
  // Kept apart from `detail`, so the modal still has its content when it is hidden.
  const [showsDetail, setShowsDetail] = useState(false);

  // The modal opens only after the detail is built. A failure ends in a message and leaves the
  // last detail as it was.
  const openCKovaTxDetail = async (row: HistoryRow) => {
    try {
      const settlement = await fetchSettlement(session, row.hash);
      setDetail(buildCKovaTxDetail(session.userId, row, settlement));
      setShowsDetail(true);
    } catch (error) {
      showRequestError(dispatch, error);
    }
  };

  return (
    <>
      <HistoryList
        schema={schemas[kind.index]}
        symbol={kind.sign}
        isOpenable={isSettlement}
        onOpen={(row) => start(() => openCKovaTxDetail(row))}
      />
      {detail && (
        <CKovaTxDetailModal
          showDetails={showsDetail}
          setShowDetails={setShowsDetail}
          item={detail}
        />
      )}
      <LoadingModal isLoading={busy} />
    </>
  );
}
