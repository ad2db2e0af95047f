import type { Locator, Page } from '@playwright/test';
import { LANGUAGE_CODES, languageTag } from '@/config/languages';
import { expect, test } from './flow';
import { openMap, selectTile, showTiles, tileFromStart } from './land';
import { button, fightScene, mainTab, openFromMenu, press, startFight } from './page';
import { passwordOf, typeSignIn } from './people';
import { textFaults } from './textFaults';

const OTHERS = LANGUAGE_CODES.filter((code) => code !== 'en');

async function speak(page: Page, code: string): Promise<void> {
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('language', { detail })), code);
  await expect(page.locator('html')).toHaveAttribute('lang', languageTag(code));
}

/** Looks at the open page in all languages, one after the other, and leaves it in English. */
async function look(page: Page, name: string): Promise<void> {
  const faults: Record<string, string[]> = {};
  for (const code of [...OTHERS, 'en']) {
    await speak(page, code);
    const found = await textFaults(page);
    if (found.length) faults[code] = found;
  }
  expect.soft(faults, name).toEqual({});
  await listen(page, name);
}

/** What screen readers say in English everywhere: names of apps and coins, and the words of the game. */
const SAME_EVERYWHERE = `
  Velmora Facebook Instagram Twitter YouTube Telegram KakaoTalk Kova Dorvik Dol Zibu
  energy rank level power agility intelligence full workout time min experience
  hat shirt glove trousers shoes beauty box shield lucky charms`;

/** Runs in the page. The names that only screen readers say and that have English words. */
function findEnglishNames(same: string): string[] {
  const wordsOf = (text: string | null) => text?.toLowerCase().match(/[a-z]+/g) ?? [];
  const shown = [...document.querySelectorAll('[dir="auto"]')].map((text) => text.textContent);
  const known = new Set([same, ...shown].flatMap(wordsOf));
  return [...document.querySelectorAll('[aria-label]')]
    .filter((element) => element.checkVisibility() && !element.closest('[aria-hidden="true"]'))
    .map((element) => element.getAttribute('aria-label') ?? '')
    .filter((name) => wordsOf(name).some((word) => !known.has(word)));
}

/** These pages have English texts in every language, and the window of the jewels opens in English. */
const ENGLISH_PAGES = /game$|jewels|menu and window|question|WhitePaper|FAQ|Tokenizing/;

/** What has the same words on the others: names, and texts that are English in every language. */
const NAMES = `
  Quandrel Velmora Orbisfeld Gestaro KYC Action UTC AM Trelping Tokenizing Dorvik Zibu
  Kova aKova cKova fKova gKova lKova rKova sKova GeoNames CC BY`.toLowerCase();
const ENGLISH_TEXTS = [
  ...['@julia', 'julia', 'Julia Novak', 'EN', 'Czechia / Česko', 'Russian (Русский)', 'ID', 'ID :'],
  ...['Identity verification', 'Invitation ID', 'sKova transfer', 'No', 'Land'],
  ...['You have no land yet.', '(0 tiles, 0 shares)', '4,096 shares', 'shares'],
];

async function findEnglishTexts(page: Page): Promise<string[]> {
  const names = new Set(NAMES.match(/\w+/g));
  const texts = await page.locator('[dir="auto"]:visible').allTextContents();
  return texts.filter((text) => {
    const words = text.toLowerCase().match(/[a-z]{2,}/g) ?? [];
    return !ENGLISH_TEXTS.includes(text.trim()) && words.some((word) => !names.has(word));
  });
}

/** Reads and listens to the open page in Russian, whose words have no letters in common with English ones. */
async function listen(page: Page, name: string): Promise<void> {
  await speak(page, 'ru');
  if (!ENGLISH_PAGES.test(name)) {
    const englishTexts = () => findEnglishTexts(page);
    await expect.configure({ soft: true }).poll(englishTexts, { message: name }).toEqual([]);
  }
  const englishNames = () => page.evaluate(findEnglishNames, SAME_EVERYWHERE);
  await expect.configure({ soft: true }).poll(englishNames, { message: name }).toEqual([]);
  await speak(page, 'en');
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
      if (name === 'sKova') {
        await page.getByRole('tab', { name: 'History' }).click();
        await button(page, 'Refresh the history').waitFor();
        await listen(page, 'history in the wallet');
      }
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
    await press(page, 'CANCEL');
    await openFromMenu(page, 'Profile');
    await look(page, 'account in the game');
    for (const name of ['Home', 'Inventory', 'Spin', 'Fight']) {
      await page.getByRole('tab', { name }).click();
      await page.getByRole('heading', { name, exact: true }).waitFor();
      await listen(page, `${name} in the game`);
    }
    for (const name of ['Activity', 'Ranking', 'History']) {
      await openFromMenu(page, name);
      await page.getByRole('heading', { name, exact: true }).waitFor();
      await listen(page, `${name} in the game`);
    }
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

test('in Arabic the bars of a fight fill from the right, and its scene stays in the middle', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#wholeApp`);
  await typeSignIn(page, 'alice', passwordOf('alice'));
  await page.getByRole('tab', { name: 'Fight' }).click();
  await startFight(page);
  await page.getByText('Get ready!').waitFor();
  await speak(page, 'ar');
  const boxOf = async (element: Locator) =>
    (await element.boundingBox()) ?? { x: Number.NaN, width: Number.NaN };

  const background = await boxOf(fightScene(page));
  expect(background.x + background.width / 2).toBeCloseTo(180, 0);
  const bar = page
    .getByText(/^\d+%$/)
    .first()
    .locator('..');
  const filled = await boxOf(bar.locator('> *').first());
  // It is as wide as the bar, which hides the part that isn't reached.
  expect(filled.x).toBeGreaterThanOrEqual((await boxOf(bar)).x);
});
