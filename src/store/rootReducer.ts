import { type Action, combineReducers } from 'redux';
import { endsSession } from './game/endsSession';
import { adsVelmo } from './game/slices/ads';
import { itemsVelmoReducer } from './game/slices/items';
import { statusVelmoReducer } from './game/slices/status';
import { tokenVelmoReducer } from './game/slices/token';
import { userVelmoReducer } from './game/slices/user';
import { accountActions, accountReducer } from './slices/account';
import { adsReducer } from './slices/ads';
import { kycReducer } from './slices/kyc';
import { messageToastReducer } from './slices/messageToast';
import { noticeReducer } from './slices/notice';
import { orbisfeldReducer } from './slices/orbisfeld';
import { popupReducer } from './slices/popup';
import { settingReducer } from './slices/setting';
import { splashReducer } from './slices/splash';
import { systemReducer } from './slices/system';
import { viewReducer } from './slices/view';
import { walletsReducer } from './slices/wallets';

const slices = combineReducers({
  setting: settingReducer,
  view: viewReducer,
  system: systemReducer,
  Ads: adsReducer,
  orbisfeld: orbisfeldReducer,
  splash: splashReducer,
  kyc: kycReducer,
  messageToast: messageToastReducer,
  popup: popupReducer,
  account: accountReducer,
  wallets: walletsReducer,
  notice: noticeReducer,
  userVelmoReducer,
  itemsVelmoReducer,
  statusVelmoReducer,
  tokenVelmoReducer,
  adsVelmo,
});

export type RootState = ReturnType<typeof slices>;

/**
 * When an account is removed, everything that belonged to its user goes too, so that the next user
 * sees none of it. A user who signs in again finds the rest as it was, except for the land map: it has a token of its
 * own, which ends with the session.
 */
export function rootReducer(state: RootState | undefined, action: Action): RootState {
  if (!state || !endsSession(action)) return slices(state, action);
  if (accountActions.removeAccount.is(action)) {
    const { setting, splash, messageToast, popup } = state;
    return slices({ setting, splash, messageToast, popup }, action);
  }
  const { orbisfeld: _, ...rest } = state;
  return slices(rest, action);
}
