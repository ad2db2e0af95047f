import { useState } from 'react';
import type { TokenizingCoin, TokenizingHistoryRow } from '@/api/contract/tokenizingRoutes';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { DialogTitle } from '@/components/DialogTitle';
import { timeText } from '@/helpers/time/times';
import { useTranslation } from '@/locales/useTranslation';
import { FigureRows } from '@/views/wallet/components/FigureRows';
import { CopyRow } from '@/views/wallet/tokenizing/CopyRow';
import { coinAmount, feeLabel, shortText } from '@/views/wallet/tokenizing/coins';

export const STATES: Record<TokenizingHistoryRow['status'], string> = {
  WAITING: 'On its way',
  SENT: 'Sent',
};

interface TokenizingTxDetailModalProps {
  coin: TokenizingCoin;
  /** Null closes the window. */
  row: TokenizingHistoryRow | null;
  pressClose: () => void;
}

/** One request in full. Once its tokens are sent, they can be found on the chain by the ID. */
export function TokenizingTxDetailModal({ coin, row, pressClose }: TokenizingTxDetailModalProps) {
  const { t } = useTranslation();
  // Stays on view while the window fades out.
  const [shown, setShown] = useState(row);
  if (row && row !== shown) setShown(row);
  return (
    <ConfirmDialog
      visible={row !== null}
      isTall
      buttons={{ confirm: { text: t('Close'), onPress: pressClose } }}
    >
      <DialogTitle>{t('detailsTab')}</DialogTitle>
      {shown && (
        <>
          <FigureRows
            testID="tokenizingDetail"
            rows={[
              { label: 'Date', value: timeText(shown.rowDate) },
              { label: 'To', value: shortText(shown.address, 10) },
              { label: 'State', value: STATES[shown.status] },
              { label: t('amount'), value: coinAmount(coin, shown.amount) },
              { label: feeLabel(coin), value: coinAmount(coin, shown.feeAmount) },
              { label: 'Received', value: coinAmount(coin, shown.closingAmount) },
            ]}
          />
          {shown.status === 'SENT' && (
            <CopyRow label="Transaction ID" value={shown.txId} shown={shortText(shown.txId, 10)} />
          )}
        </>
      )}
    </ConfirmDialog>
  );
}
