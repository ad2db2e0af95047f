import type { Page, Route } from '@playwright/test';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { expect, loseAnswer, test } from './flow';
import { signInAs } from './people';

const BUY_ITEM = `**/api/game${gameRoutes.buyItem.path}`;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** A balance in the header of the open tab. The other tabs have headers too. */
const balance = (page: Page, name: 'Energy' | 'Zibu') =>
  page.locator(`[data-testid="balance${name}"]:not([aria-hidden="true"] *)`);

/** Alice has 92 of 160 energy, and 15,000 Zibu. */
async function openReel(page: Page, origin: string): Promise<void> {
  await signInAs(page, origin, 'alice');
  await page.getByRole('tab', { name: 'Spin' }).click();
  await expect(balance(page, 'Energy')).toHaveText('92');
}

async function chooseEnergy(page: Page): Promise<void> {
  await press(page, 'Get energy');
  await press(page, 'BUY ENERGY');
}

test('energy is sold up to the home’s limit, and the header shows what the service has', async ({
  page,
  app,
}) => {
  let purchases = 0;
  await page.route(BUY_ITEM, (route) => {
    if (route.request().method() === 'POST') purchases += 1;
    return route.continue();
  });
  await openReel(page, app.origin);
  await chooseEnergy(page);
  await press(page, 'Less');
  await expect(page.getByTestId('buyQuantity')).toHaveText('68');
  await expect(page.getByTestId('buyPrice')).toHaveText('-680');
  await page.getByRole('button', { name: 'BUY', exact: true }).dblclick();
  await page.getByRole('button', { name: 'CONFIRM' }).dblclick();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  expect(purchases).toBe(1);

  const expectBalances = async () => {
    await expect(balance(page, 'Energy')).toHaveText('160');
    await expect(balance(page, 'Zibu')).toHaveText('14.3K');
  };
  await expectBalances();
  await press(page, 'Get energy');
  await expect(page.getByText('Your home holds up to 160.')).toBeVisible();

  await page.reload();
  await page.getByRole('tab', { name: 'Spin' }).click();
  await expectBalances();
});

async function buyOne(page: Page): Promise<void> {
  await chooseEnergy(page);
  await press(page, 'BUY');
  await press(page, 'CONFIRM');
}

test('spins are sold by the pack', async ({ page, app }) => {
  await openReel(page, app.origin);
  const spins = page.getByTestId('extraSpins');
  const before = Number(await spins.textContent());
  await press(page, 'Get more spins');
  await press(page, 'BUY SPINS');
  await press(page, '+100');
  await expect(page.getByTestId('buyPrice')).toHaveText('-21');
  await press(page, 'BUY');
  await press(page, 'CONFIRM');
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(spins).toHaveText(String(before + 105));
  await expect(balance(page, 'Zibu')).toHaveText('14.9K');
});

test('a refused purchase is told, and the same presses try again', async ({ page, app }) => {
  await openReel(page, app.origin);
  const message = 'You need 10 Zibu for this.';
  const refuse = (route: Route) =>
    route.fulfill({ status: 409, json: { success: false, message } });
  await page.route(BUY_ITEM, refuse, { times: 1 });
  await buyOne(page);
  await expect(page.getByText(message)).toBeVisible();
  await expect(balance(page, 'Energy')).toHaveText('92');
  await press(page, 'CONFIRM');

  await buyOne(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await expect(balance(page, 'Energy')).toHaveText('93');
});

test('a purchase whose answer is lost shows in the balances all the same', async ({
  page,
  app,
}) => {
  await openReel(page, app.origin);
  await loseAnswer(page, BUY_ITEM);
  await buyOne(page);
  await expect(page.getByRole('alert')).toContainText('network');
  await expect(balance(page, 'Energy')).toHaveText('93');

  await buyOne(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await expect(balance(page, 'Energy')).toHaveText('94');
});
