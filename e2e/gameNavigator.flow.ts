import type { Page } from '@playwright/test';
import { signInRoutes } from '@/api/contract/signInRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import type { RunningServer } from '../services/server/server';
import { expect, test } from './flow';
import { mainTab, passwordOf, signInAs, typeSignIn } from './people';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const inGame = (page: Page) => expect(tab(page, 'Home')).toBeVisible();

/** Opens the game on the bench, where a test can send actions to the store. */
async function enterGame(page: Page, { origin }: RunningServer): Promise<void> {
  await page.goto(`${origin}/app/#session`);
  await typeSignIn(page, 'alice', passwordOf('alice'));
  await inGame(page);
}

test('the menu opens the screens of the game, and a button the main pages', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await inGame(page);
  await tab(page, 'Inventory').click();
  await expect(page.getByRole('heading', { name: 'Inventory' })).toBeVisible();

  await tab(page, 'View more').click();
  await page.getByRole('menuitem', { name: 'Ranking' }).click();
  await expect(page.getByRole('heading', { name: 'Ranking' })).toBeVisible();
  await expect(page.getByRole('menu')).toBeHidden();

  const leaveMenu = [() => page.mouse.click(100, 100), () => page.keyboard.press('Escape')];
  for (const leave of leaveMenu) {
    await tab(page, 'View more').click();
    await leave();
    await expect(page.getByRole('menu')).toBeHidden();
    await expect(page.getByRole('heading', { name: 'Ranking' })).toBeVisible();
  }

  await tab(page, 'View more').click();
  await page.getByRole('menuitem', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Terms of use' }).click();
  await expect(page.getByRole('heading', { name: 'Your character' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Terms of use' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeInViewport();
  // Nobody leaves the game itself by the back key.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeInViewport();

  await tab(page, 'Home').click();
  const tabs = await page.getByRole('tablist').elementHandle();
  await page.getByRole('button', { name: 'Open the main pages' }).click();
  await expect(mainTab(page, 'Assets')).toBeVisible();
  await page.getByRole('button', { name: 'Back to the game' }).click();
  await expect(tab(page, 'Home')).toBeVisible();
  // The same game as before, not a second one above it.
  await expect(page.getByRole('tablist')).toHaveCount(1);
  expect(await tabs?.isVisible()).toBe(true);
});

test('when the game fails, the user can still open the main pages', async ({ page, bench }) => {
  await enterGame(page, bench);
  const activity = { id: 1, startTime: 5 };
  const answer = { status: 200, data: { success: true, message: '', data: { activity } } };
  const actions = [
    { type: 'SUCCESS_GET_ACTIVITIES', getApiGetActivities: answer },
    { type: 'SET_ACTIVITIES', data: 'not a list' },
  ];
  for (const action of actions) await page.evaluate(`send(${JSON.stringify(action)})`);
  await expect(page.getByText('contact admin')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(mainTab(page, 'Assets')).toBeVisible();

  await page.evaluate(`send({ type: 'SET_ACTIVITIES', data: [] })`);
  await page.getByRole('button', { name: 'Back to the game' }).click();
  await inGame(page);
});

test('if the session ends inside the game, a popup says so and opens the sign-in', async ({
  page,
  bench,
}) => {
  await enterGame(page, bench);

  // The same user signs in on another phone.
  const signIn = await page.request.post(
    `${bench.origin}${SERVICE_PATHS.main}${signInRoutes.signIn.path}`,
    { data: { userId: 'alice', pass: passwordOf('alice'), fcmToken: '', appVersion: '1.0.7' } },
  );
  expect(signIn.ok()).toBe(true);

  await page.evaluate(`send({ type: 'STATUS_POPUP', data: { type: 'SUCCESS' } })`);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await page.evaluate('askGame()');
  await expect(page.getByText('Please login again')).toBeVisible();
  await expect(page.getByText('NOTIFICATION')).toHaveCount(1);
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await expect(page.getByTestId('signIn')).toBeVisible();
});
