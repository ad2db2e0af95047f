/*
 * Ties account requests to the base address of the service that answers them: the account, main or
 * wallet service. Callers pass only the user's values, as paths and field types come from the
 * contract routes.
 */
import { ACCOUNT_API_URL, MAIN_API_URL, WALLET_API_URL } from '@/config/appConfig';
import { accountRoutes, mainRoutes } from './contract/accountRoutes';
import { signInRoutes } from './contract/signInRoutes';
import { dorvikRoutes } from './contract/walletRoutes';
import { post, requestTo } from './http';
import { asUser } from './userTokenApi';

export const accountApi = {
  checkReceiverId: (userId: string) => post(ACCOUNT_API_URL, accountRoutes.findUser, { userId }),
  // Takes the private key in place of a session token, and the profile in the answer has no
  // `token`.
  fetchProfileByKey: (userId: string, privateKey: string) =>
    post(MAIN_API_URL, mainRoutes.profile, { userId, privateKey }),
  requestWithUserToken: asUser(mainRoutes.accountInfo),
  deleteAccount: (userId: string, token: string, otpKey: string, password: string) =>
    post(ACCOUNT_API_URL, accountRoutes.remove, { userId, token, otpKey, password }),
  registerNonKyc: requestTo(MAIN_API_URL, signInRoutes.register),
  checkWalletReceiver: requestTo(WALLET_API_URL, dorvikRoutes.findReceiver),
};
