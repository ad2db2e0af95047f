import type { Page } from '@playwright/test';
import { mainRoutes } from '@/api/contract/accountRoutes';
import { trelpingRoutes } from '@/api/contract/trelpingRoutes';
import { control, expect, loseAnswer, test } from './flow';
import { button, figureIn, openWallet, press, toast } from './page';
import { signInAs } from './people';

const record = (page: Page) => page.getByTestId('trelpingRow');
const sKova = (page: Page) => page.getByTestId('assetsKova').getByText('ϟ');
async function enterWallet(page: Page, origin: string): Promise<void> {
  await signInAs(page, origin, 'bruno');
  await press(page, 'Later');
  await openWallet(page);
}

/** Opens the list of assets with the balance of sKova. It is fetched by itself the first time. */
async function refreshSKova(page: Page, isFirst = false): Promise<number> {
  await press(page, 'Assets');
  if (!isFirst) await press(page, 'Refresh sKova');
  await expect(button(page, 'Refresh sKova')).toBeDisabled();
  return figureIn(sKova(page));
}

test('a first Trelping whose answer got lost is carried out once, and pays', async ({
  page,
  app,
}) => {
  await enterWallet(page, app.origin);
  const before = await refreshSKova(page, true);
  await press(page, 'Back');

  await press(page, 'Trelping');
  await expect(page.getByText('No data found')).toBeVisible();
  await loseAnswer(page, `**${trelpingRoutes.request.path}`);
  // Nor can the phone find out what has become of it.
  await page.route(`**${mainRoutes.accountInfo.path}`, (route) => route.abort(), { times: 1 });
  await press(page, 'Request Trelping');
  await expect(toast(page)).toContainText('network');
  await press(page, 'Request Trelping');
  await expect(record(page)).toContainText('Processing');
  await expect(button(page, 'Processing')).toBeDisabled();

  await control(page, app.origin, 'clock', { forward: 30_000 });
  await expect(record(page)).toContainText('ϟ');
  await expect(record(page)).toHaveCount(1);
  await expect(button(page, /^Trelping: /)).toBeDisabled();
  const paid = await figureIn(record(page).getByText('ϟ'));
  expect(paid).toBeGreaterThan(0);

  await press(page, 'Back');
  const after = await refreshSKova(page);
  // The list of assets shows no fractions.
  expect(Math.abs(after - before - paid)).toBeLessThan(1);
});

test('the back key leaves the page while the first list is still on its way', async ({
  page,
  app,
}) => {
  await enterWallet(page, app.origin);
  await page.route(`**${trelpingRoutes.list.path}`, () => {});
  await press(page, 'Trelping');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Tokenizing', { exact: true })).toBeVisible();
});
