import type { Locator, Page } from '@playwright/test';
import { expect, test } from './flow';
import { press } from './page';

/** What is wrong with the form on top, as the user sees it. */
const faultsOf = (page: Page) =>
  page.evaluate(() => {
    const isOnTop = (element: Element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      return top !== null && (element.contains(top) || top.contains(element));
    };
    const edgesOf = (elements: Element[]) => {
      const boxes = elements.map((element) => element.getBoundingClientRect());
      const left = Math.min(...boxes.map((box) => box.left));
      return [left, Math.max(...boxes.map((box) => box.right))].map(Math.round).join();
    };
    const isCut = ({ placeholder, value, previousElementSibling: shown }: HTMLInputElement) =>
      placeholder !== '' &&
      value === '' &&
      (shown?.textContent !== placeholder || shown.scrollWidth > shown.clientWidth);

    const fields = [...document.querySelectorAll('input')].filter(isOnTop);
    const lowest = Math.max(...fields.map((field) => field.getBoundingClientRect().bottom));
    const buttons = [...document.querySelectorAll('[role=button]')].filter(
      (button) => isOnTop(button) && button.getBoundingClientRect().top > lowest,
    );
    // A field with a placeholder has a box with it, inside of the row.
    const rows = fields.flatMap(
      ({ placeholder, parentElement: around }) =>
        (placeholder ? around?.parentElement : around) ?? [],
    );
    const faults = fields.filter(isCut).map(({ placeholder }) => `cut: ${placeholder}`);
    const [inFields, inButtons] = [edgesOf(rows), edgesOf(buttons)];
    return inFields === inButtons ? faults : [...faults, `${inFields} above ${inButtons}`];
  });

/** The contrast between the lightest and the darkest point of what is drawn there. */
async function contrastOf(target: Locator): Promise<number> {
  const picture = (await target.screenshot()).toString('base64');
  return target.page().evaluate(async (data) => {
    const bytes = Uint8Array.from(atob(data), (sign) => sign.charCodeAt(0));
    const bitmap = await createImageBitmap(new Blob([bytes]));
    const { width, height } = bitmap;
    const pen = new OffscreenCanvas(width, height).getContext('2d');
    pen?.drawImage(bitmap, 0, 0);
    const points = pen?.getImageData(0, 0, width, height).data ?? [];
    const strength = (at: number) => {
      const share = (points[at] ?? 0) / 255;
      return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
    };
    let [dark, light] = [1, 0];
    for (let at = 0; at < points.length; at += 4) {
      const shine = 0.2126 * strength(at) + 0.7152 * strength(at + 1) + 0.0722 * strength(at + 2);
      dark = Math.min(dark, shine);
      light = Math.max(light, shine);
    }
    return (light + 0.05) / (dark + 0.05);
  }, picture);
}

/** Expects that fields and buttons are in line, and that no placeholder is cut off. */
async function expectTidy(page: Page, testID: string): Promise<void> {
  await expect(page.getByTestId(testID)).toBeVisible();
  await expect.poll(() => faultsOf(page), testID).toEqual([]);
}

async function expectReadable(page: Page, error: RegExp): Promise<void> {
  await expect.poll(() => contrastOf(page.getByText(error))).toBeGreaterThanOrEqual(4.5);
}

test('the forms of signing in and of a forgotten password are tidy', async ({ page, app }) => {
  await page.goto(`${app.origin}/app/`);
  await expectTidy(page, 'signInId');
  await page.getByRole('link').click();
  await expectTidy(page, 'findPasswordId');
  await page.getByTestId('findPasswordId').fill('alice');
  await page.getByTestId('findPasswordEmail').fill('alice@velmora.example');
  await page.getByTestId('findPasswordEmail').press('Enter');
  await expectTidy(page, 'resetNewPassword');
  // On the narrowest phones the placeholders need two lines.
  await page.setViewportSize({ width: 280, height: 650 });
  await expectTidy(page, 'resetNewPassword');
  await page.getByTestId('resetNewPassword').fill('better2026');
  await page.getByTestId('resetNewPasswordAgain').fill('better2026');
  await page.getByTestId('resetNewPasswordAgain').press('Enter');
  await expectTidy(page, 'resetCodeInput');
});

test('the registration form is tidy, and its errors can be read', async ({ page, app }) => {
  await page.goto(`${app.origin}/app/`);
  await page.getByTestId('newAccount').click();
  for (const heading of ['1. What these terms cover', '2. Your character']) {
    await expect(page.getByText(heading)).toBeVisible();
    await page.getByRole('checkbox').last().click();
    await press(page, 'Accept');
  }
  await expectTidy(page, 'registerId');
  await page.getByTestId('registerId').fill('al');
  await page.getByTestId('registerId').blur();
  await expectReadable(page, /between 5~20 characters/);
});

test('the forms of an account are tidy, and their errors can be read', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#account`);
  await press(page, 'Email');
  await expectTidy(page, 'email');
  await press(page, 'Later', 'Password');
  await expectTidy(page, 'newPassword');
  await page.getByTestId('newPassword').fill('short');
  await page.getByTestId('newPassword').blur();
  await expectReadable(page, /between 8 and 30 characters/);
});
