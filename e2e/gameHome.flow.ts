import type { Page } from '@playwright/test';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { holdRequests } from './failures';
import { expect, loseAnswer, nextAnswer, test } from './flow';
import { button, press, tab } from './page';
import { signInAs } from './people';

/** The text of a balance in the header. */
const dol = (page: Page, figure: string) => page.getByText(figure, { exact: true });

async function upgradeHome(page: Page): Promise<void> {
  await press(page, 'Upgrade your home', 'UPGRADE');
  await expect(page.getByText('Move into the next home?')).toBeVisible();
  await press(page, 'CONFIRM');
}

test.describe('at the first start', () => {
  test.use({ hasGreetings: true });

  test('a player is greeted, then reads the notices, and neither comes again', async ({
    page,
    app,
  }) => {
    const news = page.waitForResponse(`**${SERVICE_PATHS.notice}/**`);
    await signInAs(page, app.origin, 'bruno');
    await press(page, 'Later');
    const greeting = page.getByText("Don't show this again");
    await expect(greeting).toBeAttached();
    // The notices wait behind the greeting, so they are still new when the app is closed now.
    await news;
    await page.reload();
    await press(page, 'Later');
    await expect(greeting).toBeInViewport();
    await greeting.click();
    const second = page.getByText('Zibu pays for energy and spins');
    await expect(second).not.toBeInViewport();
    await press(page, 'Page 2');
    await expect(second).toBeInViewport();
    await expect(page.getByText('Bring a friend')).toBeHidden();
    await press(page, 'Close');
    await expect(page.getByText('Bring a friend')).toBeVisible();
    await press(page, 'Close', 'Upgrade your home');
    await expect(page.getByText('14,042 Dol to go')).toBeVisible();

    const noNews = page.waitForResponse(`**${SERVICE_PATHS.notice}/**`);
    await page.reload();
    await press(page, 'Later');
    await noNews;
    await press(page, 'Upgrade your home');
    await expect(page.getByText('14,042 Dol to go')).toBeVisible();
  });
});

test('a player moves into the next home and trains', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await expect(dol(page, '48.2K')).toBeVisible();
  await upgradeHome(page);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByLabel('Room for 190 energy')).toBeVisible();
  await expect(dol(page, '8.2K')).toBeVisible();

  await press(page, 'Raise your abilities', 'More power', 'OK');
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByText('77 (22+55)')).toBeVisible();
});

test('a figure with many digits shrinks until all of them show', async ({ page, app }) => {
  await page.route(`**${gameRoutes.getUser.path}`, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.data.user.energy = 12_500;
    await route.fulfill({ response, json: answer });
  });
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Inventory').click();
  const energy = page.getByTestId('balanceEnergy').filter({ visible: true });
  await expect(energy).toHaveText('12500');
  const hidden = () => energy.evaluate((text) => text.scrollWidth - text.clientWidth);
  await expect.poll(hidden).toBe(0);
});

test('a figure that has shrunk is as large as usual once the font has loaded', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  const kova = page.getByTestId('balanceKova').filter({ visible: true });
  await expect(kova).toHaveText(/K$/);
  const size = () => kova.evaluate((text) => getComputedStyle(text).fontSize);
  const usual = await size();
  const loadFonts = await holdRequests(page, '**/*.ttf');
  await page.reload();
  await expect(kova).toHaveText(/K$/);
  loadFonts();
  await expect.poll(size).toBe(usual);
});

test('an upgrade is refused when another phone has spent the Dol, and the balance is right then', async ({
  page,
  app,
}) => {
  const entry = nextAnswer(page, `**${gameRoutes.getUser.path}`);
  await signInAs(page, app.origin, 'alice');
  const { data } = await entry;
  await expect(dol(page, '48.2K')).toBeVisible();

  const { id: userId, gameToken } = data.user;
  const upgradeShirt = { userId, gameToken, itemClass: 'items', itemIndex: 0 };
  const path = SERVICE_PATHS.game + gameRoutes.upgradesItem.path;
  const elsewhere = await page.request.post(app.origin + path, { data: upgradeShirt });
  expect(elsewhere.ok()).toBe(true);

  await upgradeHome(page);
  await expect(page.getByText('You need 40000 Dol for this.')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(dol(page, '34.4K')).toBeVisible();
  await press(page, 'Upgrade your home');
  await expect(page.getByText('5,574 Dol to go')).toBeVisible();
  await expect(button(page, 'UPGRADE')).toBeDisabled();
});

test('training counts once, and the player is told so, when its answer is lost', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await loseAnswer(page, `**${gameRoutes.upgradesAbility.path}`);
  const train = async () => {
    await press(page, 'Raise your abilities', 'More agility', 'OK');
  };
  await train();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByText('63 (18+45)')).toBeVisible();
  await train();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByText('64 (19+45)')).toBeVisible();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('each window of the home can be closed', async ({ page, app }) => {
    await signInAs(page, app.origin, 'alice');
    const close = button(page, 'Close');
    const openers = [
      'About your rank',
      'About your level',
      'Raise your abilities',
      'Upgrade your home',
    ];
    for (const opener of openers) {
      await press(page, opener);
      await expect(close).toBeInViewport({ ratio: 1 });
      await close.click();
      await expect(close).toBeHidden();
    }
  });
});
