import type { Page } from '@playwright/test';
import type { RunningServer } from '../services/server/server';
import { expect, test } from './flow';
import { mainTab, press, tab } from './page';
import { passwordOf, signInAs, signInElsewhere, typeSignIn } from './people';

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
  await press(page, 'Terms of use');
  await expect(page.getByRole('heading', { name: 'Your character' })).toBeVisible();
  await press(page, 'Back', 'Terms of use');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeInViewport();
  // Nobody leaves the game itself by the back key.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeInViewport();

  await tab(page, 'Home').click();
  const tabs = await page.getByRole('tablist').elementHandle();
  await press(page, 'Open the main pages');
  await expect(mainTab(page, 'Assets')).toBeVisible();
  await press(page, 'Back to the game');
  await expect(tab(page, 'Home')).toBeVisible();
  // The same game as before, not a second one above it.
  await expect(page.getByRole('tablist')).toHaveCount(1);
  expect(await tabs?.isVisible()).toBe(true);
});

test('when the game fails, the user can still open the main pages', async ({ page, bench }) => {
  await enterGame(page, bench);
  const activity = { id: 1, startTime: 5 };
  const answer = { status: 200, data: { success: true, message: '', data: { activity } } };
  const running = { type: 'SUCCESS_GET_ACTIVITIES', getApiGetActivities: answer };
  await page.evaluate(`send(${JSON.stringify(running)})`);
  // Again and again: with its own list, which the game may read at any moment, it would work.
  const timer = await page.evaluate(
    `setInterval(() => send({ type: 'SET_ACTIVITIES', data: 'not a list' }), 30)`,
  );
  await expect(page.getByText('contact admin')).toBeVisible();
  await press(page, 'Back');
  await expect(mainTab(page, 'Assets')).toBeVisible();

  await page.evaluate(`clearInterval(${timer}); send({ type: 'SET_ACTIVITIES', data: [] })`);
  await press(page, 'Back to the game');
  await inGame(page);
});

test('if the session ends inside the game, a popup says so and opens the sign-in', async ({
  page,
  bench,
}) => {
  await enterGame(page, bench);
  await signInElsewhere(page, bench.origin, 'alice');
  await page.evaluate(`send({ type: 'STATUS_POPUP', data: { type: 'SUCCESS' } })`);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await page.evaluate('askGame()');
  await expect(page.getByText('Please login again')).toBeVisible();
  await expect(page.getByText('NOTIFICATION')).toHaveCount(1);
  await press(page, 'CONFIRM');
  await expect(page.getByTestId('signIn')).toBeVisible();
});
