import type { Accounts } from './accounts/accounts';
import type { Attendance } from './attendance/attendance';
import { demoAccounts } from './demo/accounts';
import { demoAddresses } from './demo/addresses';
import { demoAttendance } from './demo/attendance';
import { fillDemoLands } from './demo/lands';
import { demoPlayers } from './demo/players';
import { demoVerifications } from './demo/verifications';
import { fillDemoWallets } from './demo/wallets';
import type { Players } from './game/players';
import type { Verification } from './kyc/verifications';
import type { Lands } from './land/lands';
import type { PhoneCodes } from './phone/phoneSignIn';
import type { WatchedAds } from './referral/adRewards';
import type { Message } from './server/outbox';
import type { OutsideAddresses } from './tokenizing/addresses';
import type { TokenRequests } from './tokenizing/requests';
import type { Trelpings } from './trelping/trelpings';
import type { Wallets } from './wallet/ledger';
import type { Settlements } from './wallet/settlements';

/** The data of all services, most of it by the user's ID. */
export interface ServiceState {
  accounts: Accounts;
  wallets: Wallets;
  attendance: Record<string, Attendance>;
  verifications: Record<string, Verification>;
  game: Players;
  phoneCodes: PhoneCodes;
  watchedAds: WatchedAds;
  trelpings: Trelpings;
  settlements: Settlements;
  addresses: OutsideAddresses;
  tokenRequests: TokenRequests;
  lands: Lands;
  /** The last mails and text messages, the newest first. */
  outbox: Message[];
}

/** The demo accounts and their data, with which fresh services begin. */
export function initialState(now: number): ServiceState {
  const state: ServiceState = {
    accounts: demoAccounts(now),
    wallets: {},
    trelpings: {},
    settlements: {},
    addresses: demoAddresses(now),
    tokenRequests: {},
    attendance: demoAttendance(now),
    verifications: demoVerifications(now),
    game: demoPlayers(now),
    phoneCodes: {},
    lands: { members: {}, purses: {}, tiles: {} },
    // No advertisement network is connected, so nobody could watch them here.
    watchedAds: { alice: 12, bruno: 5 },
    outbox: [],
  };
  fillDemoWallets(state, now);
  fillDemoLands(state.lands, now);
  return state;
}
