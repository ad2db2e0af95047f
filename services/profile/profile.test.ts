import { ask } from '@/api/ask';
import { mainRoutes } from '@/api/contract/accountRoutes';
import { profileRoutes } from '@/api/contract/profileRoutes';
import { sKovaRoutes } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { demoKeys } from '../demo/credentials';
import { newKeys, refusal, startTestPhone, type TestPhone } from '../testing/testPhone';

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

async function sessionOf(userId: string) {
  const { token } = await phone.signIn(userId, `${userId}2026`);
  return { userId, token };
}

test('new keys cost 1 sKova once, and from then on only they sign the user in', async () => {
  const alice = await sessionOf('alice');
  const { publicKey, privateKey } = newKeys();
  const reissue = (pass: string, keys = { publicKey, privateKey }) =>
    phone.ask(profileRoutes.reissueKeys, { ...alice, pass, ...keys });
  const balance = async () => {
    const sKova = `${phone.origin}${SERVICE_PATHS.kinds}/sKova`;
    return (await ask(sKova, sKovaRoutes.balance, alice)).data.sKovaBalance;
  };

  const before = await balance();
  await expect(reissue('wrong2026')).rejects.toMatchObject(refusal('incorest_pass'));
  const mixed = { publicKey, privateKey: newKeys().privateKey };
  await expect(reissue('alice2026', mixed)).rejects.toMatchObject({ response: { status: 400 } });
  expect(await balance()).toBe(before);

  // The phone has missed the first answer.
  for (const _ of ['first', 'again']) {
    expect(await reissue('alice2026')).toEqual({ success: true, publicKey, privateKey });
  }
  expect(await balance()).toBe(before - 1);
  await expect(phone.signInByKey('alice', demoKeys('alice').privateKey)).rejects.toMatchObject(
    refusal('Invalid_Private_Key'),
  );
  await expect(phone.signInByKey('alice', privateKey)).resolves.toMatchObject({ success: true });
});

test.each([
  ['julia', '_skova'],
  ['bruno', 'Please_update_mail'],
])('%s gets no new keys: %s', async (userId, message) => {
  const { publicKey, privateKey } = newKeys();
  const session = await sessionOf(userId);
  const pass = `${userId}2026`;
  await expect(
    phone.ask(profileRoutes.reissueKeys, { ...session, pass, publicKey, privateKey }),
  ).rejects.toMatchObject(refusal(message));
});

test('the next phone learns which notices the user wants', async () => {
  const alice = await sessionOf('alice');
  const choice = { notiAttendance: false, fcmToken: 'none', notiWitness: true };
  await phone.ask(profileRoutes.saveSettings, { ...alice, ...choice });
  const { user } = await phone.signIn('alice', 'alice2026');
  expect(user).toMatchObject({ attendanceNotices: false, witnessNotices: true });
});

test('a profile can be changed once, also if the first answer was lost', async () => {
  const julia = await sessionOf('julia');
  const profile = {
    witness: 'alice',
    nationality: 'SK',
    gender: 2,
    name: 'Julia__Novak',
    birthName: 'Júlia__Nováková',
    birthday: '1999-08-22',
  };
  const update = (changed: object = {}) =>
    phone.ask(profileRoutes.updateProfile, { ...julia, ...profile, ...changed });

  await expect(update({ witness: 'nobody' })).rejects.toMatchObject({ response: { status: 400 } });
  await update();
  await update();
  await expect(update({ nationality: 'CZ' })).rejects.toMatchObject({ response: { status: 403 } });
  const { data } = await phone.ask(mainRoutes.accountInfo, julia);
  const { witness: _, ...shown } = profile;
  expect(data.profile).toMatchObject({ ...shown, profileUpdated: 1 });
});
