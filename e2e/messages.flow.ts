import type { Page } from '@playwright/test';
import type {} from './bench/Tabs';
import { expect, test } from './flow';

const tab = (page: Page, name: string) => page.getByRole('button', { name });
const picture = (page: Page, name: string) => tab(page, name).locator('img').locator('..');
const toast = (page: Page) => page.getByRole('alert');

test('the tab bar dims and refuses what needs a verified identity', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#tabs`);
  await expect(picture(page, 'Assets')).toHaveCSS('opacity', '1');
  for (const name of ['Invited List', 'Land', 'Attendance']) {
    await expect(picture(page, name)).toHaveCSS('opacity', '0.3');
    await tab(page, name).click();
    await expect(toast(page)).toHaveText('Verify your identity to open this page.');
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'false');
  }
  // The toast lets every touch beside it through.
  await tab(page, 'Assets').click();
  await expect(page.getByText('The wallet is on its way.')).toBeVisible();

  await page.goto(`${bench.origin}/app/?verified#tabs`);
  await tab(page, 'Land').click();
  await expect(page.getByText('The land map is on its way.')).toBeVisible();
});

test('a popup lies above the toast, and only its buttons close it', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#tabs`);
  await expect(tab(page, 'Assets')).toBeVisible();
  await page.evaluate(() => say.toast('behind'));
  const place = await toast(page).boundingBox();
  await page.evaluate(() => say.question());
  const question = page.getByText('Do you want to exchange');
  await expect(question).toBeVisible();

  const isCovered = ({ x, y }: { x: number; y: number }) =>
    document.elementFromPoint(x + 5, y + 5)?.closest('[role=alert]') === null;
  expect(await page.evaluate(isCovered, place ?? { x: 0, y: 0 })).toBe(true);

  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(toast(page)).toHaveText('Exchanged');
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(question).toBeHidden();
});
