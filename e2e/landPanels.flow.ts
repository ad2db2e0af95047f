import type { Page } from '@playwright/test';
import { gameLandsRoute, landRoutes } from '@/api/contract/landRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { FAILURES, type Failure } from './failures';
import { expect, loseAnswer, test } from './flow';
import { signInAs } from './people';

const OFFLINE = 'Please check time or network in your device';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const toast = (page: Page) => page.getByRole('alert');
const lands = (page: Page) => page.getByTestId('myLandRow');

/** Opens the map of a signed-in user, and unfolds the menu. */
async function openMenu(page: Page): Promise<void> {
  await press(page, 'Open the main pages');
  await press(page, 'Land');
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

test('the map’s settings are there again after a restart', async ({ page, app }) => {
  const gold = page.getByRole('radio', { name: 'Colour 19' });
  const filter = page.getByTestId('numberFilter');
  await signInAs(page, app.origin, 'alice');
  await openMenu(page);
  await press(page, 'Settings');
  await gold.click();
  await press(page, 'View filter: less');
  await expect(filter).toHaveText('4085');
  await button(page, 'View filter: less').click({ delay: 1500 });
  const chosen = Number(await filter.innerText());
  expect(chosen).toBeLessThan(4080);
  await page.getByRole('switch', { name: 'Icon names' }).click();
  await press(page, 'Close');
  await expect(button(page, 'Settings')).toHaveText('');

  await page.reload();
  await openMenu(page);
  await expect(button(page, 'Settings')).toHaveText('');
  await press(page, 'Settings');
  await expect(gold).toBeChecked();
  await expect(filter).toHaveText(String(chosen));
});

test('the game lists the player’s lands, and asks again after a lost answer', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await loseAnswer(page, `**${SERVICE_PATHS.game}${gameLandsRoute.path}`);
  await press(page, /^Kova/);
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
  await expect(button(page, /^Kova/)).toBeVisible();
});
