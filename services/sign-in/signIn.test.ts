/*
 * Tests signing in, registering and completing a profile by sending requests from a test phone to
 * running services. Each test starts with a new phone and the demo accounts, so accounts and
 * failed tries don't carry over to the next. The clock is moved with `phone.wait`, and a refusal
 * arrives as a rejected promise with the status and message in its response. The restart test also
 * starts two phones of its own, one after the other, on the same data file.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { mainRoutes } from '@/api/contract/accountRoutes';
import { APP_NAMES, signInRoutes } from '@/api/contract/signInRoutes';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { DEMO_ACCOUNTS, demoKeys } from '../demo/credentials';
import { newFolder } from '../testing/newFolder';
import { newKeys, refusal, startTestPhone, type TestPhone } from '../testing/testPhone';

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

describe('signing in', () => {
  it.each(DEMO_ACCOUNTS)('lets the listed account $userId in', async ({ userId, password }) => {
    await expect(phone.signIn(userId, password)).resolves.toMatchObject({ success: true });
  });

  it('ends the earlier session, even if the ID is written with a capital', async () => {
    const first = await phone.signIn('alice', 'alice2026');
    const second = await phone.signIn('Alice', 'alice2026');
    expect(second.user).toMatchObject({ userId: 'alice', email: 'alice@velmora.example' });

    // Both sign-ins have to reach the same account, or the first token would still work. It gets
    // 401 because the second session has taken its place.
    const asks = (token: string) => phone.ask(mainRoutes.accountInfo, { userId: 'alice', token });
    await expect(asks(first.token)).rejects.toMatchObject({ response: { status: 401 } });
    await expect(asks(second.token)).resolves.toMatchObject({ success: true });
  });

  // `nobody` has no account but has to wait just like `alice`; a difference would tell which IDs
  // exist.
  it.each(['alice', 'nobody'])(
    'makes somebody who guesses the password of %s wait',
    async (userId) => {
      for (let guess = 0; guess < 5; guess++) {
        await expect(phone.signIn(userId, `guess${guess}`)).rejects.toMatchObject(
          refusal('incorect_login_infor'),
        );
      }
      const tooSoon = refusal('tryAfter1Minutes', 429);
      // After five wrong guesses the sixth try is refused even with the right password of `alice`,
      // and with 429 instead of the usual refusal.
      await expect(phone.signIn(userId, 'alice2026')).rejects.toMatchObject(tooSoon);
      // Failed tries count for the ID they were made with, so another user can still sign in from
      // the same phone.
      await expect(phone.signIn('bruno', 'bruno2026')).resolves.toMatchObject({ success: true });
      if (userId === 'nobody') return;
      // One second more than the minute that the refusal names. `nobody` has left the test by now,
      // having no password that could work.
      await phone.wait(61_000);
      await expect(phone.signIn(userId, 'alice2026')).resolves.toMatchObject({ success: true });
    },
  );

  it('accepts only the private key of this ID, and only the whole of it', async () => {
    const { privateKey } = demoKeys('alice');
    await expect(phone.signInByKey('alice', privateKey)).resolves.toMatchObject({
      user: { publicKey: demoKeys('alice').publicKey },
    });
    const ofOthers = demoKeys('bruno').privateKey;
    // The end of a private key is its public half.
    const mixed = privateKey.slice(0, -20) + ofOthers.slice(-20);
    // Another user's whole key, a key whose end doesn't fit its beginning, text that is no key and
    // a key cut to 43 characters all get the same refusal.
    for (const wrong of [ofOthers, mixed, 'no key 0OIl', privateKey.slice(0, 43)]) {
      await expect(phone.signInByKey('alice', wrong)).rejects.toMatchObject(
        refusal('Invalid_Private_Key'),
      );
    }
  });
});

it('completes a profile, and only then lets its user in', async () => {
  const { publicKey, privateKey } = newKeys();
  const completion = {
    ...{ userId: 'david', publicKey, privateKey, witness: 'alice', nationality: 'FR', gender: 1 },
    ...{ name: 'David_Roux', birthName: 'David_Roux', birthday: '1990-02-03T00:00:00.000Z' },
    ...{ pass: 'newPass2026', loginType: 'key', appName: 'velmora', deviceUuid: 'phone' },
    ...{ fcmToken: '', appVersion: '1.0.7' },
  };
  const complete = (token: string, changes: Partial<typeof completion> = {}) =>
    phone.ask(signInRoutes.completeProfile, { ...completion, ...changes, token });
  // Gives the body of the refusal, which holds the token for completing the profile. If the
  // sign-in succeeds by mistake, its answer comes back instead and the check of the code fails.
  const refusalOf = (signIn: ReturnType<typeof phone.signIn>) =>
    signIn.catch((error) => error.response.data);
  const again = refusal('Plz_login_again');

  // Otherwise whoever has found the private key could set a password of their own.
  const byKey = await refusalOf(phone.signInByKey('david', demoKeys('david').privateKey));
  expect(byKey).toMatchObject({ code: 40000 });
  await expect(complete(byKey.token)).rejects.toMatchObject(again);

  const refused = await refusalOf(phone.signIn('david', 'david2026'));
  expect(refused).toMatchObject({ code: 40000, email: 'david@velmora.example', nationality: 'FR' });
  const { token } = refused;
  // The token from a refused sign-in completes the profile but doesn't open the account:
  // `accountInfo` still answers 401.
  await expect(phone.ask(mainRoutes.accountInfo, { userId: 'david', token })).rejects.toMatchObject(
    { response: { status: 401 } },
  );

  await expect(complete('guessed')).rejects.toMatchObject(again);
  // This refusal comes after the token was accepted. The same token works in the next call, so a
  // failed attempt leaves the account waiting for its profile.
  await expect(complete(token, { witness: 'nobody' })).rejects.toMatchObject({
    response: { data: { message: 'Witness_ID_not_Available' } },
  });
  await complete(token);
  // The same object serves as the sign-in body. It holds a key and a password, and `signIn` takes
  // the key only if there is no password, so this proves that the new password is set. The session
  // then counts as one with the password, which leaves the completed profile as the reason for the
  // last refusal.
  const signedIn = await phone.ask(signInRoutes.signIn, completion);
  expect(signedIn).toMatchObject({
    user: { userId: 'david', publicKey, name: 'David_Roux', birthday: '1990-02-03' },
  });
  // Otherwise whoever holds the session could set a new password and new keys.
  await expect(complete(signedIn.token)).rejects.toMatchObject(again);
});

describe('registering', () => {
  it('opens an account, confirms its e-mail address and lets its user in again', async () => {
    const { publicKey, privateKey } = newKeys();
    const { data } = await phone.register('Newcomer', 'welcome2026', publicKey);
    // The ID is stored in small letters, and the address stays null until its code has been typed.
    expect(data).toMatchObject({ userId: 'newcomer', isNonKycUser: true, email: null });
    const session = { userId: data.userId, token: data.token };
    const email = 'new@velmora.example';
    const purpose = { type: 'email', app: APP_NAMES.velmora };
    await phone.ask(signInRoutes.sendEmailCode, { ...session, ...purpose, email });
    const otp = await phone.mailedCode();
    await expect(
      phone.ask(signInRoutes.verifyEmailCode, { ...session, email, otp }),
    ).resolves.toEqual({ success: true, result: 1 });

    await expect(phone.signIn('newcomer', 'welcome2026')).resolves.toMatchObject({
      user: { email },
      isNonKycUser: true,
    });
    // The private key was never sent; it works because its public key was given at the
    // registration.
    await expect(phone.signInByKey('newcomer', privateKey)).resolves.toMatchObject({
      user: { email },
    });
  });

  it('takes a one-time value of the next day from a phone that has reached it a little earlier', async () => {
    const tomorrow = phone.otpKey('newcomer', DAY_MS);
    const register = () => phone.register('newcomer', 'welcome2026', undefined, tomorrow);
    await expect(register()).rejects.toMatchObject({ response: { status: 403 } });
    // The test begins at four in the morning.
    await phone.wait(20 * HOUR_MS - 4 * 60_000);
    // Four o'clock plus 19 hours and 56 minutes is 23:56, so the next day's value is accepted four
    // minutes before that day begins.
    await expect(register()).resolves.toMatchObject({ success: true });
  });

  it('says which IDs are free', async () => {
    const isUsed = async (userId: string) =>
      (await phone.ask(signInRoutes.checkUserId, { userId })).used;
    await expect(phone.register('newcomer', 'short')).rejects.toMatchObject(
      refusal('invvalid_pass', 400),
    );
    // The refused password must not have taken the ID.
    expect(await isUsed('newcomer')).toBe(false);
    await phone.register('newcomer', 'welcome2026');
    expect(await isUsed('NewComer')).toBe(true);
    // Histories call the other side of a fee `Velmora`, and of a settlement `Orbisfeld`.
    for (const reserved of ['constructor', 'velMora', 'orbisfeld']) {
      // Plain objects inherit `constructor`, so a lookup by that name could find something that is
      // no account.
      expect(await isUsed(reserved)).toBe(true);
    }
    // A blank makes the ID invalid, which is refused with 400 instead of being answered as free or
    // used.
    await expect(isUsed('new comer')).rejects.toMatchObject({ response: { status: 400 } });
    await expect(phone.register('newcomer', 'another2026')).rejects.toMatchObject(
      refusal('ID_Duplicated', 409),
    );
  });

  it('keeps a full profile and who invited its user', async () => {
    const { publicKey } = newKeys();
    const profile = {
      ...{ nationality: 'PT', gender: 2, name: 'Rita_Melo', birthName: 'Rita_Melo' },
      birthday: '1999-12-31',
    };
    const request = {
      ...{ userId: 'rita1', publicKey, pass: 'welcome2026', witness: 'Bruno', ...profile },
      ...{ countryName: 'Portugal', deviceUuid: 'phone', fcmToken: '', appVersion: '1.0.7' },
    };
    // The one-time value is made anew for each call, and `changes` comes last so that a test can
    // replace it.
    const register = (changes: object = {}) =>
      phone.ask(signInRoutes.registerWithProfile, {
        ...{ ...request, otpKey: phone.otpKey('rita1') },
        ...changes,
      });
    await expect(register({ otpKey: 'guessed' })).rejects.toMatchObject({
      response: { status: 403 },
    });
    // The first can't be parsed. The second is a real date, and is refused because the test's
    // clock hasn't reached it.
    for (const birthday of ['no day', '2026-03-05']) {
      await expect(register({ birthday })).rejects.toMatchObject(
        refusal('Plz_Enter_BirthDate', 400),
      );
    }
    const { data } = await register();
    expect(data).toMatchObject({ ...profile, isNonKycUser: false });

    const { token } = await phone.signIn('bruno', 'bruno2026');
    const invited = await phone.ask(mainRoutes.invitedList, { userId: 'bruno', token });
    // Bruno was named with a capital, yet the new user is in his list. The array has to match in
    // length too, so the refused attempts have added nobody.
    expect(invited.data).toMatchObject([{ userId: 'rita1' }]);
  });
});

it('keeps accounts after a restart, and stores no password as it is', async () => {
  const file = join(await newFolder(), 'services.json');
  const before = await startTestPhone(file);
  await before.register('newcomer', 'welcome2026');
  // Closing comes before reading, since the services wait on closing until the store is idle.
  await before.close();
  expect(await readFile(file, 'utf8')).not.toMatch(/welcome2026|alice2026/);

  const after = await startTestPhone(file);
  const answer = after.signIn('newcomer', 'welcome2026');
  // `finally` closes the second start even if the sign-in fails.
  await expect(answer).resolves.toMatchObject({ success: true }).finally(after.close);
});
