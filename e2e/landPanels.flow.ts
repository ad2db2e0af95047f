import type { Page } from '@playwright/test';
import { gameLandsRoute, landRoutes } from '@/api/contract/landRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { FAILURES, type Failure } from './failures';
import { expect, loseAnswer, test } from './flow';
import { numberOn, openTiles, seeTiles, selectTile, tileFromStart } from './land';
import { button, mainTab, press, toast } from './page';
import { signInAs } from './people';

const OFFLINE = 'Please check time or network in your device';

const lands = (page: Page) => page.getByTestId('myLandRow');

/** Opens the map of a signed-in user, and unfolds the menu. */
async function openMenu(page: Page): Promise<void> {
  await press(page, 'Open the main pages');
  await mainTab(page, 'Land').click();
  await page.getByTestId('landMenu').click();
}

test('the user’s land is listed with its certificates, and a failed refresh keeps the list', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openMenu(page);
  await press(page, 'Land');
  await expect(lands(page)).toHaveCount(3);
  await expect(page.getByText('(3 tiles, 10 shares)')).toBeVisible();

  const path = `**${SERVICE_PATHS.land}${landRoutes.myLands.path}`;
  const failures: Failure[] = ['gets no answer', 'meets a service that is down'];
  for (const failure of failures) {
    await page.route(path, FAILURES[failure], { times: 1 });
    await press(page, 'Refresh the list of your land');
    await expect(toast(page)).toBeVisible();
    await expect(lands(page)).toHaveCount(3);
    await expect(toast(page)).toBeHidden();
  }

  await button(page, /^Certificate/)
    .first()
    .click();
  await expect(page.getByText('Latitude: 37.1603165467')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(lands(page)).toHaveCount(3);
  await page.keyboard.press('Escape');
  await expect(lands(page)).toHaveCount(0);
  await expect(page.getByTestId('landMenu')).toBeVisible();
});

test('the map’s settings show on it at once, and again after a restart', async ({ page, app }) => {
  // They have 2880 and 4081 free shares.
  const [some, many] = [tileFromStart(0, -1), tileFromStart(0, -2)];
  const filter = page.getByTestId('numberFilter');
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await seeTiles(page);
  const numbers = async () => [await numberOn(page, some), await numberOn(page, many)];
  await expect.poll(numbers).toEqual(['green', 'green']);

  await press(page, 'View more', 'Settings');
  await page.getByRole('radio', { name: 'Colour 19' }).click();
  await press(page, 'View filter: Less');
  await button(page, 'View filter: Less').hover();
  await page.mouse.down();
  await expect.poll(async () => Number(await filter.innerText())).toBeLessThan(4080);
  await page.mouse.up();
  const most = Number(await filter.innerText());
  await press(page, 'Close');
  await expect(filter).toBeHidden();
  await expect.poll(numbers).toEqual(['orange', 'none']);

  await page.reload();
  await openTiles(page);
  await expect.poll(numbers).toEqual(['orange', 'none']);
  await press(page, 'View more', 'Settings');
  await expect(filter).toHaveText(String(most));
});

test('lbKova that was paid for land is in its history', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await selectTile(page, tileFromStart(-2, -2));
  await press(page, 'Purchase, Premium');
  await page.getByTestId('quantity').fill('2');
  await press(page, 'BUY', 'Confirm', 'OK');

  await press(page, 'View more', 'History: lbKova');
  await expect(page.getByTestId('transactionRow')).toContainText('-16,000ϟ');
});

test('the game lists the player’s lands, and asks again after a lost answer', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await loseAnswer(page, `**${SERVICE_PATHS.game}${gameLandsRoute.path}`);
  await press(page, /Kova/);
  await expect(toast(page)).toContainText(OFFLINE);
  await press(page, 'Try again');
  await expect(page.getByTestId('gameLandRow')).toHaveCount(3);

  await button(page, /^Certificate/)
    .first()
    .click();
  await expect(page.getByText('37.1603° N, 127.2656° E')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('gameLandRow')).toHaveCount(3);
  await press(page, 'Close');
  await expect(button(page, /Kova/)).toBeVisible();
});
