/*
 * Buys energy and spins in the game's shop and checks that the header agrees with the services
 * afterwards. Each flow starts from alice's known balances in `openReel`, so the expected figures
 * can be worked out by hand: energy costs 10 Zibu each, and 5 spins cost 1. Between them the flows
 * cover double presses, a balance that was spent elsewhere and an answer that gets lost. The
 * windows for buying are opened by `chooseEnergy` and confirmed by `buy`.
 */
import type { Page } from '@playwright/test';
import type { GameLists, GameUser } from '@/api/contract/gameRecords';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { SHOP_TYPES } from '@/config/game/gameIds';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { expect, loseAnswer, nextAnswer, test } from './flow';
import { button, press } from './page';
import { signInAs } from './people';

const BUY_ITEM = SERVICE_PATHS.game + gameRoutes.buyItem.path;

interface GameEntry {
  user: GameUser;
  lists: GameLists;
}

/** A balance in the header of the open tab. The other tabs have headers too. */
const balance = (page: Page, name: 'Energy' | 'Zibu') =>
  page.locator(`[data-testid="balance${name}"]:not([aria-hidden="true"] *)`);

/** Alice has 92 of 160 energy, and 15,000 Zibu. */
async function openReel(page: Page, origin: string): Promise<void> {
  await signInAs(page, origin, 'alice');
  await page.getByRole('tab', { name: 'Spin' }).click();
  // Waits until the balance has arrived, and fails early if the demo data no longer fit the sums
  // below.
  await expect(balance(page, 'Energy')).toHaveText('92');
}

async function chooseEnergy(page: Page): Promise<void> {
  await press(page, 'Get energy', 'BUY ENERGY');
}

/** Buys what the open window shows. */
async function buy(page: Page): Promise<void> {
  await press(page, 'BUY', 'CONFIRM');
}

test('energy is sold up to the home’s limit, and the header shows what the service has', async ({
  page,
  app,
}) => {
  let purchases = 0;
  await page.route(`**${BUY_ITEM}`, (route) => {
    // Counts purchases alone: a preflight request goes to the same path with another method.
    if (route.request().method() === 'POST') purchases += 1;
    return route.continue();
  });
  await openReel(page, app.origin);
  await chooseEnergy(page);
  // From a quantity of 1, Less goes round to the largest one. That is 160 − 92 = 68, for 68 × 10 =
  // 680 Zibu.
  await press(page, 'Less');
  await expect(page.getByTestId('buyQuantity')).toHaveText('68');
  await expect(page.getByTestId('buyPrice')).toHaveText('-680');
  await button(page, 'BUY').dblclick();
  await button(page, 'CONFIRM').dblclick();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  expect(purchases).toBe(1);

  // 92 + 68 = 160 energy, and 15,000 − 680 = 14,320 Zibu, shown as 14.3K. Used before and after
  // the reload, which fetches the figures anew.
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

test('spins are sold by the pack', async ({ page, app }) => {
  await openReel(page, app.origin);
  const spins = page.getByTestId('extraSpins');
  const before = Number(await spins.textContent());
  await press(page, 'Get more spins', 'BUY SPINS', '+100');
  await expect(page.getByTestId('buyPrice')).toHaveText('-21');
  await buy(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  // The window starts with one pack of 5, and +100 makes it 105, or 21 packs for 21 Zibu. That
  // leaves 14,979, which is cut to 14.9K and not rounded to 15K.
  await expect(spins).toHaveText(String(before + 105));
  await expect(balance(page, 'Zibu')).toHaveText('14.9K');
});

test('a purchase is refused when another phone has spent the Zibu, and a smaller one succeeds', async ({
  page,
  app,
}) => {
  // The answer comes during the sign-in, so the wait for it has to start before.
  const entry = nextAnswer(page, `**${gameRoutes.getUser.path}`);
  await openReel(page, app.origin);
  const { user, lists }: GameEntry = (await entry).data;
  const itemId = lists.otherItems.find(({ type }) => type === SHOP_TYPES.spin)?.id;
  // 74,900 spins are 14,980 packs of 5, which leaves 20 of the 15,000 Zibu.
  const manySpins = { userId: user.id, gameToken: user.gameToken, itemId, quantity: 74_900 };
  // Sent beside the page and not by it, so the app goes on showing the old balance.
  const elsewhere = await page.request.post(app.origin + BUY_ITEM, { data: manySpins });
  expect(elsewhere.ok()).toBe(true);

  await chooseEnergy(page);
  // Two presses raise the quantity from 1 to 3, which costs 30 while 20 are left. The refusal also
  // brings the header up to date.
  await press(page, 'More', 'More');
  await buy(page);
  await expect(page.getByText('You need 30 Zibu for this.')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(balance(page, 'Zibu')).toHaveText('20');
  await expect(balance(page, 'Energy')).toHaveText('92');

  await chooseEnergy(page);
  // The quantity is still 3, now known to be too much. Less makes it 2 for exactly 20 Zibu, hence
  // 94 energy and a balance of 0.
  await expect(button(page, 'BUY')).toBeDisabled();
  await press(page, 'Less');
  await buy(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await expect(balance(page, 'Energy')).toHaveText('94');
  await expect(balance(page, 'Zibu')).toHaveText('0');
});

test('the player is told of a purchase although its answer is lost', async ({ page, app }) => {
  await openReel(page, app.origin);
  await loseAnswer(page, `**${BUY_ITEM}`);
  await chooseEnergy(page);
  await buy(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  // 92 + 1. If the app had bought again after the lost answer, there would be 94 already.
  await expect(balance(page, 'Energy')).toHaveText('93');

  // The same purchase once more is a new order, and must not be taken for a repeat of the first.
  await chooseEnergy(page);
  await buy(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await expect(balance(page, 'Energy')).toHaveText('94');
});
