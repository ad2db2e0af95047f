/*
 * Checks shared components in a real browser: keyboard use of a form, the size of controls, room
 * for enlarged texts, and the busy overlay. Each test opens a page of the bench app, chosen by the
 * address's hash, and acts on it through Playwright. Assertions on locators retry until they hold
 * or time out, so the tests need no fixed delays. The text size test changes styles inside the
 * page itself.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './flow';
import { button, press } from './page';

/** Does what Android does with the texts of an app when the user has set a larger text size. */
async function enlargeTexts(page: Page, factor: number): Promise<void> {
  await page.evaluate((by) => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto], [dir=auto] span')];
    // All sizes are measured before one is changed. A nested span may inherit its size: at factor
    // 2, a 14px parent set to 28px first would make the span measure 28px and end at 56px.
    const sizes = texts.map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      return [Number.parseFloat(fontSize), Number.parseFloat(lineHeight)] as const;
    });
    sizes.forEach(([size, line], index) => {
      const style = texts[index]?.style;
      if (!style) return;
      style.fontSize = `${size * by}px`;
      // A line height of `normal` parses to NaN and is left alone, so it goes on following the
      // font size.
      if (line) style.lineHeight = `${line * by}px`;
    });
  }, factor);
}

test('a form can be filled in by keyboard, and checks each field that is left', async ({
  page,
  bench,
}) => {
  await page.goto(`${bench.origin}/app/#form`);
  const email = page.getByLabel('Enter your email');
  await expect(email).toBeVisible();

  await page.keyboard.press('Tab');
  await expect(button(page, 'Back')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(email).toBeFocused();
  await page.keyboard.type('alice');
  // The address is incomplete, but no error may show while the field still has the focus. The Tab
  // that follows leaves the field and brings the message up.
  await expect(page.getByText('Invalid email address.')).toBeHidden();
  await page.keyboard.press('Tab');
  await expect(page.getByText('Invalid email address.')).toBeVisible();

  await email.fill('alice@velmora.example');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('img', { name: 'Verified' })).toBeVisible();
  const confirm = button(page, 'Confirm');
  await expect(confirm).toBeDisabled();
  // The last Tab moved the focus to the next field, so this types there. It is the missing input
  // that enables Confirm.
  await page.keyboard.type('secret12');
  await expect(confirm).toBeEnabled();
  // Confirm can take the focus only now that it is enabled, and Enter then presses it without a
  // mouse.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Notice')).toBeVisible();
});

test('all buttons and fields are large enough for a thumb', async ({ page, bench }) => {
  for (const name of ['form', 'pieces']) {
    await page.goto(`${bench.origin}/app/#${name}`);
    // Going to an address that differs only in its hash does not load the document again, so the
    // second round needs the reload to start afresh.
    await page.reload();
    const controls = page.locator('[role=button], input');
    // `all()` takes the controls present at that moment without waiting, so one must be visible
    // first or the loop could pass over an empty list.
    await expect(controls.first()).toBeVisible();
    for (const control of await controls.all()) {
      const box = await control.boundingBox();
      // The second argument labels a failure with the control's text. A control without a box
      // gives undefined, which fails the check too.
      expect(box?.width, await control.innerText()).toBeGreaterThanOrEqual(44);
      expect(box?.height, await control.innerText()).toBeGreaterThanOrEqual(44);
    }
  }
});

test('enlarged texts are not cut off, in both reading directions', async ({ page, bench }) => {
  for (const language of ['en', 'ar']) {
    await page.goto(`${bench.origin}/app/?language=${language}#pieces`);
    await expect(page.getByRole('button').first()).toBeVisible();
    await enlargeTexts(page, 2);
    // Collects the texts that overflow their own box or stick out of their parent. One pixel is
    // tolerated for rounding: in a parent 40px high, a text of 41px passes and one of 42px is
    // reported.
    const cut = await page.evaluate(() =>
      [...document.querySelectorAll<HTMLElement>('[dir=auto]')]
        .filter((text) => {
          const inner = text.getBoundingClientRect();
          const outer = text.parentElement?.getBoundingClientRect();
          return (
            text.scrollWidth > text.clientWidth + 1 ||
            (outer && (inner.height > outer.height + 1 || inner.width > outer.width + 1))
          );
        })
        .map((text) => text.textContent),
    );
    // Comparing with an empty list, rather than counting, makes a failure print the texts that
    // were cut.
    expect(cut).toEqual([]);
  }
});

test('the busy overlay stays until the request has ended', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#form`);
  await press(page, 'Later');
  const overlay = page.getByRole('progressbar', { name: 'Processing' });
  await expect(overlay).toBeVisible();
  // Escape must not dismiss the overlay, so it is expected to be visible once more before the wait
  // for its end.
  await page.keyboard.press('Escape');
  await expect(overlay).toBeVisible();
  await expect(overlay).toBeHidden();
  await expect(page.getByLabel('Enter your email')).toBeVisible();
});
