import type { Page } from '@playwright/test';
import { control, expect, loseAnswer, test } from './flow';
import { button, press, toast } from './page';
import { signInAs, signInElsewhere } from './people';

const character = (page: Page, name: string) => page.getByRole('radio', { name });
const begin = (page: Page) => button(page, 'Start the game');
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
  await expect(toast(page)).toHaveText('Out of order.');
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
  await loseAnswer(page, '**/choose-user');
  await begin(page).click();
  await expect(toast(page)).toContainText('network');

  await character(page, 'Girl').click();
  await begin(page).click();
  await expect(toast(page)).toHaveText('You have chosen your character already.');
  await expect(home(page)).toBeVisible();
});

test('a game that could not be loaded opens by itself once the service is back', async ({
  page,
  app,
}) => {
  await control(page, app.origin, 'faults', { '/api/game/get-user': { status: 503 } });
  await signInAs(page, app.origin, 'alice');
  await expect(button(page, 'Try again')).toBeVisible();
  // The back key does nothing here.
  await page.keyboard.press('Escape');
  await control(page, app.origin, 'faults', {});
  await expect(home(page)).toBeVisible();
});

test('if the session has ended, the loading bar leads to the sign-in', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await expect(home(page)).toBeVisible();
  await signInElsewhere(page, app.origin, 'alice');
  await page.reload();
  await expect(page.getByText('Please login again')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByTestId('signIn')).toBeVisible();
});
