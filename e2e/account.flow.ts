/*
 * Walks through the account pages in a browser: registering an e-mail address with a mailed code,
 * changing the password, and the password prompt. Tests with `app` sign in as a user who is then
 * asked for an address. Those with `bench` open a test page that has a button for each screen.
 * `control` moves the server's clock or delays its answers, and `mailedCode` fetches the code that
 * a test has made the server send before.
 */
import type { Page } from '@playwright/test';
import type { RunningServer } from '../services/server/server';
import { control, expect, loseAnswer, storeBeforeStart, test } from './flow';
import { button, press, toast } from './page';
import { type DemoUser, game, mailedCode, passwordOf, signInAs, signInElsewhere } from './people';

/** Restarts the app with a stored user who has no e-mail address. */
async function startWithoutAddress(page: Page, app: RunningServer): Promise<void> {
  await signInAs(page, app.origin, 'bruno');
  // This page shows that the sign-in is complete. An earlier reload could cut it off and leave no
  // stored user to start with.
  await expect(page.getByTestId('emailEntry')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('emailEntry')).toBeVisible();
}

async function typeAddress(page: Page, email: string): Promise<void> {
  await page.getByTestId('email').fill(email);
  await page.getByTestId('emailAgain').fill(email);
}

/**
 * Fits only while no password is asked for. Once the prompt appears, as it does later in the test
 * of a late code, the code page does not open by `Send` alone.
 */
async function sendCode(page: Page, email: string): Promise<void> {
  await typeAddress(page, email);
  await press(page, 'Send');
  await expect(page.getByTestId('emailCode')).toBeVisible();
}

async function typeCode(page: Page, code: string): Promise<void> {
  await page.getByTestId('emailCodeInput').fill(code);
  await press(page, 'Confirm');
}

test('a user without an e-mail address is asked for one at each start, and can skip it', async ({
  page,
  app,
}) => {
  await startWithoutAddress(page, app);
  await press(page, 'Later');
  await expect(game(page)).toBeVisible();

  // Only the loading picture is behind this page, so Back skips it too.
  await page.reload();
  await expect(page.getByTestId('emailEntry')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(game(page)).toBeVisible();

  // The same while the page is still loading.
  const asked = page.waitForRequest('**/AccountStack-*.js');
  // The handler neither answers nor aborts, so the code of the account pages stays on its way and
  // the app keeps loading.
  await page.route('**/AccountStack-*.js', () => {});
  await page.reload();
  // Escape has to come after the app has asked for that code, or it would test an earlier moment
  // of the start.
  await asked;
  await page.keyboard.press('Escape');
  await expect(game(page)).toBeVisible();
});

/**
 * Each way ends on the address page with bruno signed in, and gets a test of its own below.
 */
const waysToTheAddress = {
  'after a restart': startWithoutAddress,
  'right after signing in': (page: Page, { origin }: RunningServer) =>
    signInAs(page, origin, 'bruno'),
};

for (const [when, open] of Object.entries(waysToTheAddress)) {
  test(`a session that ended before the address was sent, ${when}, leads to the sign-in`, async ({
    page,
    app,
  }) => {
    await open(page, app);
    // The newer sign-in ends the session that the page still holds, so the server refuses the
    // address sent next.
    await signInElsewhere(page, app.origin, 'bruno');
    await typeAddress(page, 'bruno@velmora.example');
    await press(page, 'Send', 'Ok');
    // The user's id is already filled in, so only the password is left to type.
    await expect(page.getByTestId('signInId')).toHaveValue('bruno');
  });
}

test('an address is registered by typing the mailed code in time', async ({ page, app }) => {
  await startWithoutAddress(page, app);
  await sendCode(page, 'alice@velmora.example');
  await typeCode(page, '000000');
  await expect(toast(page)).toHaveText('Incorrect verification code');
  // A refused code is cleared, so the next one is typed into an empty field.
  await expect(page.getByTestId('emailCodeInput')).toHaveValue('');

  const late = await mailedCode(page, app.origin);
  // 601 seconds are one more than ten minutes, so the code just fetched is too old. Only the
  // server's clock moves; the browser keeps the real time.
  await control(page, app.origin, 'clock', { now: Date.now() + 601_000 });
  await typeCode(page, late);
  await expect(toast(page)).toHaveText('Verification code has expired');

  // By now somebody else may hold the phone.
  await press(page, 'Back');
  await typeAddress(page, 'bruno@velmora.example');
  // Waits until the prompt has closed, whether the password was right or not. Otherwise the next
  // call could fill in the old prompt instead of a new one.
  const sendWith = async (password: string) => {
    await press(page, 'Send');
    const prompt = page.getByTestId('passwordPrompt');
    await prompt.fill(password);
    await press(page, 'Confirm');
    await expect(prompt).toBeHidden();
  };
  await sendWith('guess2026');
  await expect(toast(page)).toHaveText('Please enter your password correctly');
  await sendWith(passwordOf('bruno'));
  await expect(page.getByTestId('emailCode')).toBeVisible();
  await typeCode(page, await mailedCode(page, app.origin));
  await expect(toast(page)).toHaveText('Success');
  await expect(page.getByTestId('emailDone')).toBeVisible();
  // Escape does not take the user off this page: `Confirm` is still there to be pressed.
  await page.keyboard.press('Escape');
  await press(page, 'Confirm');
  await expect(game(page)).toBeVisible();

  // Brings the server back to the real time, which the browser has had all along, before the app
  // starts again. With an address registered, the start leads straight to the game.
  await control(page, app.origin, 'clock', { now: Date.now() });
  await page.reload();
  await expect(game(page)).toBeVisible();
});

test('after a lost answer the same address and the same code can be sent again', async ({
  page,
  app,
}) => {
  await startWithoutAddress(page, app);
  // The server carries the request out and only its answer is lost. The second `Send` therefore
  // repeats a request that has already been fulfilled, and must still open the code page.
  await loseAnswer(page, '**/email/code');
  await typeAddress(page, 'bruno@velmora.example');
  await press(page, 'Send');
  await expect(toast(page)).toHaveText('Please check time or network in your device');
  await press(page, 'Send');
  await expect(page.getByTestId('emailCode')).toBeVisible();
  // The message about the network must not stay once the repetition has worked.
  await expect(toast(page)).toBeHidden();

  await loseAnswer(page, '**/email/verify');
  await typeCode(page, await mailedCode(page, app.origin));
  await expect(toast(page)).toHaveText('Please check time or network in your device');
  // Nothing is typed again: unlike a refused code, one whose answer got lost stays in its field.
  await press(page, 'Confirm');
  await expect(page.getByTestId('emailDone')).toBeVisible();
});

test('a code counts even if it is accepted after the user has left its page', async ({
  page,
  app,
}) => {
  await startWithoutAddress(page, app);
  await sendCode(page, 'bruno@velmora.example');
  // Three seconds leave enough time to press `Back` while the server is still checking the code.
  await control(page, app.origin, 'faults', { '/api/main/email/verify': { delay: 3000 } });
  await typeCode(page, await mailedCode(page, app.origin));
  await press(page, 'Back');
  await expect(page.getByTestId('emailEntry')).toBeVisible();
  // No press leads here from the entry page. The late answer alone replaces it with the page that
  // reports success.
  await expect(page.getByTestId('emailDone')).toBeVisible();
  await press(page, 'Confirm');
  await expect(game(page)).toBeVisible();
});

/** Opens a test page for a signed-in user, with a button for each account screen. */
async function openTools(page: Page, { origin }: RunningServer, userId: DemoUser): Promise<void> {
  // The token comes from a sign-in outside of the page and is handed over in the URL, so the
  // sign-in page is not needed.
  const token = await signInElsewhere(page, origin, userId);
  await page.goto(`${origin}/app/?userId=${userId}&token=${token}#account`);
}

test('the code page does not open if the user has left meanwhile', async ({ page, bench }) => {
  await openTools(page, bench, 'bruno');
  await press(page, 'Email');
  // Set only after the page is open, and only for this route, so nothing but the request for the
  // code is slow.
  await control(page, bench.origin, 'faults', { '/api/main/email/code': { delay: 3000 } });
  const answer = page.waitForResponse('**/email/code');
  await typeAddress(page, 'bruno@velmora.example');
  await press(page, 'Send', 'Later');
  await answer;
  // When the answer arrives, the app may still need a moment to react to it. Opening the prompt
  // and waiting for its focus gives it that time; without this the count of 0 could be true merely
  // because it was taken too early.
  await press(page, 'Ask');
  await expect(page.getByTestId('passwordPrompt')).toBeFocused();
  await expect(page.getByTestId('emailCode')).toHaveCount(0);
});

test('after registering an address the user is back on the page before', async ({
  page,
  bench,
}) => {
  await openTools(page, bench, 'bruno');
  await press(page, 'Email');
  await sendCode(page, 'bruno@velmora.example');
  await typeCode(page, await mailedCode(page, bench.origin));
  await expect(page.getByTestId('emailDone')).toBeVisible();
  await press(page, 'Confirm');
  // This button belongs to the test page, so the account pages have closed.
  await expect(button(page, 'Ask')).toBeVisible();
});

test('a user who knows the old password can change it', async ({ page, bench }) => {
  // Must come before `openTools`, which loads the page: the app finds the value in its storage
  // when it starts.
  await storeBeforeStart(page, 'PASSWORD_SET_FLAG', 'true');
  await openTools(page, bench, 'alice');
  await press(page, 'Password');

  await page.getByTestId('oldPassword').fill('wrong2026');
  // The space is dropped: `better2026`, typed without one below, counts as the same password.
  await page.getByTestId('newPassword').fill('better 2026');
  await page.getByTestId('newPasswordAgain').fill('better2027');
  await page.getByTestId('newPasswordAgain').blur();
  await expect(page.getByText('Password does not match')).toBeVisible();
  await page.getByTestId('newPasswordAgain').fill('better2026');
  await press(page, 'Update');
  await expect(toast(page)).toHaveText('Incorrect old password.');
  // Also after the user has only looked at the refused password, and left it as it is.
  await page.getByTestId('oldPassword').focus();
  await page.getByTestId('oldPassword').blur();
  // The two marks belong to the new password and its repetition. A third would mean that the
  // refused old password passes as verified again.
  await expect(page.getByRole('img', { name: 'Verified' })).toHaveCount(2);

  // Counting starts after the refused attempt, so only requests of the double click are included.
  let requests = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/password/change')) requests += 1;
  });
  // Spaces around the old password do no harm.
  await page.getByTestId('oldPassword').fill(` ${passwordOf('alice')} `);
  await button(page, 'Update').dblclick();
  await expect(toast(page)).toHaveText('Set password successfully!');
  await expect(page.getByTestId('passwordForm')).toBeHidden();
  await expect(button(page, 'Ask')).toBeVisible();
  // Checked only after the form has closed, when a second request from the double click would have
  // been sent too.
  expect(requests).toBe(1);
});

test('a password prompt opens without what was typed into the last one', async ({
  page,
  bench,
}) => {
  await openTools(page, bench, 'alice');
  await press(page, 'Ask');
  await expect(page.getByTestId('passwordPrompt')).toBeFocused();
  await page.keyboard.type('secret12');
  await press(page, 'Cancel');
  await expect(page.getByTestId('passwordPrompt')).toBeHidden();

  await press(page, 'Ask');
  await expect(page.getByTestId('passwordPrompt')).toHaveValue('');
  await press(page, 'Confirm');
  await expect(page.getByText('Please enter your password!')).toBeVisible();
  // The prompt hands the password over without its space, and the double click confirms it only
  // once.
  await page.getByTestId('passwordPrompt').fill('other 123');
  await button(page, 'Confirm').dblclick();
  await expect(page.getByTestId('given')).toHaveText('other123');
});
