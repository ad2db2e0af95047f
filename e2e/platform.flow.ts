/*
 * Checks how the app treats Back, focus, presses and windows, on small bench pages that are chosen
 * by the hash of the address. The pages write what happens into a `log:` line or into counters,
 * and the flows compare the order of these entries. Several rules hold only during the moment in
 * which a window opens or fades out. Those steps run inside the page through `evaluate`, because
 * separate commands from the test could arrive after that moment.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './flow';
import { button, press } from './page';

test.describe('back key', () => {
  test('calls the handlers of the screen in front, then goes back, then closes the app', async ({
    page,
    bench,
  }) => {
    await page.goto(`${bench.origin}/app/#backKey`);
    // The handler is added on the third screen, in front of the two others. It takes the first
    // Back, and only the second one leaves that screen.
    await press(page, 'open Second', 'open Third', 'add a handler');

    await page.keyboard.press('Escape');
    await expect(page.getByText('late called 1')).toBeVisible();
    await page.keyboard.press('Escape');
    // A count of 0 shows that the Back which closed the third screen was not passed on to the
    // handler of the second.
    await expect(page.getByText('second called 0')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText('second called 1')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText('first called 0')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
    await expect(page.getByText('Velmora is closed')).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(0);
  });

  test("is also the browser's Back, even several times without touching the page", async ({
    page,
    bench,
  }) => {
    await page.goto(`${bench.origin}/app/#backKey`);
    await press(page, 'open Second', 'open Third');
    // No click or key comes between these three steps, so each Back has to work with what the two
    // presses above have left in the browser's history.
    await page.goBack();
    await expect(page.getByText('screen second')).toBeVisible();
    await page.goBack();
    await expect(page.getByText('second called 1')).toBeVisible();
    await page.goBack();
    await expect(page.getByText('screen first')).toBeVisible();
    await press(page, 'open Second');
    // The second screen's handler takes the first Back, and the next one leaves the screen. The
    // handler of the first screen must still be at 0 after that.
    await page.goBack();
    await page.goBack();
    await expect(page.getByText('screen first')).toBeVisible();
    await expect(page.getByText('first called 0')).toBeVisible();
  });

  test('belongs to an open window', async ({ page, bench }) => {
    await page.goto(`${bench.origin}/app/#backKey`);
    await press(page, 'open Second', 'open Third');

    await press(page, 'open window');
    await page.goBack();
    await expect(page.getByText('window', { exact: true })).toHaveCount(0);
    await expect(page.getByText('screen third')).toBeVisible();

    await press(page, 'open fixed window');
    // Neither Escape nor Back may close this window. If one did, the press on its own button below
    // would find nothing.
    await page.keyboard.press('Escape');
    await page.goBack();
    await press(page, 'close window');
    await expect(page.getByText('screen third')).toBeVisible();
  });
});

test('`onEndEditing` is called once, when the user submits or leaves the field', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#windows`);
  const field = page.getByLabel('name');
  const log = page.getByText('log:');

  await field.fill('alice');
  await field.press('Enter');
  // Enter causes both a submit and a blur, yet there is one `end`. Tab below causes just a blur,
  // and again one `end`.
  await expect(log).toHaveText('log: submit, blur, end alice');

  await field.fill('bob');
  await page.keyboard.press('Tab');
  await expect(log).toHaveText('log: submit, blur, end alice, blur, end bob');
});

test('a window reports when it has faded out, and ignores presses until then', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#windows`);
  await press(page, 'open window');
  const buy = button(page, 'buy');
  // The second click lands while the window fades out. If it counted, the log would have `bought`
  // twice.
  await buy.dblclick();
  await expect(page.getByText('log:')).toHaveText('log: bought, hidden');
  await expect(buy).toHaveCount(0);

  // Meanwhile no press reaches the page below either.
  await press(page, 'open window');
  // After the click, waiting for a resolved promise lets the app's pending updates run, but no
  // time for the fade to end. The point at 20, 20 then tells whether a press there would reach the
  // page below.
  const isPageReached = await buy.evaluate(async (button: HTMLElement) => {
    button.click();
    await Promise.resolve();
    return document.getElementById('root')?.contains(document.elementFromPoint(20, 20));
  });
  expect(isPageReached).toBe(false);
  await press(page, 'open window');
  await expect(buy).toBeVisible();
});

test('the second press of a double press doesn’t reach a button of the window that has opened under it', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#windows`);
  const buy = button(page, 'buy');
  // In the page itself, since the time for a double press is soon over on a busy machine.
  const isReached = await button(page, 'open window').evaluate(async (opener: HTMLElement) => {
    opener.click();
    await Promise.resolve();
    const shown = document.querySelector('[role=dialog] [role=button]');
    const { left = 0, top = 0 } = shown?.getBoundingClientRect() ?? {};
    // Looks 5 pixels inside the corner of the button, to see what a press there would hit. If no
    // window had opened, the result would be undefined rather than false, and the check would fail
    // too.
    return shown?.contains(document.elementFromPoint(left + 5, top + 5));
  });
  expect(isReached).toBe(false);
  // The keyboard works at once, since only the pointer is held off after opening.
  await buy.press('Enter');
  await expect(page.getByText('log:')).toHaveText('log: bought, hidden');

  await press(page, 'open window', 'buy');
  await expect(page.getByText('log:')).toHaveText('log: bought, hidden, bought, hidden');
});

/** Presses a button, and does the next thing before the page has changed on the screen. */
const pressThen = (page: Page, name: string, next: 'press Back' | 'enter the field') =>
  page.getByRole('button', { name, exact: true }).evaluate(async (button: HTMLElement, next) => {
    // A click from script runs its handlers at once. The wait after it lets the app's updates
    // finish before the next step, still within the same frame.
    button.click();
    await Promise.resolve();
    if (next === 'enter the field') document.querySelector('input')?.focus();
    else document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  }, next);

test('a window that fades out does not take the focus from a field', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#windows`);
  await press(page, 'open window');
  await pressThen(page, 'buy', 'enter the field');
  // One letter is typed during the fade and the other two after it. The field holds `bob` only if
  // it kept the focus all the way through.
  await page.keyboard.type('b');
  await expect(page.getByText('log:')).toHaveText('log: bought, hidden');
  await page.keyboard.type('ob');
  await expect(page.getByLabel('name')).toHaveValue('bob');
});

test('Back belongs to a window as soon as it opens, and no longer once it closes', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#windows`);
  // The window takes this Back, so the log gets no entry for it. The Back after `buy` comes during
  // the fade and goes to the page, which is why `back` stands between `bought` and `hidden`.
  await pressThen(page, 'open window', 'press Back');
  await pressThen(page, 'buy', 'press Back');
  await expect(page.getByText('log:')).toHaveText('log: bought, back, hidden');
});

/** The buttons that a screen reader finds on the page. */
async function readButtons(page: Page): Promise<string[]> {
  // The accessibility tree is what the browser hands to a screen reader. It leaves out what is
  // covered by `aria-hidden` or `inert`, which a search by selector would still find.
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  return nodes
    .filter(({ ignored, role }) => !ignored && role?.value === 'button')
    .map(({ name }) => String(name?.value).toLowerCase());
}

test('a screen reader finds only what is in front, also when a busy overlay can’t be seen yet', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#windows`);
  await press(page, 'open window');
  await expect(button(page, 'buy')).toBeVisible();
  expect(await readButtons(page)).toEqual(['buy', 'show alert above']);

  // The `?` makes this a new address, so the page is loaded again. A change of the hash alone
  // would keep the open window.
  await page.goto(`${bench.origin}/app/?#form`);
  await press(page, 'Later');
  // Read once and without waiting: the buttons must be gone for a screen reader before the overlay
  // can be seen. The poll below then waits until they are back.
  expect(await readButtons(page)).toEqual([]);
  await expect.poll(() => readButtons(page)).toContain('later');
});

test('an alert stays above everything until its button is pressed', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#windows`);
  await press(page, 'open window', 'show alert above');
  const alert = page.getByRole('alertdialog', { name: 'No connection' });
  const ok = alert.getByRole('button', { name: 'Ok' });
  await expect(ok).toBeFocused();

  for (const key of ['Escape', 'Escape', 'Tab', 'Tab', 'Tab']) await page.keyboard.press(key);
  await page.goBack();
  await page.mouse.click(5, 5);
  await expect(alert).toBeVisible();
  // Gives the nearest dialog around the focus, or the body if the focus has slipped out to the
  // page.
  expect(await page.evaluate(() => document.activeElement?.closest('dialog, body')?.tagName)).toBe(
    'DIALOG',
  );

  // The click beside the alert may have taken the focus off its button. Enter confirms only if Tab
  // leads back there.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(alert).toHaveCount(0);
  await expect(page.getByText('log:')).toHaveText('log: confirmed');
  await expect(button(page, 'buy')).toBeVisible();
});
