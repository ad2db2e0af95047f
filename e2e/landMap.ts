import type { Page } from '@playwright/test';

/** Leads from the game to the land map, and waits for the end of its intro. */
export async function openLandMap(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Open the main pages' }).click();
  await page.getByRole('tablist').getByRole('button', { name: 'Land' }).click();
  await page.getByRole('button', { name: 'Show the tiles' }).waitFor();
}
