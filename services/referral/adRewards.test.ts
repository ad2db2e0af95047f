import { demoState } from '../demo/state';
import { startWithApi } from '../testing/testApi';

test('twelve advertisements are paid once, and eleven bring nothing', async () => {
  const state = { ...demoState(Date.now()), watchedAds: { alice: 23 } };
  const { server, sessionOf } = await startWithApi({ state });
  const { claimAdReward, fetchAdCount } = await import('@/api/adRewardApi');
  const { balanceFetchers } = await import('@/api/balanceApi');
  const { loginApi } = await import('@/api/loginApi');
  let alice = await sessionOf('alice');
  const claim = (key = 'another press') => claimAdReward('alice', alice.token, key);
  const before = Number(await balanceFetchers.aKova(alice));

  const first = await claimAdReward('alice', alice.token, 'one press');
  expect(first).toEqual({ count: 11, reward: 5 });
  // The answer was lost, and the session has ended since.
  const credentials = { userId: 'alice', pass: 'alice2026', fcmToken: '', appVersion: '' };
  const { token } = await loginApi({ ...credentials, loginType: 'password' });
  alice = { userId: 'alice', token };
  expect(await claimAdReward('alice', alice.token, 'one press')).toEqual(first);
  await expect(claim()).rejects.toMatchObject({ response: { status: 409 } });
  expect(await fetchAdCount('alice', alice.token)).toBe(11);
  expect(await balanceFetchers.aKova(alice)).toBe(before + 5);
  await server.close();
});
