/**
 * All common helpers in one place. The app's own code imports the single modules instead: this one
 * also loads cryptography, the database and the requests.
 */
export { computeKovaCoin } from '@/rules/accrual';
export { getScoreDaily } from '@/rules/attendanceScore';
export { getDates } from '@/rules/dates';
export { getMaxInfo } from '@/rules/transferLimits';
export { checkButtonEnable, mathScore } from './attendance/storedAttendance';
export { showError } from './errors';
export { hidePopup, hideToast, showPopup, showToast } from './feedback';
export {
  countRows,
  getLastSyncTimestamp,
  syncHistory,
  updateLatestTrelpingRecord,
} from './history/historySync';
export { genKeyFunction } from './keys/keyPairs';
export {
  formatDecimalInput,
  formatNumber,
  formatNumberInput,
  number_kova_format,
} from './numbers';
export { fetchDateTimeSync } from './time/clockCheck';
export { claimLocalData } from './user/claimLocalData';
export { fetchAPIClass } from './user/classIndex';
export { sumActived, sumKycUser, sumLength, sumVerifed } from './user/invitedCounts';
export { getKovaCoinData } from './user/kovaCoinData';
export { loadProfile, refreshProfile } from './user/profile';
export { getToken } from './user/pushToken';
export { removeAllData } from './user/removeAllData';
export { reLoginApp } from './user/session';
export { patchStoredUser } from './user/storedUser';
