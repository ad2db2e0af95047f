import { createRequire } from 'node:module';
import type { Locator, Page } from '@playwright/test';
import { LANGUAGE_CODES, type LanguageCode } from '@/config/languages';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { readFromRight, type Texts } from '@/locales/readingDirection';
import { expect, test } from './flow';
import { selectTile, showTiles, tileFromStart } from './land';
import { passwordOf, typeSignIn } from './people';
import { textFaults } from './textFaults';

const load = (code: LanguageCode): Texts => {
  const file: Record<string, Texts> = createRequire(__filename)(`../src/locales/${code}.ts`);
  return file[`${code}Translations`] ?? {};
};

/** Presses buttons by the keys of their texts. One without a text has the same name in all languages. */
function fingerFor(page: Page, code: LanguageCode) {
  const texts = { ...load('en'), ...readFromRight(load(code)) };
  return (key: string, inside: Page | Locator = page, role: 'button' | 'link' = 'button') => {
    const name = key
      .split(', ')
      .map((part) => texts[part] ?? part)
      .join(', ');
    return inside.getByRole(role, { name, exact: true }).first().click();
  };
}

for (const code of LANGUAGE_CODES) {
  test(`the main pages have room for their texts in ${code}`, async ({ page, app }) => {
    // It opens many pages, and the map is slow on a busy machine.
    test.slow();
    const choice = [STORAGE_KEYS.APP_LANGUAGE, code] as const;
    await page.addInitScript(([key, value]) => localStorage.setItem(key, value), choice);
    const press = fingerFor(page, code);
    const faults: Record<string, string[]> = {};
    const look = async (name: string) => {
      const found = await textFaults(page);
      if (found.length) faults[name] = found;
    };

    await page.goto(`${app.origin}/app/`);
    await page.getByTestId('signIn').waitFor();
    await look('sign-in');
    await typeSignIn(page, 'julia', passwordOf('julia'));
    await press('Open the main pages');
    await page.getByTestId('jewel5').waitFor();
    await look('home');
    await page.getByTestId('jewels').click();
    await look('jewels');
    await press('action-kyc');
    await page.getByRole('checkbox').waitFor();
    await look('verification');
    await press('Back');

    const drawer = page.getByTestId('drawer');
    await press('View_more');
    await look('drawer');
    await page.keyboard.press('Escape');
    for (const name of ['Profile', 'WhitePaper', 'FAQ', 'Setting', 'aboutKyc']) {
      await press('View_more');
      await press(name, drawer, name === 'aboutKyc' ? 'link' : 'button');
      await look(name);
      await press('Back');
    }

    for (const name of ['Invited_List', 'Attendance', 'Assets']) {
      await press(name);
      await look(`tab ${name}`);
    }
    for (const name of ['Trelping', 'sKova', 'Exchange', 'Assets', 'Tokenizing']) {
      await press(name);
      await look(`wallet ${name}`);
      await press('Back');
    }

    await press('land');
    await showTiles(page);
    await selectTile(page, tileFromStart(-2, -2));
    await press('Purchase, landStandard');
    await look('land purchase');
    await press('Close');
    await press('View_more');
    for (const name of ['land', 'Setting']) {
      await press(name);
      await look(`land ${name}`);
      await press('Close');
    }
    expect(faults).toEqual({});
  });
}
