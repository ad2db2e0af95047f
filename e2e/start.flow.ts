import type { Page } from '@playwright/test';
import type { Fault } from '../services/server/testControls';
import { expect, tell, test } from './flow';

const signIn = (page: Page) => page.getByTestId('signIn');

const breakServices = (page: Page, origin: string, faults: Record<string, Fault>) =>
  tell(page, origin, 'faults', faults);

test('a new phone starts into the sign-in, and its log tells nothing but how it updates', async ({
  page,
  app,
}) => {
  const lines: string[] = [];
  page.on('console', (line) => line.type() === 'log' && lines.push(line.text()));
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
  expect(lines).toEqual(['[update] onNextStart onAppStart']);
  // Else the database's engine would not run.
  expect(await page.evaluate(() => crossOriginIsolated)).toBe(true);
});

test('the language chosen last time counts, not that of the phone', async ({ page, app }) => {
  await page.addInitScript(() => localStorage.setItem('APP_LANGUAGE', 'es'));
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toHaveText(/iniciar sesión/i);
});

test('without a connection the app says so and closes', async ({ page, app }) => {
  await page.route('**/api/reachable', (request) => request.abort());
  await page.goto(`${app.origin}/app/`);
  await expect(page.getByText('No connection')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(signIn(page)).toBeHidden();
  await expect(page.getByRole('button')).toHaveCount(0);
});

test('a wrong clock is told in the language of the phone', async ({ browser, app }) => {
  const context = await browser.newContext({ locale: 'es-MX' });
  const page = await context.newPage();
  await tell(page, app.origin, 'clock', { now: Date.now() + 400_000 });
  await page.goto(`${app.origin}/app/`);
  await expect(page.getByRole('alertdialog')).toContainText('hora');
  await context.close();
});

test('services that fail or never answer do not hold the start', async ({ page, app }) => {
  await breakServices(page, app.origin, {
    '/api/settings/values': { status: 503 },
    '/api/version/check': { delay: 60_000 },
  });
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible({ timeout: 15_000 });
});

for (const choice of ['Later', 'Update']) {
  test(`an offered update holds the start until the user has chosen: ${choice}`, async ({
    page,
    app,
  }) => {
    await page.route('**/api/version/check', (request) =>
      request.fulfill({ json: { success: true, data: { updateVersion: true } } }),
    );
    await page.goto(`${app.origin}/app/`);
    await expect(page.getByText('New version is available. Please update!')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(signIn(page)).toBeHidden();
    await page.getByRole('button', { name: choice }).click();
    await expect(signIn(page)).toBeVisible();
  });
}

test('the first screen waits for nothing that later ones share', async ({ page, app }) => {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/__common-*.js', async (request) => {
    await held;
    await request.continue();
  });
  await page.goto(`${app.origin}/app/`, { waitUntil: 'commit' });
  // The picture that the page itself brings has an id; this one is drawn by the app.
  await expect(page.locator('#start')).toHaveCount(0);
  await expect(page.getByRole('img', { name: 'Velmora' })).toBeVisible();
  release();
  await expect(signIn(page)).toBeVisible();
});
