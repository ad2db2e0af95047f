import type { Page } from '@playwright/test';
import { TEST_ACCOUNTS } from '../services/demo/people';
import type { Message } from '../services/server/outbox';
import { expect } from './flow';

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

/** Shows once a user is signed in: the game, or the steps before it. */
export const game = (page: Page) => page.getByTestId('game');

/** The code in the last mail that the services sent. */
export async function mailedCode(page: Page, origin: string): Promise<string> {
  const answer = await page.request.get(`${origin}/test/outbox`);
  const [mail]: Message[] = await answer.json();
  return mail?.text.match(/\d{6}/)?.[0] ?? 'no code';
}
