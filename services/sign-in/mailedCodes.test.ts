/*
 * Follows mailed codes from the request to their end: used once, run out, replaced by the next or
 * given up after wrong tries. Each test starts with its own phone, asks for a code, reads it from
 * the mail and sends it back, right or deliberately wrong. Later tests use the same steps to
 * confirm an address, and the last one changes a password without a code.
 */
import { APP_NAMES, CODE_LIFE_MS, signInRoutes } from '@/api/contract/signInRoutes';
import { refusal, startTestPhone, type TestPhone } from '../testing/testPhone';

const ALICE = { userId: 'alice', email: 'alice@velmora.example' };
/**
 * The answer when no usable code is left, whether its time is over, it has been used or its tries
 * are spent. A code for another address or purpose gets it as well.
 */
const EXPIRED = refusal('registers_time_out');
const INCORRECT = refusal('registers_code_not_match');

let phone: TestPhone;
beforeEach(async () => {
  phone = await startTestPhone();
});
afterEach(() => phone.close());

const request = (email = ALICE.email) =>
  phone.ask(signInRoutes.requestResetCode, { ...ALICE, email, app: APP_NAMES.base });

/**
 * The request has to finish first, since it is what puts the code into a mail.
 */
async function newCode(): Promise<string> {
  await request();
  return phone.code();
}

const reset = (otp: string, pass = 'changed2026') =>
  phone.ask(signInRoutes.resetPassword, { ...ALICE, otp, pass });

const otherThan = (code: string) => (code === '123456' ? '654321' : '123456');

it('sets a forgotten password with a mailed code, once', async () => {
  const matches = { ...ALICE, email: ' Alice@velmora.example' };
  await expect(phone.ask(signInRoutes.checkEmail, matches)).resolves.toMatchObject({
    matches: true,
  });
  await expect(request(matches.email)).resolves.toMatchObject({ email: ALICE.email });
  const code = await phone.code();
  expect(await phone.mails()).toMatchObject([{ to: ALICE.email, subject: 'Your Quandrel code' }]);

  // The short password is refused without spending the code, which the next line uses.
  await expect(reset(code, 'short')).rejects.toMatchObject(refusal('invvalid_pass', 400));
  await expect(reset(code)).resolves.toEqual({ success: true, result: 1 });
  // The code has done its work, so it can't set a second, different password.
  await expect(reset(code, 'again2026')).rejects.toMatchObject(EXPIRED);
  await expect(phone.signIn('alice', 'alice2026')).rejects.toMatchObject({
    response: { status: 403 },
  });
  await expect(phone.signIn('alice', 'changed2026')).resolves.toMatchObject({ success: true });
});

it('mails nothing to another address, and tells IDs without an account from none', async () => {
  await expect(request('eve@velmora.example')).rejects.toMatchObject(
    refusal('wrong_userId_userEmail'),
  );
  const unknown = { userId: 'nobody', email: 'eve@velmora.example' };
  await expect(phone.ask(signInRoutes.checkEmail, unknown)).resolves.toMatchObject({
    matches: false,
  });
  await expect(
    phone.ask(signInRoutes.resetPassword, { ...unknown, otp: '123456', pass: 'changed2026' }),
  ).rejects.toMatchObject(EXPIRED);
  // Neither the refused request nor the questions about an unknown user may leave a mail behind.
  expect(await phone.mails()).toEqual([]);
});

it('lets a code live for ten minutes, or until the next one', async () => {
  const old = await newCode();
  const code = await newCode();
  // Two codes in a row can be equal, and then the old one would rightly be accepted, so it is
  // tried only when they differ.
  if (old !== code) await expect(reset(old)).rejects.toMatchObject(INCORRECT);
  // Counted from the second mail, this is 9.5 minutes with a life of ten. The wrong guess is
  // called incorrect, so the code still lives. The next wait brings it to 10.5 minutes, and even
  // the right code is refused.
  await phone.wait(CODE_LIFE_MS - 30_000);
  await expect(reset(otherThan(code))).rejects.toMatchObject(INCORRECT);
  await phone.wait(60_000);
  await expect(reset(code)).rejects.toMatchObject(EXPIRED);
});

it('gives up a code after three wrong tries, and soon mails no new ones', async () => {
  const code = await newCode();
  for (let guess = 0; guess < 3; guess++) {
    await expect(reset(otherThan(code))).rejects.toMatchObject(INCORRECT);
  }
  // Three wrong guesses have spent the code, so the right one no longer helps.
  await expect(reset(code)).rejects.toMatchObject(EXPIRED);

  const next = await newCode();
  // Two guesses leave this code one try. Together with the three before they make five failures,
  // after which the next request for a mail has to wait.
  for (let guess = 0; guess < 2; guess++) {
    await expect(reset(otherThan(next))).rejects.toMatchObject(INCORRECT);
  }
  await expect(request()).rejects.toMatchObject(refusal('tryAfter1Minutes', 429));
  // The wait holds back new mails, not the code that was mailed already.
  await expect(reset(next)).resolves.toMatchObject({ result: 1 });
  await phone.wait(61_000);
  await expect(request()).resolves.toMatchObject({ success: true });
});

describe('the address of an account', () => {
  // Signs in once and puts the same session into both requests, so a test passes just the address
  // and the code.
  const signedIn = async (userId: string) => {
    const { token } = await phone.signIn(userId, `${userId}2026`);
    const session = { userId, token };
    const purpose = { type: 'email', app: APP_NAMES.velmora };
    return {
      mail: (email: string) =>
        phone.ask(signInRoutes.sendEmailCode, { ...session, ...purpose, email }),
      verify: (email: string, otp: string) =>
        phone.ask(signInRoutes.verifyEmailCode, { ...session, email, otp }),
    };
  };

  it('is the one that the code went to', async () => {
    const bruno = await signedIn('bruno');
    await expect(bruno.mail('no address')).rejects.toMatchObject(refusal('invalidMail', 400));
    await bruno.mail('bruno@velmora.example');
    const code = await phone.code();
    // The code belongs to the address that it was mailed to, and the failed try with another one
    // doesn't spend it.
    await expect(bruno.verify('eve@velmora.example', code)).rejects.toMatchObject(EXPIRED);
    await expect(bruno.verify('bruno@velmora.example', code)).resolves.toMatchObject({ result: 1 });
    // Whoever can read the mails can set a new password, so a session alone changes nothing.
    await expect(bruno.mail('eve@velmora.example')).rejects.toMatchObject(
      refusal('Updated_mail', 409),
    );
  });

  it('belongs to one account alone, which only its owner hears', async () => {
    const bruno = await signedIn('bruno');
    // Asking for the mail succeeds even though the address is taken. The refusal comes after the
    // right code, which takes access to that mailbox.
    await bruno.mail(ALICE.email);
    await expect(bruno.verify(ALICE.email, await phone.code())).rejects.toMatchObject(
      refusal('email_taken', 409),
    );
  });

  it('cannot be confirmed with a code for a new password', async () => {
    // The code was mailed to the very address that is confirmed below, so its purpose alone makes
    // it fail.
    const code = await newCode();
    const alice = await signedIn('alice');
    await expect(alice.verify(ALICE.email, code)).rejects.toMatchObject(EXPIRED);
  });
});

it('changes a password only for whoever knows the old one, whatever strangers guess', async () => {
  const { token } = await phone.signIn('alice', 'alice2026');
  const change = (oldPass: string) =>
    phone.ask(signInRoutes.changePassword, {
      ...{ userId: 'alice', token, oldPass },
      pass: 'changed2026',
    });
  await expect(change('')).rejects.toMatchObject(refusal('wrong_old_pass'));
  // Failed sign-ins from elsewhere must not block the change, which has a session and the old
  // password.
  for (let guess = 0; guess < 5; guess++) await phone.signIn('alice', 'guess').catch(() => {});
  await expect(change('alice2026')).resolves.toMatchObject({ success: true });
  // Lets more than a minute pass, so that the failures no longer hold up the sign-in that checks
  // the new password.
  await phone.wait(61_000);
  await expect(phone.signIn('alice', 'changed2026')).resolves.toMatchObject({ success: true });
});
