import type { Page } from '@playwright/test';
import { landRoutes } from '@/api/contract/landRoutes';
import { MAP_LOOKS } from '@/config/landColors';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { quadKeyOf, type Tile, tileCorner } from '@/rules/tiles';
import { expect, test } from './flow';
import {
  colorOf,
  greenOf,
  moveMap,
  openMap,
  openTiles,
  seeTiles,
  TILE_SIZE,
  tileFromStart,
} from './land';
import { button, mainTab, press } from './page';
import { signInAs } from './people';

const selected = (page: Page, tile: Tile) =>
  page.getByRole('img', { name: `Quadkey ${quadKeyOf(tile)}` });

/** Lets the map begin in the middle of this tile. */
async function beginAt(page: Page, { x, y }: Tile): Promise<void> {
  const json = tileCorner({ x: x + 0.5, y: y + 0.5 });
  await page.route(`**${SERVICE_PATHS.location}`, (route) => route.fulfill({ json }));
}

const middle = (page: Page) => {
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  return { x: width / 2, y: height / 2 };
};

/** The colour of one pixel of the page, as #RRGGBB. */
async function colorAt(page: Page, x: number, y: number): Promise<string> {
  const parts = await colorOf(page, { x, y, width: 1, height: 1 });
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

for (const { where, start, taps } of [
  {
    where: 'west of Greenwich',
    start: { x: 500, y: 340 },
    taps: [
      { right: 0, down: 0, tile: { x: 500, y: 340 } },
      { right: -2, down: 3, tile: { x: 498, y: 343 } },
    ],
  },
  {
    where: 'on both sides of the date line',
    start: { x: 1023, y: 560 },
    taps: [
      { right: -1, down: 0, tile: { x: 1022, y: 560 } },
      { right: 1, down: -1, tile: { x: 0, y: 559 } },
    ],
  },
  {
    // The map can't move beyond its end, so its first row is at the top of the window.
    where: 'at the northern end of the map',
    start: { x: 300, y: 0 },
    taps: [{ right: 1, down: -5.5, tile: { x: 301, y: 0 } }],
  },
]) {
  test(`a tap selects the tile under the finger ${where}`, async ({ page, app }) => {
    await beginAt(page, start);
    await signInAs(page, app.origin, 'alice');
    await openTiles(page);
    // From far, the map could not come near its end.
    await moveMap(page, 'Back to the start');
    const { x, y } = middle(page);
    for (const { right, down, tile } of taps) {
      const at = [x + right * TILE_SIZE, y + down * TILE_SIZE] as const;
      await page.mouse.click(...at);
      await expect(selected(page, tile)).toBeVisible();
    }
  });
}

test('the map shows the tiles that have owners, changes its colours, and leads home', async ({
  page,
  app,
}) => {
  // Land without a name or a border near it.
  const start = { x: 640, y: 420 };
  await beginAt(page, start);
  await signInAs(page, app.origin, 'alice');
  await openTiles(page);
  const { x, y } = middle(page);
  await expect.poll(() => colorAt(page, x - 8, y - 8)).toBe(MAP_LOOKS.standard.land);
  await press(page, 'Map type');
  await expect.poll(() => colorAt(page, x - 8, y - 8)).toBe(MAP_LOOKS.night.land);

  await page.mouse.click(x, y);
  await expect(selected(page, start)).toBeVisible();
  await page.mouse.click(x, y);
  await expect(selected(page, start)).toBeHidden();
  await page.mouse.click(x, y);

  await expect(mainTab(page, 'Assets')).toBeHidden();
  await press(page, 'Leave');
  await expect(button(page, 'Back to the game')).toBeVisible();
  await mainTab(page, 'Land').click();
  // The intro again, since nothing stays of a map that was left.
  await expect(page.getByTestId('landIntro')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Back to the game')).toBeVisible();
});

const TILE_INFO = `**${SERVICE_PATHS.land}${landRoutes.tileInfo.path}`;

test('whoever drags the map while it moves closer gets to the tiles all the same', async ({
  page,
  bench,
}) => {
  await openMap(page, () => page.goto(`${bench.origin}/app/#land`));
  const areTilesInSight = page.waitForResponse(TILE_INFO);
  // Within the page, since the map could arrive before a slow machine has passed on a touch.
  await button(page, 'Show the tiles').evaluate(async (show) => {
    const drag = (type: string, clientY: number) =>
      document
        .querySelector('canvas')
        ?.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX: 180, clientY, buttons: 1 }));
    if (show instanceof HTMLElement) show.click();
    await new Promise((resolve) => setTimeout(resolve, 200));
    drag('mousedown', 300);
    drag('mousemove', 310);
    drag('mousemove', 320);
    drag('mouseup', 320);
  });
  await areTilesInSight;
});

test('a refresh brings the tiles whose first answer was lost', async ({ page, bench }) => {
  await page.route(TILE_INFO, (route) => route.abort(), { times: 1 });
  const isLost = page.waitForEvent('requestfailed', (request) =>
    request.url().includes('tile-info'),
  );
  await openMap(page, () => page.goto(`${bench.origin}/app/#land`));
  await press(page, 'Show the tiles');
  await isLost;
  const green = () => greenOf(page, tileFromStart(0, 0));
  // The land has more green than the sea, and the user's own tiles have more than the land.
  await expect.poll(green).toBeGreaterThan(30);
  expect(await green()).toBeLessThan(60);
  await press(page, 'Refresh Land');
  await seeTiles(page);
});
