import type { Page } from '@playwright/test';
import { crash, openBrowser } from './browser';
import { expect, skipGreetings, test } from './flow';
import { openWallet, press } from './page';
import { game, passwordOf, signInAs } from './people';
import { send } from './transfer';

async function openTransfers(page: Page): Promise<void> {
  await openWallet(page, 'sKova');
}

test('after a crash in the middle of a payment, the app knows of it and does not pay again', async ({
  app,
}, testInfo) => {
  const before = await openBrowser(testInfo);
  const page = await before.newPage();
  await skipGreetings(page);
  await signInAs(page, app.origin, 'alice');
  await openTransfers(page);
  const crashed = before.waitForEvent('close');
  await page.route('**/sKova/transfer', async (route) => {
    await route.fetch();
    await crash(before);
  });
  await send(page, 'bruno', '5', passwordOf('alice'), 'Tea').catch(() => undefined);
  await crashed;

  const after = await openBrowser(testInfo);
  const next = await after.newPage();
  await skipGreetings(next);
  await next.goto(`${app.origin}/app/`);
  await expect(next.getByText('The transaction has been completed')).toBeVisible();
  await press(next, 'Ok');
  await expect(game(next)).toBeVisible();
  await openTransfers(next);
  await next.getByRole('tab', { name: 'History' }).click();
  await expect(next.getByTestId('transactionRow').filter({ hasText: 'Tea' })).toHaveCount(1);
  await after.close();
});
