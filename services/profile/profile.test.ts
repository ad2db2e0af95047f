import { ask } from '@/api/ask';
import { mainRoutes } from '@/api/contract/accountRoutes';
import { profileRoutes } from '@/api/contract/profileRoutes';
import { APP_NAMES, CODE_KEYS_LOCKED, signInRoutes } from '@/api/contract/signInRoutes';
import { sKovaRoutes } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { areKeysLocked } from '@/rules/lockedKeys';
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

test('a reset of the password ends the session and locks the keys, until there are new ones', async () => {
  const alice = await sessionOf('alice');
  const { publicKey, privateKey } = demoKeys('alice');
  const email = 'alice@velmora.example';
  await phone.ask(signInRoutes.requestResetCode, { userId: 'alice', email, app: APP_NAMES.base });
  const reset = { userId: 'alice', email, otp: await phone.mailedCode(), pass: 'better2026' };
  await phone.ask(signInRoutes.resetPassword, reset);

  const ended = { response: { status: 401 } };
  await expect(phone.ask(mainRoutes.accountInfo, alice)).rejects.toMatchObject(ended);
  const locked = { response: { status: 403, data: { code: CODE_KEYS_LOCKED } } };
  await expect(phone.signInByKey('alice', privateKey)).rejects.toMatchObject(locked);
  const byKey = phone.ask(mainRoutes.profile, { userId: 'alice', privateKey });
  await expect(byKey).rejects.toMatchObject(locked);

  const { token, user } = await phone.signIn('alice', 'better2026');
  expect(areKeysLocked(user)).toBe(true);
  // The phone missed the answer to the reset, and sends it again.
  await phone.ask(signInRoutes.resetPassword, reset);
  const reissue = (keys: { publicKey: string; privateKey: string }) =>
    phone.ask(profileRoutes.reissueKeys, { userId: 'alice', token, pass: 'better2026', ...keys });
  const refuseLocked = () =>
    expect(reissue({ publicKey, privateKey })).rejects.toMatchObject(
      refusal('Invalid_Private_Key'),
    );
  await refuseLocked();
  const made = await reissue(newKeys());
  await refuseLocked();
  const signedIn = await phone.signInByKey('alice', made.privateKey);
  expect(areKeysLocked(signedIn.user)).toBe(false);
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
