import type { Page } from '@playwright/test';
import { demoKeys } from '../services/demo/credentials';
import { storedTexts } from './browser';
import { expect, loseAnswer, test } from './flow';
import { openFromMenu, press, toast } from './page';
import {
  endSessionAndReturn,
  game,
  mailedCode,
  passwordOf,
  resetPasswordElsewhere,
  signInAs,
  typeSignIn,
} from './people';

/** Signs alice in on the bench, where a flow can end her session. */
async function openBench(page: Page, origin: string): Promise<void> {
  await page.goto(`${origin}/app/#session`);
  await typeSignIn(page, 'alice', passwordOf('alice'));
  await expect(game(page)).toBeVisible();
}

const storeKeyFile = (page: Page) =>
  page.evaluate(`saveKeyFile(${JSON.stringify({ account: 'alice', ...demoKeys('alice') })})`);

test('a wrong password is refused, the right one opens the app, also after a restart', async ({
  page,
  app,
}) => {
  await page.goto(`${app.origin}/app/`);
  await typeSignIn(page, 'alice', 'wrong2026');
  await expect(toast(page)).toHaveText('Incorrect login infor');
  // The ID is still there, and Enter sends the form too.
  await expect(page.getByTestId('signInId')).toHaveValue('alice');
  await page.getByTestId('signInPassword').fill(passwordOf('alice'));
  await page.getByTestId('signInPassword').press('Enter');
  await expect(game(page)).toBeVisible();

  await page.reload();
  await expect(game(page)).toBeVisible();
});

test('a double press signs in once', async ({ page, app }) => {
  let requests = 0;
  await page.route('**/sign-in', (route) => {
    requests += 1;
    return route.continue();
  });
  await page.goto(`${app.origin}/app/`);
  await page.getByTestId('signInId').fill('alice');
  await page.getByTestId('signInPassword').fill(passwordOf('alice'));
  await page.getByTestId('signIn').dblclick();
  await expect(game(page)).toBeVisible();
  expect(requests).toBe(1);
});

test('a forgotten password can be replaced by a new one', async ({ page, app }) => {
  await page.goto(`${app.origin}/app/`);
  await page.getByTestId('signInPassword').fill('guess2026');
  await page.getByRole('link', { name: 'Find Password' }).click();
  await page.getByTestId('findPasswordId').fill('alice');
  await page.getByTestId('findPasswordEmail').fill('bob@velmora.example');
  await page.getByTestId('findPasswordEmail').press('Enter');
  await expect(toast(page)).toHaveText('Wrong user Id or email');
  await page.getByTestId('findPasswordEmail').fill('alice@velmora.example');
  await page.getByTestId('findPasswordEmail').press('Enter');

  await expect(page.getByTestId('resetPassword')).toBeVisible();
  await expect(toast(page)).toBeHidden();
  await page.getByTestId('resetNewPassword').fill('better2026');
  await page.getByTestId('resetNewPassword').press('Enter');
  await page.getByTestId('resetNewPasswordAgain').fill('better2026');
  await page.getByTestId('resetNewPasswordAgain').press('Enter');

  const codeInput = page.getByTestId('resetCodeInput');
  await codeInput.fill('000000');
  await press(page, 'Confirm');
  await expect(toast(page)).toHaveText('Incorrect verification code');
  await expect(codeInput).toHaveValue('');
  await loseAnswer(page, '**/password/reset');
  await codeInput.fill(await mailedCode(page, app.origin));
  await press(page, 'Confirm');
  await expect(toast(page)).toHaveText('Please check time or network in your device');
  await press(page, 'Confirm');

  await expect(page.getByTestId('signInPassword')).toHaveValue('');
  await typeSignIn(page, 'alice', 'better2026');
  await expect(game(page)).toBeVisible();
});

for (const [place, open] of [
  ['the profile', (page: Page) => press(page, 'Open the main pages', 'View more', 'Profile')],
  ['the game', (page: Page) => openFromMenu(page, 'Profile')],
] as const) {
  test(`who is signed in can replace a forgotten password too, from ${place}`, async ({
    page,
    app,
  }) => {
    await signInAs(page, app.origin, 'alice');
    await open(page);
    await press(page, 'Password');
    await page.getByRole('link', { name: 'Find Password' }).click();
    await page.getByTestId('findPasswordEmail').fill('alice@velmora.example');
    await page.getByTestId('findPasswordEmail').press('Enter');
    await page.getByTestId('resetNewPassword').fill('better2026');
    await page.getByTestId('resetNewPasswordAgain').fill('better2026');
    await page.getByTestId('resetNewPasswordAgain').press('Enter');
    await expect(page.getByTestId('resetCode')).toBeVisible();
    await page.getByTestId('resetCodeInput').fill(await mailedCode(page, app.origin));
    await press(page, 'Confirm');
    await page.getByTestId('signInPassword').fill('better2026');
    await page.getByTestId('signIn').click();
    await expect(game(page)).toBeVisible();
  });
}

test('after the end of a session the key file signs the user in again', async ({ page, bench }) => {
  await openBench(page, bench.origin);
  await page.evaluate('endSession()');
  // Without a key file the user has to type, but only the password.
  await expect(page.getByTestId('signInId')).toHaveValue('alice');
  await expect(page.getByTestId('signInId')).not.toBeEditable();
  await page.getByTestId('signInPassword').fill(passwordOf('alice'));
  await page.getByTestId('signIn').click();
  await expect(game(page)).toBeVisible();

  await storeKeyFile(page);
  await endSessionAndReturn(page);
});

test('a new password shuts out whoever has found the phone, and its owner gets new keys', async ({
  page,
  bench,
}) => {
  await openBench(page, bench.origin);
  await storeKeyFile(page);
  await press(page, 'Open the main pages', 'View more', 'Profile');

  await resetPasswordElsewhere(page, bench.origin, 'alice', 'better2026');
  await press(page, 'Update');
  await expect(page.getByText('This token is not valid')).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByText(/this phone no longer signs you in by itself/)).toBeVisible();
  await page.getByTestId('signInPassword').fill('better2026');
  await page.getByTestId('signIn').click();
  await expect(game(page)).toBeVisible();

  await press(page, 'Open the main pages', 'View more', 'Profile');
  const note = page.getByText(/your private key no longer signs you in/);
  await expect(note).toBeVisible();
  await press(page, 'New key file', 'Confirm');
  await page.getByTestId('passwordPrompt').fill('better2026');
  await press(page, 'Submit', 'Close');
  await expect(note).toBeHidden();
  await endSessionAndReturn(page);
});

test('the user can sign in by password while the key file’s sign-in gets no answer', async ({
  page,
  bench,
}) => {
  await openBench(page, bench.origin);
  await storeKeyFile(page);

  const asked = page.waitForRequest('**/sign-in');
  await page.route('**/sign-in', () => {}, { times: 1 });
  await page.evaluate('endSession()');
  await asked;
  await page.getByTestId('signInPassword').fill(passwordOf('alice'));
  await page.getByTestId('signIn').click();
  // The request without an answer would end after 30 s.
  await expect(game(page)).toBeVisible({ timeout: 20_000 });
});

test('somebody else can sign in after the end of a session', async ({ page, bench }) => {
  await openBench(page, bench.origin);
  await page.evaluate('endSession()');
  await expect(page.getByTestId('signInId')).toHaveValue('alice');
  await expect(page.getByTestId('newAccount')).toBeHidden();

  await press(page, 'Change');
  await expect(page.getByTestId('signInId')).toHaveValue('');
  await expect(page.getByTestId('newAccount')).toBeVisible();
  // Until somebody else has signed in, the phone keeps what it has stored.
  await page.reload();
  await expect(game(page)).toBeVisible();

  await page.evaluate('endSession()');
  await press(page, 'Change');
  await page.getByRole('link', { name: 'Find Password' }).click();
  await expect(page.getByTestId('findPasswordId')).toHaveValue('');
  await page.keyboard.press('Escape');
  await typeSignIn(page, 'carol', passwordOf('carol'));
  await expect(game(page)).toBeVisible();
});

test('a sign-in removes the data of the last user', async ({ page, app }) => {
  await signInAs(page, app.origin, 'bruno');
  // Bruno has no e-mail address. He is asked for one, and goes back to the sign-in.
  await expect(page.getByTestId('emailEntry')).toBeVisible();
  expect(await storedTexts(page)).toContain('bruno');
  await page.keyboard.press('Escape');
  // Carol may have forgotten her password.
  await page.getByRole('link', { name: 'Find Password' }).click();
  await expect(page.getByTestId('findPasswordId')).toHaveValue('');
  await page.keyboard.press('Escape');
  await typeSignIn(page, 'carol', passwordOf('carol'));
  await expect(game(page)).toBeVisible();
  expect(await storedTexts(page)).not.toContain('bruno');

  await page.reload();
  await expect(game(page)).toBeVisible();
});
