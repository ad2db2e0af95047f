import { accountApi } from './accountApi';
import { userTokenApi } from './userTokenApi';
import { viewApi } from './viewApi';
import { walletApi } from './walletApi';

/** The requests that many features share. A feature's own requests stand in a file of their own. */
export const api = Object.freeze({ ...viewApi, ...walletApi, ...userTokenApi, ...accountApi });
