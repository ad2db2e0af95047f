/*
 * Gathers the creators of the slices into one list, from which both the union of all actions and
 * the table of their type names are derived. A creator added to a slice's table reaches both by
 * itself, while a new slice needs its own line in the list. The game's actions join only the
 * union.
 */
import type { GameAction } from './game/gameResults';
import { accountActions } from './slices/account';
import { adsTable } from './slices/ads';
import { kycTable } from './slices/kyc';
import { toastActions } from './slices/messageToast';
import { noticeActions } from './slices/notice';
import { landMapActions } from './slices/orbisfeld';
import { popupActions } from './slices/popup';
import { settingActions } from './slices/setting';
import { splashActions } from './slices/splash';
import { systemActions } from './slices/system';
import { viewTable } from './slices/view';
import { walletActions } from './slices/wallets';
import { typeTable } from './typeTable';

/** Every action of the application's slices. */
export const allActionCreators = [
  ...Object.values(kycTable),
  ...Object.values(accountActions),
  ...Object.values(adsTable),
  ...Object.values(popupActions),
  ...Object.values(settingActions),
  ...Object.values(splashActions),
  ...Object.values(systemActions),
  ...Object.values(landMapActions),
  ...Object.values(toastActions),
  ...Object.values(viewTable),
  ...Object.values(walletActions),
  ...Object.values(noticeActions),
];

/**
 * Each member has a literal `type`, which is what lets `ActionOf` pick one out.
 */
export type AppAction = ReturnType<(typeof allActionCreators)[number]> | GameAction;

/** The action of one type, with what it carries. */
export type ActionOf<Type extends AppAction['type']> = Extract<AppAction, { type: Type }>;

/**
 * Built from the list alone, so the game's types aren't in it; they have `gameActionTypes`.
 */
export const actionTypes = typeTable(allActionCreators.map(({ type }) => type));
