/**
 * The action creators, by slice. Those for notices, verification and land are in their own files.
 */
export { accountActions } from './slices/account';
export { adRewardActions } from './slices/ads';
export { toastActions } from './slices/messageToast';
export { popupActions } from './slices/popup';
export { settingActions } from './slices/setting';
export { splashActions } from './slices/splash';
export { systemActions } from './slices/system';
export { roomActions } from './slices/view';
export { walletActions } from './slices/wallets';
