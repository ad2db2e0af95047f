/*
 * Checks how the bench page presents the app at different window sizes. On a wide window the app
 * runs in an iframe that looks like a phone, so the flows look for its content through
 * `frameLocator` and for the back button and the accounts on the outer page. On a window as small
 * as a phone there is no frame, and the app is the page itself.
 */
import { expect, test } from './flow';
import { button } from './page';

test.describe('on a wide window', () => {
  test.use({ viewport: { width: 1280, height: 800 } });

  test('the app is shown in a phone whose back button works', async ({ page, bench }) => {
    await page.goto(`${bench.origin}/#backKey`);
    const phone = page.frameLocator('iframe');
    await phone.getByRole('button', { name: 'open Second' }).click();
    await phone.getByRole('button', { name: 'open Third' }).click();

    const back = button(page, 'Back');
    await back.click();
    await expect(phone.getByText('screen second')).toBeVisible();
    // The second screen takes this Back for its own handler and stays open. It is left only by the
    // next one.
    await page.keyboard.press('Escape');
    await expect(phone.getByText('second called 1')).toBeVisible();
    await page.evaluate(() => history.back());
    await expect(phone.getByText('screen first')).toBeVisible();
    // On the first screen the app closes after two presses, not one.
    await back.click();
    await back.click();
    await expect(phone.getByText('Velmora is closed')).toBeVisible();
  });

  test('the page in the phone has the size of a phone, is isolated and has the focus', async ({
    page,
    bench,
  }) => {
    await page.goto(`${bench.origin}/#windows`);
    await expect(page.frameLocator('iframe').getByText('log:')).toBeVisible();
    const inside = () => [innerWidth, innerHeight, crossOriginIsolated, document.hasFocus()];
    // The first frame is the page itself, the second the phone. The sizes are read just once, so
    // the line above waits until the app is there.
    expect(await page.frames()[1]?.evaluate(inside)).toEqual([390, 844, true, true]);
  });
});

test('the demo accounts are listed beside the phone, or a hint says how to see them', async ({
  page,
  bench,
}) => {
  const alice = page.getByRole('row', { name: 'alice alice2026' });
  const hint = page.getByText('A wider window shows the demo accounts');
  await page.setViewportSize({ width: 1024, height: 768 });
  await page.goto(bench.origin);
  await expect(alice).toBeInViewport({ ratio: 1 });
  await expect(hint).toBeHidden();
  // Resized without loading again, so the layout has to follow the window while it is open.
  await page.setViewportSize({ width: 600, height: 768 });
  await expect(alice).toBeHidden();
  await expect(hint).toBeInViewport({ ratio: 1 });
});

test('on a phone the app takes the whole window', async ({ page, bench }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto(`${bench.origin}/#windows`);
  await expect(page.getByText('log:')).toBeVisible();
  // The flow opened the bare origin, so the page has moved to the app's own path by itself.
  expect(new URL(page.url()).pathname).toBe('/app/');
});
