import type { Page } from '@playwright/test';
import { LANGUAGE_CODES, languageTag } from '@/config/languages';
import { expect, test } from './flow';
import { openMap, selectTile, showTiles, tileFromStart } from './land';
import { mainTab, openFromMenu, press } from './page';
import { passwordOf, typeSignIn } from './people';
import { textFaults } from './textFaults';

const OTHERS = LANGUAGE_CODES.filter((code) => code !== 'en');

/** Looks at the open page in all languages, one after the other, and leaves it in English. */
async function look(page: Page, name: string): Promise<void> {
  const faults: Record<string, string[]> = {};
  for (const code of [...OTHERS, 'en']) {
    await page.evaluate((detail) => dispatchEvent(new CustomEvent('language', { detail })), code);
    await expect(page.locator('html')).toHaveAttribute('lang', languageTag(code));
    const found = await textFaults(page);
    if (found.length) faults[code] = found;
  }
  expect.soft(faults, name).toEqual({});
}

/** Each begins on the home page of a user who may start her verification. */
const WAYS: Record<string, (page: Page) => Promise<void>> = {
  'the home page and the verification': async (page) => {
    await look(page, 'home');
    await page.getByTestId('jewels').click();
    await look(page, 'jewels');
    await press(page, 'KYC Action');
    await page.getByRole('checkbox').waitFor();
    await look(page, 'verification');
  },
  'the drawer and its pages': async (page) => {
    const drawer = page.getByTestId('drawer');
    await press(page, 'View more');
    await look(page, 'drawer');
    await page.keyboard.press('Escape');
    for (const name of ['Profile', 'WhitePaper', 'FAQ', 'Settings', 'About KYC']) {
      await press(page, 'View more');
      const role = name === 'About KYC' ? 'link' : 'button';
      await drawer.getByRole(role, { name, exact: true }).click();
      await look(page, name);
      await press(page, 'Back');
    }
  },
  'the tabs and the wallet': async (page) => {
    for (const name of ['Invited list', 'Attendance', 'Assets']) {
      await mainTab(page, name).click();
      await look(page, name);
    }
    for (const name of ['Trelping', 'sKova', 'Exchange', 'Assets', 'Tokenizing']) {
      await press(page, name);
      await look(page, `${name} in the wallet`);
      await press(page, 'Back');
    }
  },
  'the game': async (page) => {
    await press(page, 'Back to the game', 'Upgrade your home');
    await look(page, 'menu and window');
    await press(page, 'Close');
    await openFromMenu(page, 'Activity');
    await press(page, 'START');
    await page.getByText('Start a workout?').waitFor();
    await look(page, 'question');
  },
  'the land map': async (page) => {
    await openMap(page, () => mainTab(page, 'Land').click());
    await showTiles(page);
    await selectTile(page, tileFromStart(-2, -2));
    await press(page, 'Purchase, Standard');
    await look(page, 'purchase');
    await press(page, 'Close', 'View more');
    for (const name of ['Land', 'Settings']) {
      await press(page, name);
      await look(page, `${name} on the map`);
      await press(page, 'Close');
    }
  },
};

for (const [place, walk] of Object.entries(WAYS)) {
  test(`the texts of ${place} have room in each language`, async ({ page, bench }) => {
    test.slow();
    await page.goto(`${bench.origin}/app/#wholeApp`);
    await page.getByTestId('signIn').waitFor();
    await typeSignIn(page, 'julia', passwordOf('julia'));
    await press(page, 'Open the main pages');
    await page.getByTestId('jewel5').waitFor();
    await walk(page);
  });
}

test('the texts of the sign-in page have room in each language', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#wholeApp`);
  await page.getByTestId('signIn').waitFor();
  await look(page, 'sign-in');
});
