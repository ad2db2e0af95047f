/*
 * Plays a phone that asks for codes by mail, and checks the answers, the mails and which password
 * a later sign-in accepts. Before each test a new phone takes the place of the last, so that
 * changed passwords and used-up counts don't reach the next test. The helpers ask for a code, read
 * it from the mail and hand it back, while `phone.wait` carries the time past a limit. The first
 * tests reset a forgotten password, the group after them confirms an address, and the last one
 * changes a known password.
 */
import { mainRoutes } from '@/api/contract/accountRoutes';
import {
  APP_NAMES,
  CODE_LIFE_MS,
  CODE_PASSWORD_NEEDED,
  signInRoutes,
} from '@/api/contract/signInRoutes';
import { DAY_MS } from '@/rules/dates';
import { demoKeys } from '../demo/credentials';
import { refusal, startTestPhone, type TestPhone } from '../testing/testPhone';

const ALICE = { userId: 'alice', email: 'alice@velmora.example' };
/**
 * Stands for more than a code that is too old: the tests also expect it for a code that was given
 * up after wrong guesses, one for another address or purpose, and an unknown user. The answer
 * therefore doesn't tell these cases apart.
 */
const EXPIRED = refusal('registers_time_out');
/**
 * Expected for a wrong guess while the real code is still valid and has tries left.
 */
const INCORRECT = refusal('registers_code_not_match');

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

/**
 * `email` comes after the spread, so it replaces Alice's own address when a test passes another
 * one.
 */
const request = (email = ALICE.email) =>
  phone.ask(signInRoutes.requestResetCode, { ...ALICE, email, app: APP_NAMES.base });

/**
 * The code is new to the caller, but not necessarily a different one: while a code is valid, the
 * next mail repeats it.
 */
async function newCode(): Promise<string> {
  await request();
  return phone.mailedCode();
}

const reset = (otp: string, pass = 'changed2026') =>
  phone.ask(signInRoutes.resetPassword, { ...ALICE, otp, pass });

/**
 * Gives a wrong guess for whatever code was mailed: `123456` turns into `654321`, and all other
 * codes into `123456`.
 */
const otherThan = (code: string) => (code === '123456' ? '654321' : '123456');

it('sets a forgotten password with a mailed code', async () => {
  // The space in front and the capital letter check that addresses are compared without regard to
  // either. The answer to the request then has the address as the account spells it.
  const matches = { ...ALICE, email: ' Alice@velmora.example' };
  await expect(phone.ask(signInRoutes.checkEmail, matches)).resolves.toMatchObject({
    matches: true,
  });
  await expect(request(matches.email)).resolves.toMatchObject({ email: ALICE.email });
  const code = await phone.mailedCode();
  expect(await phone.mails()).toMatchObject([{ to: ALICE.email, subject: 'Your Quandrel code' }]);
  // The wrong password makes each sign-in reject, and without the `catch` the first one would end
  // the test.
  for (let guess = 0; guess < 5; guess++) await phone.signIn('alice', 'forgotten').catch(() => {});

  // A password that is refused must not use up the code, because the next line needs the same one.
  await expect(reset(code, 'short')).rejects.toMatchObject(refusal('invvalid_pass', 400));
  await expect(reset(code)).resolves.toEqual({ success: true, result: 1 });
  // The failed sign-ins don't make the user wait any more.
  await expect(phone.signIn('alice', 'alice2026')).rejects.toMatchObject({
    response: { status: 403 },
  });
  await expect(phone.signIn('alice', 'changed2026')).resolves.toMatchObject({ success: true });
});

it('mails nothing to a wrong address, and does not reveal which IDs exist', async () => {
  await expect(request('eve@velmora.example')).rejects.toMatchObject(
    refusal('wrong_userId_userEmail'),
  );
  const unknown = { userId: 'nobody', email: 'eve@velmora.example' };
  await expect(phone.ask(signInRoutes.checkEmail, unknown)).resolves.toMatchObject({
    matches: false,
  });
  // An ID without an account gets the refusal that a real account gives for a code that has run
  // out.
  await expect(
    phone.ask(signInRoutes.resetPassword, { ...unknown, otp: '123456', pass: 'changed2026' }),
  ).rejects.toMatchObject(EXPIRED);
  expect(await phone.mails()).toEqual([]);
});

it('mails the same code again while it is valid, and accepts it for ten minutes after each mail', async () => {
  const code = await newCode();
  // With a life of ten minutes, the second mail goes out at minute 9 and extends the code to
  // minute 19. At minute 18 a wrong guess is still called incorrect, which shows that the code is
  // alive without using it up. At minute 20 it has run out.
  await phone.wait(CODE_LIFE_MS - 60_000);
  expect(await newCode()).toBe(code);
  await phone.wait(CODE_LIFE_MS - 60_000);
  await expect(reset(otherThan(code))).rejects.toMatchObject(INCORRECT);
  await phone.wait(120_000);
  await expect(reset(code)).rejects.toMatchObject(EXPIRED);
  expect(await newCode()).not.toBe(code);
});

it('sets the same password once more for a phone that missed the answer, and no other', async () => {
  const code = await newCode();
  await reset(code);
  await expect(reset(code)).resolves.toEqual({ success: true, result: 1 });
  await expect(reset(otherThan(code))).rejects.toMatchObject(INCORRECT);
  // The repeat is accepted for the same code with the same password. Another password would be a
  // second change, so it is refused, and the sign-in below shows that the first one still holds.
  await expect(reset(code, 'another2026')).rejects.toMatchObject(EXPIRED);
  await expect(phone.signIn('alice', 'changed2026')).resolves.toMatchObject({ success: true });

  const { token } = await phone.signIn('alice', 'changed2026');
  const change = { userId: 'alice', token, oldPass: 'changed2026', pass: 'newest2026' };
  await phone.ask(signInRoutes.changePassword, change);
  // Once the password has been changed in another way, the repeat must fail too, or a late copy of
  // the request would bring the old password back.
  await expect(reset(code)).rejects.toMatchObject(EXPIRED);
  await expect(phone.signIn('alice', 'newest2026')).resolves.toMatchObject({ success: true });
  // It is used up, so the next mail has another one.
  await expect(reset(await newCode(), 'latest2026')).resolves.toMatchObject({ result: 1 });
});

it('asks for a new code after three wrong ones, and mails none after nine in a day', async () => {
  // Uses up one code: two wrong guesses, another mail with the same code, then the third guess. If
  // the mail started the count again, the third would be called incorrect instead of expired.
  const guessThrice = async () => {
    const code = await newCode();
    await expect(reset(otherThan(code))).rejects.toMatchObject(INCORRECT);
    await expect(reset(otherThan(code))).rejects.toMatchObject(INCORRECT);
    // The same code in another mail gives no more tries.
    expect(await newCode()).toBe(code);
    await expect(reset(otherThan(code))).rejects.toMatchObject(EXPIRED);
    return code;
  };
  // The inner call runs first and spends the three tries, so even the right code comes too late.
  await expect(reset(await guessThrice())).rejects.toMatchObject(EXPIRED);
  await guessThrice();
  await guessThrice();

  // Three rounds make nine wrong guesses but just six mails, fewer than the ten that an address
  // may get in a day. So it is the guesses that stop the mails here.
  const tooMany = { response: { status: 429 } };
  await expect(request()).rejects.toMatchObject(tooMany);
  // One minute before the day is over the refusal still stands, and one minute after it a code is
  // mailed again.
  await phone.wait(DAY_MS - 60_000);
  await expect(request()).rejects.toMatchObject(tooMany);
  await phone.wait(120_000);
  await expect(reset(await newCode())).resolves.toMatchObject({ result: 1 });
});

describe('the address of an account', () => {
  // Signs in with the password from the demo data, such as `bruno2026`, unless the caller passes a
  // sign-in of its own. The default is evaluated at the call, so no password is typed when another
  // sign-in is given.
  const signedIn = async (userId: string, answer = phone.signIn(userId, `${userId}2026`)) => {
    const session = { userId, token: (await answer).token };
    const purpose = { type: 'email', app: APP_NAMES.velmora };
    return {
      session,
      mail: (email: string, password?: string) =>
        phone.ask(signInRoutes.sendEmailCode, { ...session, ...purpose, email, password }),
      verify: (email: string, otp: string) =>
        phone.ask(signInRoutes.verifyEmailCode, { ...session, email, otp }),
    };
  };

  it('is the one that the code went to', async () => {
    const bruno = await signedIn('bruno');
    // The first text has a space and no `@`. The second has 800 characters, far above the limit of
    // 254, and is refused for its length before the pattern is tried.
    for (const address of ['no address', 'a@'.repeat(400)]) {
      await expect(bruno.mail(address)).rejects.toMatchObject(refusal('invalidMail', 400));
    }
    await bruno.mail('bruno@velmora.example');
    const code = await phone.mailedCode();
    // A code counts for the address it was mailed to. Trying it with another one fails, but leaves
    // it valid for the right one.
    await expect(bruno.verify('eve@velmora.example', code)).rejects.toMatchObject(EXPIRED);
    await expect(bruno.verify('bruno@velmora.example', code)).resolves.toMatchObject({ result: 1 });
    // The phone missed the answer, and asks again.
    await expect(bruno.verify('bruno@velmora.example', code)).resolves.toMatchObject({ result: 1 });
    await expect(bruno.verify('eve@velmora.example', code)).rejects.toMatchObject(EXPIRED);
    // Codes for a new password go to this address, so nobody can change it.
    await expect(bruno.mail('eve@velmora.example')).rejects.toMatchObject(
      refusal('Updated_mail', 409),
    );
  });

  it('needs the password, unless the user has typed it in the last ten minutes', async () => {
    const needed = { response: { status: 403, data: { code: CODE_PASSWORD_NEEDED } } };
    const email = 'bruno@velmora.example';
    // The app signs in like this by itself, for whoever holds the phone.
    const byKey = phone.signInByKey('bruno', demoKeys('bruno').privateKey);
    const { session, mail } = await signedIn('bruno', byKey);
    // A sign-in by key leaves no time at which the password was typed. It then counts as 0, which
    // is longer ago than ten minutes.
    await expect(mail(email)).rejects.toMatchObject(needed);
    // A wrong password throws before the time is noted, so the session gains nothing from the
    // guess.
    await expect(mail(email, 'guess2026')).rejects.toMatchObject(refusal('incorest_pass'));
    await mail(email, 'bruno2026');
    await mail(email);

    // One second more than the 600,000 ms for which a typed password counts.
    await phone.wait(601_000);
    await expect(mail(email)).rejects.toMatchObject(needed);
    const change = { ...session, oldPass: 'bruno2026', pass: 'changed2026' };
    // Changing the password includes typing the old one, so the same session may ask for mails
    // again.
    await phone.ask(signInRoutes.changePassword, change);
    await mail(email);

    const typed = await signedIn('bruno', phone.signIn('bruno', 'changed2026'));
    await phone.wait(601_000);
    await expect(typed.mail(email)).rejects.toMatchObject(needed);
  });

  it('is not for somebody who has only the private key, even while the owner is signed in', async () => {
    const byKey = { userId: 'bruno', privateKey: demoKeys('bruno').privateKey };
    const owner = await signedIn('bruno');
    const { data } = await phone.ask(mainRoutes.profile, byKey);
    expect(data).toMatchObject({ userId: 'bruno', email: null });
    // Whoever reads the profile by key must not find the owner's token in it, as that session
    // counts as one with a typed password.
    expect(JSON.stringify(data)).not.toContain(owner.session.token);
    // Nor does the question end the owner's session.
    await owner.mail('bruno@velmora.example');

    const thief = await signedIn('bruno', phone.signInByKey('bruno', byKey.privateKey));
    await expect(thief.mail('eve@velmora.example')).rejects.toMatchObject({
      response: { status: 403, data: { code: CODE_PASSWORD_NEEDED } },
    });
  });

  it('can belong to one account only, and nobody but its owner is told so', async () => {
    const bruno = await signedIn('bruno');
    // The capitals differ from Alice's stored address, which must still be recognised as the same
    // one. The mail itself goes out, and the refusal waits until the code is confirmed.
    const email = 'Alice@Velmora.example';
    await bruno.mail(email);
    await expect(bruno.verify(email, await phone.mailedCode())).rejects.toMatchObject(
      refusal('email_taken', 409),
    );
  });

  it('gets ten codes a day, whoever asks for them', async () => {
    const bruno = await signedIn('bruno');
    // Five codes for Alice's password and five for Bruno's address make ten to one mailbox, though
    // each account has asked for five. That is why Bruno can still have one mailed elsewhere.
    for (let time = 0; time < 5; time++) {
      await request();
      await bruno.mail('Alice@velmora.example');
    }
    const tooMany = { response: { status: 429 } };
    await expect(request()).rejects.toMatchObject(tooMany);
    await expect(bruno.mail(ALICE.email)).rejects.toMatchObject(tooMany);
    await bruno.mail('bruno@velmora.example');
    await phone.wait(DAY_MS);
    await request();
  });

  it('is one of ten a day that an account can have mailed', async () => {
    const bruno = await signedIn('bruno');
    // Each address gets a single mail, so the limit reached here is the one for the account.
    for (let time = 0; time < 10; time++) await bruno.mail(`friend${time}@velmora.example`);
    const tooMany = { response: { status: 429 } };
    await expect(bruno.mail('eve@velmora.example')).rejects.toMatchObject(tooMany);
    expect(await phone.mails()).toHaveLength(10);
    await phone.wait(DAY_MS);
    // A day later the typed password no longer counts, so it has to be sent along.
    await bruno.mail('eve@velmora.example', 'bruno2026');
  });

  it('cannot be confirmed with a code for a new password', async () => {
    const code = await newCode();
    const alice = await signedIn('alice');
    await expect(alice.verify(ALICE.email, code)).rejects.toMatchObject(EXPIRED);
  });
});

it('changes a password for a user who knows the old one, even after failed sign-ins', async () => {
  const { token } = await phone.signIn('alice', 'alice2026');
  const change = (oldPass: string) =>
    phone.ask(signInRoutes.changePassword, {
      ...{ userId: 'alice', token, oldPass },
      pass: 'changed2026',
    });
  await expect(change('')).rejects.toMatchObject(refusal('wrong_old_pass'));
  // These failures can hold up signing in, but must not keep a signed-in user from changing the
  // password.
  for (let guess = 0; guess < 5; guess++) await phone.signIn('alice', 'guess').catch(() => {});
  await expect(change('alice2026')).resolves.toMatchObject({ success: true });
  // The phone missed the answer, and asks again.
  await expect(change('alice2026')).resolves.toMatchObject({ success: true });
  await phone.wait(61_000);
  await expect(phone.signIn('alice', 'changed2026')).resolves.toMatchObject({ success: true });
});
