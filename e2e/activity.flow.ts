/*
 * Plays a workout on the activity page, from the question before it to the reward, and checks what
 * happens to hasty presses and ended sessions. Time passes on two clocks: `control` moves the one
 * of the server and `page.clock` the one of the browser, and a test that waits for the reward has
 * to move both by the same amount.
 */
import type { Locator, Page } from '@playwright/test';
import { control, expect, test } from './flow';
import { button, openFromMenu, press } from './page';
import { signInAs, signInElsewhere } from './people';

/** A balance in the header. The home, which opens first, has a header of its own. */
const balance = (page: Page, amount: string) => page.getByText(amount, { exact: true }).last();

async function openActivity(page: Page, origin: string): Promise<void> {
  await signInAs(page, origin, 'bruno');
  await press(page, 'Later');
  await openFromMenu(page, 'Activity');
}

test('a beginner works out, and takes the reward once', async ({ page, app }) => {
  // Has to come before the app loads, so that all of its timers run on the clock that the test
  // moves.
  await page.clock.install();
  await openActivity(page, app.origin);
  await press(page, 'START');
  await button(page, 'CONFIRM').dblclick();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  // Moments after the start less than ten minutes are left, which are shown as 9 whole ones.
  await expect(button(page, /^CANCEL/)).toContainText('9 m');
  await expect(balance(page, '69')).toBeVisible();

  const forward = 10 * 60_000;
  // The server goes first: when the page's countdown ends, the workout is over there as well.
  await control(page, app.origin, 'clock', { forward });
  await page.clock.fastForward(forward);
  await button(page, 'RECEIVE').dblclick();
  await expect(page.getByText('Your workout has brought 30 Dol and 10 experience.')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(balance(page, '130')).toBeVisible();
  await expect(button(page, 'START')).toBeVisible();
  // A second press that got through would have left another message open.
  await expect(page.getByText('NOTIFICATION')).toBeHidden();
});

/** The middle of a button. */
const placeOf = (shown: Locator) =>
  shown.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });

test('who knows the question can confirm it at once, but not by a second press in the same place', async ({
  page,
  app,
}) => {
  await page.clock.install();
  await openActivity(page, app.origin);
  // Measured now, because the question will cover this button.
  const start = await placeOf(button(page, 'START'));
  // Stops the page's time, so a slow test run can't use up the short delay that is checked below.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await press(page, 'START');
  const confirm = button(page, 'CONFIRM');
  // Asks the browser which element a press at this point would hit, and whether it is part of the
  // question.
  const isReachedAt = (place: typeof start) =>
    page
      .getByRole('dialog')
      .filter({ has: confirm })
      .evaluate((question, { x, y }) => question.contains(document.elementFromPoint(x, y)), place);
  expect(await isReachedAt(await placeOf(confirm))).toBe(true);
  expect(await isReachedAt(start)).toBe(false);
  // Half a second of the page's time is enough for the question to take presses everywhere, also
  // where `START` was.
  await page.clock.runFor(500);
  expect(await isReachedAt(start)).toBe(true);
});

test('a session that ends while a question is open leads to the sign-in', async ({ page, app }) => {
  await openActivity(page, app.origin);
  await press(page, 'START');
  // Ends the session of the page while its question waits for an answer.
  await signInElsewhere(page, app.origin, 'bruno');

  await press(page, 'CONFIRM');
  await expect(page.getByText('Please login again')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByTestId('signIn')).toBeVisible();
});
