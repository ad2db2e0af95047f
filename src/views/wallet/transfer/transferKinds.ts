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
}

const sKova: TransferKind = {
  index: SKOVA_INDEX,
  name: 'sKova',
  sign: KOVA_SIGN,
  isMaxWhole: true,
  hasYearlyLimit: true,
  isHistoryGuarded: true,
  refreshKey: KEYS.HISTORY_REFRESH_STAMP_KEY,
};

const Dorvik: TransferKind = {
  index: DORVIK_INDEX,
  name: 'Dorvik',
  sign: DORVIK_SIGN,
  showsFeeAhead: true,
  isHistoryGuarded: false,
  refreshKey: KEYS.DORVIK_REFRESH_TIMESTAMP,
};

const cKova: TransferKind = {
  index: CKOVA_INDEX,
  name: 'cKova',
  sign: KOVA_SIGN,
  isHistoryGuarded: true,
  refreshKey: KEYS.CKOVA_REFRESH_STAMP_KEY,
};

export const transferKinds = { sKova, Dorvik, cKova };
