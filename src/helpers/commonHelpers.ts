/**
 * All common helpers in one place, the only module here that imports from the folders above. The app's own
 * code imports the single modules instead: this one also loads cryptography, the database and the requests.
 */

export { fetchAPIClass } from '@/api/classIndex';
export {
  countRows,
  getLastSyncTimestamp,
  syncHistory,
  updateLatestTrelpingRecord,
} from '@/api/historySync';
export { getKovaCoinData } from '@/api/kovaCoinData';
export { removeAllData } from '@/database/removeAllData';
export { checkButtonEnable, mathScore } from '@/database/storedAttendance';
export { computeKovaCoin } from '@/rules/accrual';
export { getScoreDaily } from '@/rules/attendanceScore';
export { getDates } from '@/rules/dates';
export { getMaxInfo } from '@/rules/transferLimits';
export { hidePopup, hideToast, showPopup, showToast } from '@/store/feedback';
export { reLoginApp } from '@/store/session';
export { showError } from '@/store/showError';
export { claimLocalData } from '@/store/user/claimLocalData';
export { loadProfile, refreshProfile } from '@/store/user/profile';
export { patchStoredUser } from '@/store/user/storedUser';
export { genKeyFunction } from './keys/keyPairs';
export {
  formatDecimalInput,
  formatNumber,
  formatNumberInput,
  number_kova_format,
} from './numbers';
export { fetchDateTimeSync } from './time/clockCheck';
export { sumActived, sumKycUser, sumLength, sumVerifed } from './user/invitedCounts';
export { getToken } from './user/pushToken';
