import type { Page } from '@playwright/test';

/** What flows find and press on any page. */

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Presses these buttons, one after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) await button(page, name).click();
}

export const toast = (page: Page) => page.getByTestId('toast');

/** An entry of the tab bar below the main pages. */
export const mainTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Opens a screen of the game that has its entry in the small menu. */
export async function openFromMenu(page: Page, name: string): Promise<void> {
  await page.getByRole('tab', { name: 'View more' }).click();
  await page.getByRole('menuitem', { name }).click();
}
