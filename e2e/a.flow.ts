/*
 * Checks that both servers show their page, and that the app's page is cross-origin isolated.
 */
import { expect, test } from './flow';

test('bench', async ({ page, bench, app }) => {
  await page.goto(`${bench.origin}/app/#hello`);
  await expect(page.getByText('hello')).toBeVisible();
  await page.goto(`${app.origin}/app/`);
  await expect(page.getByText('Velmora')).toBeVisible();
  expect(await page.evaluate(() => crossOriginIsolated)).toBe(true);
});
