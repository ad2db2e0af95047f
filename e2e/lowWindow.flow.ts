import type { Page } from '@playwright/test';
import { ATTENDANCE, expect, test } from './flow';
import { button, openFromMenu, openWallet, press, tab } from './page';
import { signInAs } from './people';
import { expectInReach } from './reach';

// A phone of 360 × 560. Android's bars take 72 of its height.
test.use({ viewport: { width: 360, height: 488 } });

test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));

/** Looks at a page or window once this button of it shows. */
async function look(page: Page, name: string | RegExp): Promise<void> {
  await test.step(`all is in reach beside ${name}`, async () => {
    await expect(button(page, name).last()).toBeVisible();
    await expectInReach(page.locator('body'));
  });
}

/** Opens a window by a button, looks at it, and closes it again. */
async function lookInto(page: Page, opener: string | RegExp, name: string | RegExp = 'Close') {
  await press(page, opener);
  await look(page, name);
  await button(page, 'Close').last().click();
}

test('on a low window all buttons of the player’s home and the small menu are in reach', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await look(page, 'Upgrade your home');
  await lookInto(page, 'Upgrade your home', 'UPGRADE');
  await lookInto(page, 'About your rank');
  await lookInto(page, 'About your level');
  await lookInto(page, 'Raise your abilities', 'OK');

  await tab(page, 'View more').click();
  await expectInReach(page.getByRole('menu'));
  await page.getByRole('menuitem', { name: 'Activity' }).click();
  await look(page, 'START');
  await press(page, 'START');
  await look(page, 'CONFIRM');
  await press(page, 'CANCEL');
  await openFromMenu(page, 'Ranking');
  await look(page, 'Place Name Steps, Refresh the list');
  await openFromMenu(page, 'History');
  await look(page, /^Type .*Refresh the list$/);
  await openFromMenu(page, 'Profile');
  await look(page, 'Delete account');
});

test('on a low window all buttons of the reel and of a fight are in reach', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Spin').click();
  await look(page, 'SPIN');
  await press(page, 'Get more spins');
  await look(page, 'BUY SPINS');
  await press(page, 'BUY SPINS');
  await look(page, 'BUY');
  await press(page, 'Close');

  await tab(page, 'Fight').click();
  await look(page, 'FIGHT');
  await press(page, 'FIGHT');
  await look(page, 'CONFIRM');
  await press(page, 'CONFIRM');
  await look(page, 'Close');
});

test('on a low window all buttons of the inventory are in reach', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Inventory').click();
  await look(page, 'Beauty box');
  await press(page, 'Get energy');
  await look(page, 'BUY ENERGY');
  await lookInto(page, 'About Zibu');
  await press(page, 'BUY ENERGY');
  await look(page, 'BUY');
  await press(page, 'Close');
  await press(page, /^trousers, level/);
  await look(page, 'REPAIR');
  await press(page, 'UPGRADE');
  await look(page, 'CONFIRM');
  await press(page, 'CONFIRM');
  await look(page, 'Close');
});

test('on a low window all coins of the exchange are in reach', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  // The exchange offers bKova, the seventh coin, once this page knows that there is some.
  await openWallet(page, 'Assets');
  await expect(page.getByTestId('assetbKova')).toBeVisible();
  await press(page, 'Back', 'Exchange', 'FROM: sKova');
  await expect(page.getByRole('menuitem')).toHaveCount(7);
  await expectInReach(page.getByRole('menu'));
});

test('on a low window a new player reaches both characters and the start', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'carol');
  await page.getByRole('radio', { name: 'Girl' }).click();
  await look(page, 'Start the game');
});

test('on a low window the stamp for today is in sight', async ({ page, app }) => {
  await page.unroute(ATTENDANCE);
  await signInAs(page, app.origin, 'bruno');
  await press(page, 'Later', 'Open the main pages');
  await tab(page, 'Attendance').click();
  await expect(page.getByTestId('checkIn')).toBeInViewport({ ratio: 1 });
});

test('on a low window the terms of the verification can be accepted without a scroll', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'julia');
  await press(page, 'Open the main pages');
  await page.getByTestId('jewel5').click();
  await press(page, 'KYC Action');
  await expect(page.getByRole('checkbox')).toBeInViewport({ ratio: 1 });
  await page.getByRole('checkbox').click();
  await expect(button(page, 'Agree')).toBeEnabled();
});

test.describe('with greetings', () => {
  test.use({ hasGreetings: true });
  test('on a low window the welcome can be turned off, and the notices closed', async ({
    page,
    app,
  }) => {
    await signInAs(page, app.origin, 'alice');
    await look(page, 'Page 2');
    await press(page, 'Close');
    await expect(button(page, 'Page 2')).toBeHidden();
    await look(page, 'Close');
  });
});
