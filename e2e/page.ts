import { expect, type Locator, type Page } from '@playwright/test';

/** What flows find and press on any page. */

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Presses these buttons, one after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) await button(page, name).click();
}

/** Reads an amount or a count. As long as the page doesn't know it, there is a dash in its place. */
export async function figureIn(place: Locator): Promise<number> {
  await expect(place).toHaveText(/\d/);
  return Number((await place.innerText()).replace(/[^\d.]/g, ''));
}

export const toast = (page: Page) => page.getByTestId('toast');

/**
 * What a screen reader is told last. The words are kept out of the page's own tree, and can be found only if
 * this is called before the page opens.
 */
export async function announcement(page: Page): Promise<Locator> {
  await page.addInitScript(() => {
    const attachShadow = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function attachOpen(options) {
      return attachShadow.call(this, { ...options, mode: 'open' });
    };
  });
  return page.locator('[aria-live=polite]').getByRole('paragraph');
}

/** A tab of the game or of a page. */
export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** An entry of the tab bar below the main pages. */
export const mainTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Leads from the game into the wallet, and on by these buttons. */
export async function openWallet(page: Page, ...names: (string | RegExp)[]): Promise<void> {
  await press(page, 'Open the main pages');
  await mainTab(page, 'Assets').click();
  await press(page, ...names);
}

/** Opens a screen of the game that has its entry in the small menu. */
export async function openFromMenu(page: Page, name: string): Promise<void> {
  await tab(page, 'View more').click();
  await page.getByRole('menuitem', { name }).click();
}

/** Puts another app in front of this one, or takes it away again. */
export const hide = (page: Page, isHidden: boolean) =>
  page.evaluate(
    (visibilityState) => {
      Object.defineProperty(document, 'visibilityState', {
        value: visibilityState,
        configurable: true,
      });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isHidden ? 'hidden' : 'visible',
  );

/** Begins a fight on its open page. Two presses are no two fights. */
export async function startFight(page: Page): Promise<void> {
  await button(page, 'FIGHT').dblclick();
  await press(page, 'CONFIRM');
}

/** The scene behind the rounds of a fight. */
export const fightScene = (page: Page) => page.locator('img[src*=animation_fight]').first();
