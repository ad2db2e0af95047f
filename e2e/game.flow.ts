import type { Page } from '@playwright/test';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { control, expect, test } from './flow';
import { passwordOf, signInAs } from './people';

const character = (page: Page, name: string) => page.getByRole('radio', { name });
const begin = (page: Page) => page.getByRole('button', { name: 'Start the game' });
const home = (page: Page) => page.getByRole('tab', { name: 'Home' });

test('a new player chooses a character, and can do so again after an error', async ({
  page,
  app,
}) => {
  let choices = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/choose-user') && request.method() === 'POST') choices += 1;
  });
  await signInAs(page, app.origin, 'carol');
  await expect(character(page, 'Girl')).not.toBeChecked();
  await expect(begin(page)).toBeHidden();

  await character(page, 'Boy').click();
  await control(page, app.origin, 'faults', { '/api/game/choose-user': { status: 503 } });
  await begin(page).click();
  await expect(page.getByRole('alert')).toHaveText('Out of order.');
  await expect(home(page)).toBeHidden();

  await control(page, app.origin, 'faults', {});
  await character(page, 'Girl').click();
  await expect(character(page, 'Girl')).toBeChecked();
  await expect(character(page, 'Boy')).not.toBeChecked();
  await begin(page).dblclick();
  await expect(home(page)).toBeVisible();
  expect(choices).toBe(2);

  await page.reload();
  await expect(home(page)).toBeVisible();
});

test('a choice counts even if its answer is lost, and can’t be changed', async ({ page, app }) => {
  await signInAs(page, app.origin, 'carol');
  await character(page, 'Boy').click();
  await page.route(
    '**/choose-user',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await begin(page).click();
  await expect(page.getByRole('alert')).toContainText('network');

  await character(page, 'Girl').click();
  await begin(page).click();
  await expect(page.getByRole('alert')).toHaveText('You have chosen your character already.');
  await expect(home(page)).toBeVisible();
});

test('a game that could not be loaded opens after one press on "Try again"', async ({
  page,
  app,
}) => {
  await control(page, app.origin, 'faults', { '/api/game/get-user': { status: 503 } });
  await signInAs(page, app.origin, 'alice');
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  // The back key does nothing here.
  await page.keyboard.press('Escape');
  await control(page, app.origin, 'faults', {});
  await again.click();
  await expect(home(page)).toBeVisible();
});

test('if the session has ended, the loading bar leads to the sign-in', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await expect(home(page)).toBeVisible();
  // The same user signs in on another phone.
  const data = { userId: 'alice', pass: passwordOf('alice'), fcmToken: '', appVersion: '' };
  await page.request.post(`${app.origin}${SERVICE_PATHS.main}/sign-in`, { data });

  await page.reload();
  await expect(page.getByText('Please login again')).toBeVisible();
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await expect(page.getByTestId('signIn')).toBeVisible();
});
