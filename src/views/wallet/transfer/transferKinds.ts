import type { transferApi } from '@/api/transferApi';
import { STORAGE_KEYS as KEYS } from '@/config/storageKeys';
import {
  CKOVA_INDEX,
  DORVIK_INDEX,
  DORVIK_SIGN,
  KOVA_SIGN,
  SKOVA_INDEX,
} from '@/config/walletAssetKinds';
import type { HistoryKind } from '@/views/wallet/history/useCoinHistory';

/** The three coins that users can send to each other, and all in which their pages differ. */
export interface TransferKind extends HistoryKind {
  name: keyof typeof transferApi;
  /** Whether the button for the highest amount leaves out the balance's fraction. */
  isMaxWhole?: true;
  /** Whether the form takes the fee off the balance before there is an amount. */
  showsFeeAhead?: true;
  hasYearlyLimit?: true;
  /** The storage key of the transfer of which the phone doesn't know yet whether it was made. */
  pendingTransferKey: string;
}

const sKova: TransferKind = {
  index: SKOVA_INDEX,
  name: 'sKova',
  sign: KOVA_SIGN,
  isMaxWhole: true,
  hasYearlyLimit: true,
  isHistoryGuarded: true,
  refreshKey: KEYS.HISTORY_REFRESH_STAMP_KEY,
  pendingTransferKey: KEYS.SKOVA_OPEN_TRANSFER,
};

const Dorvik: TransferKind = {
  index: DORVIK_INDEX,
  name: 'Dorvik',
  sign: DORVIK_SIGN,
  showsFeeAhead: true,
  isHistoryGuarded: false,
  refreshKey: KEYS.DORVIK_REFRESH_TIMESTAMP,
  pendingTransferKey: KEYS.DORVIK_OPEN_TRANSFER,
};

const cKova: TransferKind = {
  index: CKOVA_INDEX,
  name: 'cKova',
  sign: KOVA_SIGN,
  isHistoryGuarded: true,
  refreshKey: KEYS.CKOVA_REFRESH_STAMP_KEY,
  pendingTransferKey: KEYS.CKOVA_OPEN_TRANSFER,
};

export const transferKinds = { sKova, Dorvik, cKova };
