import { expect, test } from './flow';
import { signInAs } from './people';

test('the website opens inside the app, the terms of use and one answer of the FAQ at a time', async ({
  page,
  app,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const drawer = page.getByTestId('drawer');
  await signInAs(page, app.origin, 'alice');
  await button('Open the main pages').click();

  await button('View more').click();
  await drawer.getByRole('link', { name: 'Website' }).click();
  const website = page.frameLocator('iframe[title="Website"]');
  await expect(website.getByRole('heading', { name: 'Velmora' })).toBeVisible();
  await button('Back').click();
  await expect(button('Back to the game')).toBeVisible();

  await button('View more').click();
  await drawer.getByRole('link', { name: 'Terms of use' }).click();
  await expect(page.getByText('16. Contact')).toBeAttached();
  await button('Back').click();

  await button('View more').click();
  await drawer.getByRole('button', { name: 'FAQ' }).click();
  const first = page.getByText('turns what you have earned by the hour into sKova');
  await button('What is a Trelping?').click();
  await expect(first).toBeVisible();
  await button('How do I delete my account?').click();
  await expect(first).toBeHidden();
  await expect(page.getByRole('link', { name: 'help@velmora.example' })).toBeVisible();
  await button('How do I delete my account?').click();
  await expect(page.getByRole('link')).toBeHidden();
});
