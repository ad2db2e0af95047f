/**
 * All common helpers in one place. The app's own code imports the single modules instead: this one
 * also loads cryptography, the database and the requests.
 */
export { computeKovaCoin } from '@/rules/accrual';
export { getScoreDaily } from '@/rules/attendanceScore';
export { getDates } from '@/rules/dates';
export { getMaxInfo } from '@/rules/transferLimits';
export { claimLocalData } from './claimLocalData';
export { fetchAPIClass } from './classIndex';
export { fetchDateTimeSync } from './clockCheck';
export { showError } from './errors';
export { hidePopup, hideToast, showPopup, showToast } from './feedback';
export {
  countRows,
  getLastSyncTimestamp,
  syncHistory,
  updateLatestTrelpingRecord,
} from './historySync';
export { genKeyFunction } from './keyPairs';
export { getKovaCoinData } from './kovaCoinData';
export { sumActived, sumKycUser, sumLength, sumVerifed } from './listCounts';
export {
  formatDecimalInput,
  formatNumber,
  formatNumberInput,
  number_kova_format,
} from './numbers';
export { loadProfile, refreshProfile } from './profile';
export { getToken } from './pushToken';
export { removeAllData } from './removeAllData';
export { reLoginApp } from './session';
export { checkButtonEnable, mathScore } from './storedAttendance';
export { patchStoredUser } from './storedUser';
