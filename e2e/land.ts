import type { Page, PageScreenshotOptions } from '@playwright/test';
import { landRoutes } from '@/api/contract/landRoutes';
import { DEFAULT_MAP_CENTER, TILE_LEVEL } from '@/config/landNumbers';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { quadKeyOf, type Tile, tileAt } from '@/rules/tiles';
import { expect } from './flow';
import { mainTab, press } from './page';

type Clip = NonNullable<PageScreenshotOptions['clip']>;

/** The tile in which the map begins. */
const START = tileAt(DEFAULT_MAP_CENTER);

/** How wide a tile is on the window, in pixels, while the map shows them. */
export const TILE_SIZE = 64;

export const tileFromStart = (right: number, down: number): Tile => ({
  x: START.x + right,
  y: START.y + down,
});

/** Opens the map, and waits until it knows where to begin: it moves there, whatever was pressed before. */
export async function openMap(page: Page, open: () => Promise<unknown>): Promise<void> {
  const knowsStart = page.waitForResponse(`**${SERVICE_PATHS.location}`);
  await open();
  await knowsStart;
}

/** Opens the map of a signed-in user, close enough to choose a tile. */
export async function openTiles(page: Page): Promise<void> {
  await press(page, 'Open the main pages');
  await openMap(page, () => mainTab(page, 'Land').click());
  await showTiles(page);
}

/** A picture of the page or a part of it, once nothing moves there any more. */
async function pictureAtRest(page: Page, clip?: Clip): Promise<string> {
  let picture = '';
  await expect(async () => {
    const last = picture;
    picture = (await page.screenshot({ clip })).toString('base64');
    expect(picture).toBe(last);
  }).toPass();
  return picture;
}

/** Presses a button that moves the map to tiles, and waits until it stands still. */
export async function moveMap(page: Page, name: string): Promise<void> {
  // The map asks who owns the land in sight at each halt, also at one on its way.
  const isThere = page.waitForResponse(`**${SERVICE_PATHS.land}${landRoutes.tileInfo.path}`);
  await press(page, name);
  await isThere;
  await pictureAtRest(page);
}

/** Moves the open map close enough to choose a tile. */
export const showTiles = (page: Page) => moveMap(page, 'Show the tiles');

/** Where the tile's middle is on the window, while the map has not been moved. */
function placeOf(page: Page, { x, y }: Tile): { x: number; y: number } {
  // Six levels further down, the tiles are as large as the pixels of this one.
  const middle = tileAt(DEFAULT_MAP_CENTER, TILE_LEVEL + Math.log2(TILE_SIZE));
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  return {
    x: width / 2 + (x + 0.5) * TILE_SIZE - middle.x,
    y: height / 2 + (y + 0.5) * TILE_SIZE - middle.y,
  };
}

/** Which number the tile shows: one in green, as at first, one in orange, or none. */
export async function numberOn(page: Page, tile: Tile): Promise<'green' | 'orange' | 'none'> {
  const { x, y } = placeOf(page, tile);
  // Just above the digits there is only the dark ground of the number.
  const [, , blue] = await colorOf(page, { x, y: y - 7, width: 1, height: 1 });
  if (blue > 120) return 'none';
  const [red, green] = await colorOf(page, { x: x - 12, y: y - 4, width: 24, height: 8 });
  return red > green ? 'orange' : 'green';
}

export async function pressTile(page: Page, tile: Tile): Promise<void> {
  const { x, y } = placeOf(page, tile);
  await page.mouse.click(x, y);
}

export async function selectTile(page: Page, tile: Tile): Promise<void> {
  await pressTile(page, tile);
  await expect(page.getByRole('img', { name: quadKeyOf(tile) })).toBeVisible();
}

/** Waits until the map has drawn the tiles at its usual start: the one in the middle is the user's own. */
export const seeTiles = (page: Page) =>
  expect.poll(() => greenOf(page, tileFromStart(0, 0))).toBeGreaterThan(80);

/** The mean colour of a part of the page: its red, green and blue, each from 0 to 255. */
export async function colorOf(page: Page, clip: Clip): Promise<[number, number, number]> {
  const picture = (await page.screenshot({ clip })).toString('base64');
  return page.evaluate(async (data) => {
    const bytes = Uint8Array.from(atob(data), (sign) => sign.charCodeAt(0));
    const bitmap = await createImageBitmap(new Blob([bytes]));
    const { width, height } = bitmap;
    const pen = new OffscreenCanvas(width, height).getContext('2d');
    pen?.drawImage(bitmap, 0, 0);
    const pixels = pen?.getImageData(0, 0, width, height).data ?? new Uint8ClampedArray();
    const mean = (part: number) =>
      Math.round(
        pixels.reduce((sum, value, at) => (at % 4 === part ? sum + value : sum), 0) /
          (width * height),
      );
    return [mean(0), mean(1), mean(2)];
  }, picture);
}

/** How green the tile is, from 0 to 255. The user's own tiles are mint. */
export async function greenOf(page: Page, tile: Tile): Promise<number> {
  const { x, y } = placeOf(page, tile);
  const clip = { x: x - TILE_SIZE / 4, y: y + TILE_SIZE / 4, width: TILE_SIZE / 2, height: 4 };
  const [, green] = await colorOf(page, clip);
  return green;
}
