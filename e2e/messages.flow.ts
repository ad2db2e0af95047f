import type { Locator, Page } from '@playwright/test';
import type {} from './bench/Tabs';
import { expect, test } from './flow';
import { announcement, button, mainTab, press, toast } from './page';
import { chooseCharacter, signInAs } from './people';

const picture = (page: Page, name: string) => mainTab(page, name).locator('img').locator('..');

async function areApart(one: Locator, other: Locator): Promise<boolean> {
  const [a, b] = [await one.boundingBox(), await other.boundingBox()];
  if (!a || !b) return false;
  const isBefore = (first: typeof a, second: typeof a) =>
    first.y + first.height <= second.y || first.x + first.width <= second.x;
  return isBefore(a, b) || isBefore(b, a);
}

test('tabs that need a verified identity are dimmed and do not open', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#tabs`);
  await expect(picture(page, 'Assets')).toHaveCSS('opacity', '1');
  for (const name of ['Invited list', 'Land', 'Attendance']) {
    await expect(picture(page, name)).toHaveCSS('opacity', '0.3');
    await mainTab(page, name).click();
    await expect(toast(page)).toContainText('then press “KYC Action”');
    await expect(mainTab(page, name)).toHaveAttribute('aria-selected', 'false');
  }
  // A press beside the toast reaches the page.
  await mainTab(page, 'Assets').click();
  await expect(mainTab(page, 'Assets')).toHaveAttribute('aria-selected', 'true');

  await page.goto(`${bench.origin}/app/?verified#tabs`);
  await mainTab(page, 'Invited list').click();
  await expect(mainTab(page, 'Invited list')).toHaveAttribute('aria-selected', 'true');
});

test('only its buttons close a popup, and a toast can be read beside it', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#tabs`);
  await expect(mainTab(page, 'Assets')).toBeVisible();
  await page.evaluate(() => say.toast('before'));
  await expect(toast(page)).toBeVisible();
  await page.evaluate(() => say.question());
  const question = page.getByText('Do you want to exchange');
  await expect(question).toBeVisible();

  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  await press(page, 'Confirm');
  await expect(toast(page)).toHaveText('Exchanged');
  expect(await areApart(toast(page), button(page, 'Confirm'))).toBe(true);
  // Fails if the popup covers the toast.
  await toast(page).click({ trial: true });
  await expect(question).toBeVisible();
  await press(page, 'Cancel');
  await expect(question).toBeHidden();
});

test('a screen reader is told each toast, also above an open window', async ({ page, bench }) => {
  const told = await announcement(page);
  await page.goto(`${bench.origin}/app/#tabs`);
  await expect(mainTab(page, 'Assets')).toBeVisible();
  for (const message of ['one', 'two']) {
    await page.evaluate((text) => say.toast(text), message);
    await expect(told).toHaveText(message);
    await page.evaluate(() => say.question());
  }
  // Nothing that is inert is told.
  expect(await told.evaluate((words) => document.querySelector('[inert]')?.contains(words))).toBe(
    false,
  );
});

for (const [who, search] of [
  ['a new user', ''],
  ['a signed-in user', '?userId=alice&token=token'],
]) {
  test(`a toast never covers the field in which ${who} types`, async ({ page, bench }) => {
    await page.setViewportSize({ width: 360, height: 460 });
    await page.goto(`${bench.origin}/app/${search}#account`);
    await press(page, 'Email');
    for (const id of ['email', 'emailAgain']) {
      const field = page.getByTestId(id);
      await field.fill('alice');
      await field.blur();
      await expect(toast(page)).toBeVisible();
      await field.focus();
      await expect.poll(() => areApart(toast(page), field)).toBe(true);
    }
  });
}

test('a toast covers neither the main button of a page nor those in its corners, and the title as a whole', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'carol');
  await chooseCharacter(page);
  const expectFree = async (name: string) =>
    expect(await areApart(toast(page), button(page, name)), name).toBe(true);
  await press(page, 'Open the main pages');
  await mainTab(page, 'Attendance').click();
  await expect(toast(page)).toBeVisible();
  await expectFree('Back to the game');

  await mainTab(page, 'Assets').click();
  await press(page, 'cKova');
  await page.getByTestId('receiverId').fill('bruno');
  await page.getByTestId('checkReceiver').click();
  await expect(toast(page)).toHaveText('ID available.');
  const [box, title] = [
    await toast(page).boundingBox(),
    await page.getByRole('heading', { name: 'cKova transfer' }).evaluate((heading) => {
      const text = document.createRange();
      text.selectNodeContents(heading);
      return text.getBoundingClientRect().toJSON();
    }),
  ];
  expect(box?.x).toBeLessThan(title.left);
  expect((box?.x ?? 0) + (box?.width ?? 0)).toBeGreaterThan(title.right);
  await expectFree('Send');
  await expectFree('Back');
});
