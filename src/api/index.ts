import { accountApi } from './accountApi';
import { userTokenApi } from './userTokenApi';
import { viewApi } from './viewApi';
import { walletApi } from './walletApi';

/** Every request of account and wallet, by its name. */
export const api = Object.freeze({ ...viewApi, ...walletApi, ...userTokenApi, ...accountApi });
