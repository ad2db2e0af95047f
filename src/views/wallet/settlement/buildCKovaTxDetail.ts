import type { HistoryRow } from '@/api/contract/records';
import type { Settlement, SettlementDay } from '@/api/contract/walletRoutes';
import { dayText } from '@/helpers/time/times';

export interface CKovaTxDayRow extends SettlementDay {
  potaAmount: number;
  /** `YYYY-MM-DD` */
  potaDate: string;
}

/** A settlement with its days. */
export interface CKovaTxDetail {
  /** The other side. */
  detailsId: string;
  detailAmount: number;
  /** `to` for what the user has sent. */
  detailType: 'to' | 'from';
  detailMemo: string;
  detailCreated: number;
  detailsDataList: CKovaTxDayRow[];
}

export function buildCKovaTxDetail(
  userId: string,
  { from, to, memo = '', created }: HistoryRow,
  { amount, days }: Settlement,
): CKovaTxDetail {
  const isSent = from === userId;
  return {
    detailsId: isSent ? to : from,
    detailAmount: amount,
    detailType: isSent ? 'to' : 'from',
    detailMemo: memo,
    detailCreated: created,
    detailsDataList: days.map((day) => ({
      ...day,
      potaAmount: day.amount,
      potaDate: dayText(day.date),
    })),
  };
}
