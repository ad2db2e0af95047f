import type { Page } from '@playwright/test';
import { expect, test } from './flow';
import { button, openWallet, press, startFight, tab } from './page';
import { signInAs } from './people';
import { expectInReach } from './reach';

const UNFOLDED = { width: 430, height: 760 };
const FOLDED = { width: 360, height: 760 };

test.use({ viewport: UNFOLDED });

/** Folds the phone and unfolds it again. Both times everything has to be in reach. */
async function fold(page: Page): Promise<void> {
  for (const size of [FOLDED, UNFOLDED, FOLDED]) {
    await page.setViewportSize(size);
    await expectInReach(page.locator('body'));
  }
}

test('when the phone is folded, the game fits into the window, also with a window open', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  for (const opener of ['About your rank', 'Upgrade your home']) {
    await page.setViewportSize(UNFOLDED);
    await press(page, opener);
    await expect(button(page, 'Close')).toBeVisible();
    await fold(page);
    await press(page, 'Close');
    await expect(button(page, 'Close')).toBeHidden();
  }
  await fold(page);
});

test('the reel turns on while the phone is folded, in its new size', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Spin').click();
  await press(page, 'SPIN');
  await fold(page);
  await press(page, 'STOP');
  await expect(button(page, 'SPIN')).toBeEnabled();
  const reel = await page.getByTestId('reel').boundingBox();
  expect(reel?.width).toBeCloseTo(FOLDED.width / 2);
});

test('a form keeps what was typed when the phone is folded', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openWallet(page, 'cKova');
  const typed = { receiverId: 'bruno', amount: '20', memo: 'for the picnic' };
  for (const [field, text] of Object.entries(typed)) await page.getByTestId(field).fill(text);
  await fold(page);
  for (const [field, text] of Object.entries(typed))
    await expect(page.getByTestId(field)).toHaveValue(text);
});

test('all three rounds of a fight fit onto a wide phone', async ({ page, app }) => {
  await page.setViewportSize({ width: 673, height: 841 });
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Fight').click();
  await startFight(page);
  const outcomes = page.getByText(/^You (won|lost)$/);
  await expect(outcomes).toHaveCount(3);
  await expect(outcomes.last()).toBeInViewport({ ratio: 1 });
});
