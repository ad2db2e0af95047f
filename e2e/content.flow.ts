import { expect, test } from './flow';
import { button, press, toast } from './page';
import { signInAs } from './people';

test('the website opens inside the app, the terms of use and one answer of the FAQ at a time', async ({
  page,
  app,
}) => {
  const drawer = page.getByTestId('drawer');
  await signInAs(page, app.origin, 'alice');
  await press(page, 'Open the main pages');

  await press(page, 'View more');
  await drawer.getByRole('link', { name: 'Website' }).click();
  const website = page.frameLocator('iframe[title="Website"]');
  await expect(website.getByRole('heading', { name: 'Velmora' })).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'Back to the game')).toBeVisible();

  await press(page, 'View more');
  await drawer.getByRole('link', { name: 'Terms of use' }).click();
  await expect(page.getByText('16. Contact')).toBeAttached();
  await press(page, 'Back');

  await press(page, 'View more');
  await drawer.getByRole('button', { name: 'FAQ' }).click();
  const first = page.getByText('turns what you have earned by the hour into sKova');
  await press(page, 'What is a Trelping?');
  await expect(first).toBeVisible();
  await press(page, 'How do I delete my account?');
  await expect(first).toBeHidden();
  await expect(page.getByRole('link', { name: 'help@velmora.example' })).toBeVisible();
  await press(page, 'How do I delete my account?');
  await expect(page.getByRole('link')).toBeHidden();
});

test('texts that don’t load at first come by themselves: those of a language, and the questions', async ({
  page,
  app,
}) => {
  const drawer = page.getByTestId('drawer');
  const texts = /\/(de|en)-\w+\.js/;
  await signInAs(page, app.origin, 'alice');
  await press(page, 'Open the main pages', 'View more');
  await page.route(texts, (route) => route.abort());
  await drawer.getByRole('button', { name: 'FAQ' }).click();
  await expect(toast(page)).toContainText('network');
  await page.unroute(texts);
  await expect(button(page, 'What is a Trelping?')).toBeVisible();
  await press(page, 'Back', 'View more');

  await page.route(texts, (route) => route.abort());
  await drawer.getByRole('button', { name: 'Settings' }).click();
  await press(page, 'Language: English');
  const isAsked = page.waitForRequest(texts);
  await page.getByRole('radio', { name: 'German' }).click();
  await isAsked;
  await expect(button(page, 'Language: German (Deutsch)')).toBeVisible();
  await page.unroute(texts);
  await expect(button(page, 'Sprache: German (Deutsch)')).toBeVisible();
});
