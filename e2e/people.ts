import type { Page } from '@playwright/test';
import { APP_NAMES, type SignInAnswer, signInRoutes } from '@/api/contract/signInRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { TEST_ACCOUNTS } from '../services/demo/credentials';
import type { Message } from '../services/state';
import { expect } from './flow';
import { button, press } from './page';

export type DemoUser = (typeof TEST_ACCOUNTS)[number]['userId'];

export const passwordOf = (userId: DemoUser): string =>
  TEST_ACCOUNTS.find((account) => account.userId === userId)?.password ?? '';

/** Signs in on the open sign-in page. */
export async function typeSignIn(page: Page, userId: string, password: string): Promise<void> {
  await page.getByTestId('signInId').fill(userId);
  await page.getByTestId('signInPassword').fill(password);
  await page.getByTestId('signIn').click();
}

/** Opens the app and signs a demo user in. */
export async function signInAs(page: Page, origin: string, userId: DemoUser): Promise<void> {
  await page.goto(`${origin}/app/`);
  await typeSignIn(page, userId, passwordOf(userId));
  await expect(page.getByTestId('signIn')).toBeHidden();
}

/**
 * Signs a demo user in on another phone, which ends every session before. Gives the token of the new
 * one.
 */
export async function signInElsewhere(page: Page, origin: string, userId: DemoUser) {
  const data = { userId, pass: passwordOf(userId), fcmToken: '', appVersion: '' };
  const path = SERVICE_PATHS.main + signInRoutes.signIn.path;
  const answer = await page.request.post(origin + path, { data });
  const { token }: SignInAnswer = await answer.json();
  return token;
}

/** Sets a new password on another phone, by a code that is mailed. */
export async function resetPasswordElsewhere(
  page: Page,
  origin: string,
  userId: DemoUser,
  pass: string,
): Promise<void> {
  const user = { userId, email: `${userId}@velmora.example` };
  const post = (path: string, data: object) =>
    page.request.post(origin + SERVICE_PATHS.main + path, { data });
  await post(signInRoutes.requestResetCode.path, { ...user, app: APP_NAMES.velmora });
  const otp = await mailedCode(page, origin);
  expect((await post(signInRoutes.resetPassword.path, { ...user, otp, pass })).ok()).toBe(true);
}

/** Chooses the character of a new player, who then enters the game. */
export async function chooseCharacter(page: Page): Promise<void> {
  await page.getByRole('radio', { name: 'Girl' }).click();
  await press(page, 'Start the game');
}

/** Shows once a user is signed in: the game, or the steps before it. */
export const game = (page: Page) => page.getByTestId('game');

/**
 * Ends the session on the bench. The key file on the phone signs the user in again by itself, often before
 * a flow could see the sign-in page.
 */
export async function endSessionAndReturn(page: Page): Promise<void> {
  const signedIn = page.waitForResponse(`**${SERVICE_PATHS.main}${signInRoutes.signIn.path}`);
  await page.evaluate('endSession()');
  await signedIn;
  await expect(game(page)).toBeVisible();
}

/** The code in the last mail that the services sent. */
export async function mailedCode(page: Page, origin: string): Promise<string> {
  const answer = await page.request.get(`${origin}/test/outbox`);
  const [mail]: Message[] = await answer.json();
  return mail?.text.match(/\d{6}/)?.[0] ?? 'no code';
}

/** Accepts the first document by reading it to its end, and the second by its checkbox. */
export async function agreeToTerms(page: Page, start: string): Promise<void> {
  await page.goto(start);
  await page.getByTestId('newAccount').click();
  const accept = button(page, 'Accept');
  await expect(accept).toBeDisabled();
  await page.getByText('16. Contact').scrollIntoViewIfNeeded();
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, 10_000);
  await accept.click();

  await expect(page.getByText('2. Your character')).toBeVisible();
  await expect(accept).toBeDisabled();
  await page.getByRole('checkbox').click();
  await accept.click();
}

/** The password of everybody who registers in a flow. */
export const NEW_PASSWORD = 'sunny2026';

/** Fills the form of the registration, except for its last button. */
export async function typeNewUser(page: Page, userId: string): Promise<void> {
  await page.getByTestId('registerId').fill(userId);
  await page.getByTestId('registerCheckId').click();
  await expect(page.getByText('V', { exact: true })).toBeVisible();
  await page.getByTestId('registerPassword').fill(NEW_PASSWORD);
  await page.getByTestId('registerPasswordAgain').fill(NEW_PASSWORD);
}

/** Gives a new user's account its e-mail address, by the code that is mailed to it. */
export async function confirmNewAddress(page: Page, origin: string): Promise<void> {
  await page.getByTestId('email').fill('new@velmora.example');
  await page.getByTestId('emailAgain').fill('new@velmora.example');
  await press(page, 'Send');
  await expect(page.getByTestId('emailCode')).toBeVisible();
  await page.getByTestId('emailCodeInput').fill(await mailedCode(page, origin));
  await press(page, 'Confirm');
  await expect(page.getByTestId('emailDone')).toBeVisible();
  await press(page, 'Confirm');
}
