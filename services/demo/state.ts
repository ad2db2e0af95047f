import type { ServiceState } from '../state';
import { demoAccounts } from './accounts';
import { demoAddresses } from './addresses';
import { demoAttendance } from './attendance';
import { fillDemoLands, landEvents } from './lands';
import { demoPlayers } from './players';
import { demoVerifications } from './verifications';
import { walletEvents } from './wallets';

/** The demo accounts and their data, with which fresh services begin. */
export function demoState(now: number): ServiceState {
  const state: ServiceState = {
    accounts: demoAccounts(now),
    wallets: {},
    settlements: {},
    trelpings: {},
    addresses: demoAddresses(now),
    tokenRequests: {},
    attendance: demoAttendance(now),
    verifications: demoVerifications(now),
    // No advertisement network is connected, so nobody could watch them here.
    watchedAds: { alice: 12, bruno: 5 },
    phoneCodes: {},
    game: demoPlayers(now),
    lands: { members: {}, purses: {}, tiles: {}, earnings: {} },
    orders: {},
    outbox: [],
  };
  fillDemoLands(state.lands, now);
  // Histories are written in the order of time.
  const events = [...walletEvents(state, now), ...landEvents(state, now)];
  for (const { at, happen } of events.toSorted((one, other) => one.at - other.at)) happen(at);
  return state;
}
