import { gameRoutes } from '@/api/contract/gameRoutes';
import { NO_SPINS_CODE } from '@/config/game/gameIds';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { expect, test } from './flow';
import { button, press } from './page';
import { signInAs } from './people';

test('a player without spins is led to the workout, and finds the way back', async ({
  page,
  app,
}) => {
  const noSpins = { success: false, code: NO_SPINS_CODE, message: 'You have no spins left.' };
  await page.route(`**${gameRoutes.spin.path}`, (route) =>
    route.fulfill({ status: 409, json: noSpins }),
  );
  await signInAs(page, app.origin, 'alice');
  const spin = page.getByRole('tab', { name: 'Spin' });
  await spin.click();
  await press(page, 'SPIN', 'CONFIRM');
  await expect(page.getByRole('heading', { name: 'Activity' })).toBeVisible();
  await expect(button(page, 'START')).toBeEnabled();

  await spin.click();
  await expect(page.getByRole('heading', { name: 'Spin' })).toBeVisible();
});

test('a link in a notice opens outside the app, which stays as it was', async ({ page, app }) => {
  const address = `${app.origin}/outbox`;
  const notice = {
    timestamp: Date.UTC(2026, 5, 8),
    title: 'News',
    content: `<p>Read <a href="${address}">all of it</a></p>`,
  };
  await page.route(`**${SERVICE_PATHS.notice}/**`, (route) =>
    route.fulfill({ json: { success: true, data: [notice] } }),
  );
  await signInAs(page, app.origin, 'alice');
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'all of it' }).click();
  expect((await opened).url()).toBe(address);
  await press(page, 'Close');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
