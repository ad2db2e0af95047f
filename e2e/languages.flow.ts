import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { LANGUAGE_CODES } from '@/config/languages';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { expect, test } from './flow';
import { signInAs } from './people';
import { textFaults } from './textFaults';

type Texts = Record<string, string>;

const load = (code: string): Texts => {
  const file: Record<string, Texts> = createRequire(__filename)(`../src/locales/${code}.ts`);
  return file[`${code}Translations`] ?? {};
};

for (const code of LANGUAGE_CODES) {
  test(`the main pages have room for their texts in ${code}`, async ({ page, app }) => {
    const texts = { ...load('en'), ...load(code) };
    await page.addInitScript(([key, value]) => localStorage.setItem(key, value), [
      STORAGE_KEYS.APP_LANGUAGE,
      code,
    ] as const);
    const faults: Texts = {};
    const look = async (name: string) => {
      // What slides in has arrived.
      await page.waitForTimeout(400);
      const found = await textFaults(page);
      if (found.length) faults[name] = found.join('\n');
    };
    const press = (name: string, inside: Pick<Page, 'getByRole'> = page) =>
      inside.getByRole('button', { name, exact: true }).first().click();
    const text = (key: string) => texts[key] ?? key;

    await page.goto(`${app.origin}/app/`);
    await page.getByTestId('signIn').waitFor();
    await look('sign-in');
    await signInAs(page, app.origin, 'alice');
    await press('Open the main pages');
    await page.getByRole('tablist').last().waitFor();
    await look('home');

    const drawer = page.getByTestId('drawer');
    for (const key of ['Profile', 'WhitePaper', 'FAQ', 'Setting']) {
      await press(text('View_more'));
      await look('drawer');
      await press(text(key), drawer);
      await look(key);
      await page.keyboard.press('Escape');
    }
    for (const tab of ['Invited_List', 'Attendance', 'Assets']) {
      await press(text(tab));
      await look(tab);
    }
    for (const name of ['sKova', 'Exchange', 'Assets', 'Trelping']) {
      await press(text(name));
      await look(`wallet: ${name}`);
      await page.keyboard.press('Escape');
    }
    expect(faults).toEqual({});
  });
}
