import type { Page } from '@playwright/test';
import { landRoutes } from '@/api/contract/landRoutes';
import { encodeLandPayload } from '@/api/landPayloadCipher';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { quadKeyOf } from '@/rules/tiles';
import { hideOutcomes, holdRequests } from './failures';
import { control, expect, loseAnswer, test } from './flow';
import { greenOf, openTiles, pressTile, seeTiles, selectTile, tileFromStart } from './land';
import { button, figureIn, mainTab, press } from './page';
import { signInAs, signInElsewhere } from './people';

const available = (page: Page) => page.getByTestId('available');

/** Nobody holds land there. */
const FREE = tileFromStart(-2, -2);
const SOLD_OUT = tileFromStart(1, 1);

/** Orders shares on the open sheet, and confirms the order. */
async function buy(page: Page, quantity: number, payment?: string): Promise<void> {
  if (payment) await page.getByRole('radio', { name: payment }).click();
  await page.getByTestId('quantity').fill(String(quantity));
  await press(page, 'BUY', 'Confirm');
}

const LAND = `**${SERVICE_PATHS.land}`;

async function expectBought(page: Page): Promise<void> {
  await expect(page.getByText('Buy land successfully!')).toBeVisible();
  await press(page, 'OK');
}

test('standard land is paid with coins, and the coupons they bring', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await seeTiles(page);
  const green = await greenOf(page, FREE);
  await selectTile(page, FREE);
  await press(page, 'Purchase, Standard');
  await expect(available(page)).toHaveText('4,096 shares');
  const coupons = page.getByTestId('coupons');
  const before = await figureIn(coupons);
  await buy(page, 3);
  await expectBought(page);
  await expect.poll(() => greenOf(page, FREE)).toBeGreaterThan(green + 30);

  // The order opens by itself for the next tile.
  await selectTile(page, FREE);
  await expect(available(page)).toHaveText('4,093 shares');
  await buy(page, 1, 'Coupon');
  await expectBought(page);
  await selectTile(page, FREE);
  await expect(available(page)).toHaveText('4,092 shares');
  await expect(coupons).toHaveText(String(before + 3 - 1));
});

test('premium land stays on the map, in the list and in the balance after a restart', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await seeTiles(page);
  const green = await greenOf(page, FREE);
  await selectTile(page, FREE);
  await press(page, 'Purchase, Premium');
  await buy(page, 2);
  await expectBought(page);

  await page.reload();
  await openTiles(page);
  await expect.poll(() => greenOf(page, FREE)).toBeGreaterThan(green + 30);
  await selectTile(page, FREE);
  await press(page, 'Purchase, Premium');
  await expect(available(page)).toHaveText('4,094 shares');
  await expect(page.getByTestId('before')).toHaveText(/^84,000/);
  await press(page, 'Close', 'View more', 'Land');
  const row = page.getByTestId('myLandRow').filter({ hasText: quadKeyOf(FREE) });
  await expect(row).toContainText('2 shares');
});

test('a purchase also shows what others have bought around it meanwhile', async ({ page, app }) => {
  const neighbour = tileFromStart(-1, -2);
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  const order = {
    ...{ mainnetId: 'carol', token: await signInElsewhere(page, app.origin, 'carol') },
    ...{ quadKey: quadKeyOf(neighbour), type: 'standard', payment: 'coupon', quantity: 2 },
  };
  const address = app.origin + SERVICE_PATHS.land + landRoutes.purchase.path;
  await page.request.post(address, { data: encodeLandPayload(order) });
  await selectTile(page, FREE);
  await press(page, 'Purchase, Standard');
  const isAsked = page.waitForResponse(LAND + landRoutes.tileInfo.path);
  await buy(page, 1);
  await expectBought(page);
  await isAsked;
  await selectTile(page, neighbour);
  await expect(available(page)).toHaveText('4,094 shares');
});

test('a tile that is sold out can’t be ordered', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await selectTile(page, SOLD_OUT);
  await press(page, 'Purchase, Standard');
  await expect(page.getByText('This land is full')).toBeVisible();
  await expect(button(page, 'BUY')).toBeHidden();
});

test('land is bought once if its answer was lost, and the user hears of it', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await selectTile(page, FREE);
  await press(page, 'Purchase, Standard');
  await loseAnswer(page, LAND + landRoutes.purchase.path);
  await buy(page, 2);
  await expectBought(page);
  await selectTile(page, FREE);
  await expect(available(page)).toHaveText('4,094 shares');
});

test('an outcome names its order and comes before the lists, and another tile stays selected', async ({
  page,
  app,
}) => {
  const neighbour = tileFromStart(-1, -2);
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await selectTile(page, FREE);
  await press(page, 'Purchase, Standard');
  const answer = await holdRequests(page, LAND + landRoutes.purchase.path);
  const sendLists = await holdRequests(page, LAND + landRoutes.myLands.path);
  // It rises each day.
  const price = await figureIn(page.getByTestId('price'));
  const order = (shares: number) => `${(shares * price).toLocaleString('en-US')} ϟ → Orbisfeld`;
  await buy(page, 2);
  // Of the two, the first belongs to the order below the question.
  await button(page, 'Close').last().click();
  await press(page, 'Close');
  await expect(available(page)).toBeHidden();
  await selectTile(page, neighbour);
  await press(page, 'Purchase, Standard');
  await page.getByTestId('quantity').fill('5');
  await expect(button(page, 'Processing')).toBeDisabled();

  await answer();
  await expect(page.getByText(/^Buy land successfully!/)).toContainText(order(2));
  await press(page, 'OK');
  await expect(page.getByRole('img', { name: quadKeyOf(neighbour) })).toBeVisible();
  await expect(page.getByTestId('quantity')).toHaveValue('5');
  await sendLists();
  await press(page, 'BUY', 'Confirm');
  await expect(page.getByText(/^Buy land successfully!/)).toContainText(order(5));
});

test('as long as nobody can tell whether land was bought, no more is sold, and then all is up to date', async ({
  page,
  app,
}) => {
  const balance = page.getByTestId('before');
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await seeTiles(page);
  const green = await greenOf(page, FREE);
  await selectTile(page, FREE);
  await press(page, 'Purchase, Standard');
  const before = await figureIn(balance);
  const price = await figureIn(page.getByTestId('price'));
  await loseAnswer(page, LAND + landRoutes.purchase.path);
  const showOutcomes = await hideOutcomes(page);
  await buy(page, 2);
  await expect(page.getByText(/No answer has come/)).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'Processing')).toBeDisabled();
  await showOutcomes();
  await expectBought(page);
  await selectTile(page, FREE);
  await expect(available(page)).toHaveText('4,094 shares');
  await expect.poll(() => figureIn(balance)).toBe(before - 2 * price);

  // Whoever has seen the land and orders as much again wants more.
  await buy(page, 2);
  await expectBought(page);
  await selectTile(page, FREE);
  await expect(available(page)).toHaveText('4,092 shares');
  await press(page, 'Close');
  // The mark of the selected tile covers its colour.
  await pressTile(page, FREE);
  await expect.poll(() => greenOf(page, FREE)).toBeGreaterThan(green + 30);

  await press(page, 'Leave');
  await mainTab(page, 'Assets').click();
  await press(page, 'Assets');
  for (const name of ['lKova', 'Land']) {
    const row = page.getByTestId(`asset${name}`);
    await expect.poll(() => figureIn(row)).toBe(before - 4 * price);
  }
});

test('after the end of the sale the map only shows land', async ({ page, app }) => {
  const now = Date.UTC(2100, 0, 1, 12);
  await control(page, app.origin, 'clock', { now });
  await page.clock.install({ time: now });
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  await pressTile(page, FREE);
  await expect(page.getByRole('img', { name: 'Land', exact: true })).toBeVisible();
  await expect(button(page, 'Purchase, Standard')).toBeHidden();
  await press(page, 'View more', 'Land');
  await expect(page.getByTestId('myLandRow').first()).toBeVisible();
});
