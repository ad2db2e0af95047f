import type { Page } from '@playwright/test';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { holdRequests } from './failures';
import { control, expect, test } from './flow';
import { openFromMenu, press, toast } from './page';
import { signInAs } from './people';

const OFFLINE = 'Please check time or network in your device';

const choose = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const row = (page: Page, name: string) =>
  page.getByTestId('leaderboardRow').filter({ hasText: name });
/** How thick the outline is that marks the player's own row. */
const expectOutline = (page: Page, name: string, width: string) =>
  expect(row(page, name).locator('..')).toHaveCSS('border-top-width', width);

/** The list draws only the rows in sight, so it has to be scrolled to the one that is looked for. */
async function scrollTo(page: Page, name: string): Promise<void> {
  await page.getByTestId('leaderboardRow').first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(row(page, name)).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
}

test('each leaderboard shows where the player stands', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openFromMenu(page, 'Ranking');
  await expect(row(page, 'Lucky Badger')).toContainText('299000');
  await expectOutline(page, 'Lucky Badger', '0px');
  await scrollTo(page, 'Alice');
  await expectOutline(page, 'Alice', '1px');
  await expect(row(page, 'Alice')).toHaveText('59Alice156000');

  await choose(page, 'Rank');
  await expect(page.getByTestId('ownRow')).toHaveText('72AliceII2150');
  await expect(page.getByTestId('ownRow')).toBeInViewport({ ratio: 1 });
  await scrollTo(page, 'Alice');

  await choose(page, 'Dol');
  await scrollTo(page, 'Alice');
  await expect(row(page, 'Alice')).toHaveText('53Alice48250');
});

test('a leaderboard that arrives after the switch to another one is dropped', async ({
  page,
  app,
}) => {
  const release = await holdRequests(page, '**/api/game/leaderboard', { times: 1 });
  await signInAs(page, app.origin, 'alice');
  await openFromMenu(page, 'Ranking');
  await choose(page, 'Rank');
  await choose(page, 'Dol');
  await expect(row(page, 'Quick Lynx')).toContainText('191403');

  const late = page.waitForResponse(
    (response) => response.request().postDataJSON()?.type === 'tier',
  );
  release();
  await late;
  // The browser doesn't always tell the end of a compressed answer. By now the app has read this one.
  await page.waitForTimeout(500);
  await expect(page.getByText('1125136')).toBeHidden();
  await expect(row(page, 'Quick Lynx')).toContainText('191403');
});

test('a leaderboard that can’t be refreshed stays, and the next press refreshes it', async ({
  page,
  app,
}) => {
  const path = `${SERVICE_PATHS.game}${gameRoutes.leaderBoardWalk.path}`;
  const refresh = () => press(page, /^Place Name Steps/);
  await control(page, app.origin, 'faults', { [path]: { status: 503 } });
  await signInAs(page, app.origin, 'alice');
  await openFromMenu(page, 'Ranking');
  await press(page, 'CONFIRM');
  await control(page, app.origin, 'faults', {});
  await press(page, 'Try again');
  await expect(row(page, 'Lucky Badger')).toBeVisible();

  await page.route(`**${path}`, (route) => route.abort(), { times: 1 });
  await refresh();
  await expect(toast(page)).toHaveText(OFFLINE);
  await expect(row(page, 'Lucky Badger')).toBeVisible();

  const answered = page.waitForResponse(`**${path}`);
  await refresh();
  expect((await answered).ok()).toBe(true);
});

test('the history shows at once what has just happened', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openFromMenu(page, 'History');
  const lines = page.getByTestId('gameHistoryRow');
  await expect(lines.first()).toHaveText('RewardWon against Happy Fox+400+10');

  await page.getByRole('tab', { name: 'Inventory' }).click();
  await press(page, /^trousers, level/, 'UPGRADE', 'CONFIRM', 'Close');
  await openFromMenu(page, 'History');
  await expect(lines.first()).toContainText(/^UpgradePant at level \d+Item4,913/);
  await expect(lines.nth(1)).toContainText('Won against Happy Fox');
});
