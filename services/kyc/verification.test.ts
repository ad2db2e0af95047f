/*
 * Runs the identity check from end to end: the app's own API client talks to a started server that
 * keeps its data in a new folder for each test. A test takes its users from `userOf`, acts through
 * their functions, passes verdicts with `decide`, and then compares the answers with what lies in
 * the user's photo folder. The order of calls within a test matters, since each step builds on the
 * state that the server kept from the one before.
 */
import { existsSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { kycRoutes } from '@/api/contract/kycRoutes';
import type { KycPhoto, KycUpload } from '@/api/kycApi';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { newFolder } from '../testing/newFolder';
import { type Started, startWithApi } from '../testing/testApi';
import { refusal } from '../testing/testPhone';
import { MAX_PHOTO_BYTES } from './photos';

/**
 * Months count from 0, so this is the first of June. The server starts with this time and `userOf`
 * makes one-time values for it, so both have to use the same constant.
 */
const NOON = Date.UTC(2026, 5, 1, 12);

let folder: string;
let started: Started;
beforeEach(async () => {
  folder = await newFolder();
  started = await startWithApi({ now: NOON, dataFile: join(folder, 'data.json') });
});
afterEach(() => started.server.close());

/**
 * Makes the least that `checkPhotos` takes for a JPEG: three right bytes, then zeros. The length
 * must be at least 3, or `set` throws. The type says JPEG whatever the first byte is, so a refusal
 * comes from the content.
 */
function photo(length = 100, firstByte = 0xff): KycPhoto {
  const content = new Uint8Array(length);
  content.set([firstByte, 0xd8, 0xff]);
  return { uri: URL.createObjectURL(new Blob([content])), type: 'image/jpeg', name: '1.jpg' };
}

async function userOf(userId: string) {
  const { kycApi } = started;
  const proven = {
    ...(await started.sessionOf(userId)),
    otpKey: oneTimeValue(userId, NOON),
  };
  // There is no back side here, as with a passport. `checkPhotos` skips a photo that is undefined,
  // so this set is accepted.
  const good = { action: photo(), selfie: photo(), front: photo() };
  return {
    proven,
    status: async () => (await kycApi.requestKycAction(proven)).data,
    // Replaces single photos or parts of the sign-in and keeps the rest valid, so a test breaks
    // one thing at a time. The photos are spread last, so any in `as` have no effect.
    upload: (photos: Partial<KycUpload['photos']> = {}, as: Partial<KycUpload> = {}) =>
      kycApi.requestKycUpload({ ...proven, ...as, photos: { ...good, ...photos } }),
    giveNumber: (specialKey: string) =>
      kycApi.sendIdentityNumber({ ...proven, specialKey, phone: 7, isPassport: false }),
    choosePassport: () => kycApi.sendIdentityNumber({ ...proven, isPassport: true }),
    profile: async () =>
      (await started.api.fetchAccountInfo(userId, proven.token)).data.data.profile,
    withdraw: () => kycApi.postKycDirectWithdraw(userId, proven.token),
    removeAccount: () =>
      started.api.deleteAccount(userId, proven.token, proven.otpKey, `${userId}2026`),
  };
}

/**
 * The reason is a place in `REFUSAL_REASONS`, counted from 1. `fetch` doesn't reject on an error
 * status, so a test that expects a refusal has to look at the status itself.
 */
const decide = (userId: string, verdict: 'accept' | 'refuse', reason = '') =>
  fetch(`${started.server.origin}/outbox/decide`, {
    method: 'POST',
    body: new URLSearchParams({ userId, verdict, reason }),
  });

const TAKEN = refusal('Another account has this identity number.', 409);

const lastMail = async () =>
  (await (await fetch(`${started.server.origin}/test/outbox`)).json())[0];

/**
 * `put` makes this folder and `remove` deletes it as a whole, so its existence tells whether the
 * server holds photos of the user.
 */
const shelf = (userId: string) => join(folder, 'photos', userId);

test('photos are kept until they are refused, and the user can send new ones', async () => {
  const julia = await userOf('julia');
  const start = await julia.status();
  expect(start).toMatchObject({ success: true, allowed: true, canStart: true, reason: null });
  // The pose is drawn at random only when the user has no verification yet. Asking again must not
  // change it, or a photo already taken would show the wrong one.
  expect((await julia.status()).action).toBe(start.action);

  await julia.upload({ back: photo() });
  // The answer was lost, so the phone sends the photos again.
  await julia.upload({ back: photo() });
  expect(await readdir(shelf('julia'))).toEqual([
    'action.jpg',
    'back.jpg',
    'front.jpg',
    'selfie.jpg',
  ]);
  expect(await julia.status()).toMatchObject({
    allowed: false,
    deniedMessage: 'Your photos are being checked.',
  });
  expect(await julia.profile()).toMatchObject({ isKycDirect: 1 });

  // The list has 14 reasons, so 15 finds none. `decide` throws before it closes the application,
  // and the photos stay.
  expect((await decide('julia', 'refuse', '15')).status).toBe(400);
  // Joined to the photo folder, this id leads back to that folder itself. Removing it would take
  // Julia's photos along.
  await decide('../photos', 'refuse', '11');
  expect(existsSync(shelf('julia'))).toBe(true);
  await decide('julia', 'refuse', '11');
  expect(existsSync(shelf('julia'))).toBe(false);
  expect((await lastMail()).text).toMatch('The photos are blurred');
  // The session goes on, whatever the result.
  expect(await julia.status()).toMatchObject({ allowed: true, reason: 11, action: start.action });
});

test('whoever is accepted is verified at once, and told by mail', async () => {
  const carol = await userOf('carol');
  // She has sent no photos yet, so this verdict must leave her unverified.
  await decide('carol', 'accept');
  expect((await carol.status()).allowed).toBe(true);

  // The number has to come before the upload: once photos are sent, a new number is checked but no
  // longer stored.
  await carol.giveNumber('11111111111');
  await carol.upload();
  await decide('carol', 'accept');
  const { data } = await started.api.fetchAccountInfo('carol', carol.proven.token);
  expect(data.data.profile).toMatchObject({ isNonKycUser: false, isKycDirect: 0 });
  expect(data.data.standing).toMatchObject({ verified: true });
  expect(await lastMail()).toMatchObject({
    to: 'carol@velmora.example',
    subject: 'Your identity is verified',
  });
  // Otherwise she would wait for a second result.
  await expect(carol.upload()).rejects.toMatchObject({ response: { status: 409 } });
  // Her number stays hers, whatever she chooses now: by it she could have a second account verified.
  await carol.choosePassport();
  const julia = await userOf('julia');
  // Accepting has deleted `submitted`, so it is Carol's verified account alone that still keeps
  // the number from others.
  await expect(julia.giveNumber('11111111111')).rejects.toMatchObject(TAKEN);
});

test('a photo that is none, too large or not sent by the user’s app is refused', async () => {
  const julia = await userOf('julia');
  const { token } = (await userOf('carol')).proven;
  await expect(julia.upload({ selfie: photo(100, 0x89) })).rejects.toMatchObject(
    refusal('This is no photo.', 400),
  );
  // One byte over the limit, with the right first bytes. The other photos are tiny, so the form as
  // a whole stays within `MAX_FORM_BYTES` and it is the photo's own limit that answers.
  await expect(julia.upload({ front: photo(MAX_PHOTO_BYTES + 1) })).rejects.toMatchObject(
    refusal('img_too_large', 413),
  );
  // Carol's token doesn't fit Julia's id, which gives 401. Below, the session is right and only
  // the one-time value is wrong, which gives 403.
  await expect(julia.upload({}, { token })).rejects.toMatchObject({ response: { status: 401 } });
  const wrong = { otpKey: 'wrong' };
  await expect(julia.upload({}, wrong)).rejects.toMatchObject({ response: { status: 403 } });
  // The photos are checked before they are stored and before `submitted` is set, so a refused
  // upload leaves no trace.
  expect(existsSync(shelf('julia'))).toBe(false);
  expect((await julia.status()).allowed).toBe(true);
});

test('only photos may be long, and only if a user sends them', async () => {
  const julia = await userOf('julia');
  // The photo of more than 12 MB above got as far as `checkPhotos`, while here 300,000 digits are
  // already too many.
  await expect(julia.giveNumber('1'.repeat(300_000))).rejects.toMatchObject({
    response: { status: 413 },
  });
  // What a stranger sends isn't even looked at.
  const address = started.server.origin + SERVICE_PATHS.kyc + kycRoutes.upload.path;
  expect((await fetch(address, { method: 'POST', body: 'no form' })).status).toBe(401);
});

test('an identity number belongs to one user, and photos go with a withdrawal or the account', async () => {
  const chidi = await userOf('chidi');
  await chidi.giveNumber('01234567890');
  // The user's own entry is skipped in the search, so repeating a number is no conflict.
  await chidi.giveNumber('01234567890');
  // Whoever has only typed the number keeps nobody else from it.
  const julia = await userOf('julia');
  await julia.giveNumber('01234567890');
  await chidi.upload();
  // Both have given the number, but Chidi was first to send photos. That is why an upload checks
  // the number once more.
  await expect(julia.upload()).rejects.toMatchObject(TAKEN);
  // This is answered with success but changes nothing while his photos are being checked, so the
  // number stays taken.
  await chidi.choosePassport();
  await expect(julia.giveNumber('01234567890')).rejects.toMatchObject(TAKEN);
  await expect(julia.giveNumber('01234567890')).rejects.toMatchObject(TAKEN);

  await chidi.withdraw();
  // The second withdrawal finds nothing submitted and just succeeds.
  await chidi.withdraw();
  expect(existsSync(shelf('chidi'))).toBe(false);
  expect(await chidi.status()).toMatchObject({ allowed: true, reason: 13 });

  // With a passport he leaves the number to others.
  await chidi.choosePassport();
  await chidi.upload();
  await julia.giveNumber('01234567890');
  await chidi.removeAccount();
  expect(existsSync(shelf('chidi'))).toBe(false);
});
