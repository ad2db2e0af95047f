/** The makers of actions by group; those of the notice, the verification and the land stand apart. */
export { accountActions } from './slices/account';
export { adRewardActions } from './slices/ads';
export { toastActions } from './slices/messageToast';
export { popupActions } from './slices/popup';
export { settingActions } from './slices/setting';
export { splashActions } from './slices/splash';
export { systemActions } from './slices/system';
export { roomActions } from './slices/view';
export { walletActions } from './slices/wallets';
