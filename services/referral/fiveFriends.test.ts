import { demoState } from '../demo/state';
import { readPurse } from '../wallet/ledger';
import { rewardWitness } from './fiveFriends';

test('the fifth verified friend brings a share of land, and the next ones bring none', () => {
  const now = Date.UTC(2026, 5, 1, 12);
  const state = demoState(now);
  const coupons = () => readPurse(state.lands.purses, 'alice', 'landCoupon').balance / 1_000_000;
  const before = coupons();
  // Three of alice's friends are verified already.
  for (const [friend, gained] of [
    ['henry', 0],
    ['irene', 1],
    ['julia', 1],
  ] as const) {
    const account = state.accounts[friend];
    if (account) Object.assign(account, { witness: 'alice' }).user.verified = true;
    rewardWitness(state, friend, now);
    expect([friend, coupons() - before]).toEqual([friend, gained]);
  }
});
