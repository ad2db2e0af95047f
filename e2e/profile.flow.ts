/*
 * Checks what the pages of the drawer keep: key files in the profile, and notices and language in
 * the settings. The key flow makes new keys, saves them as a file and a copied text, and imports
 * the file on a second phone to compare the two. The settings flow changes values and reads them
 * again after a reload. Waiters for downloads and file choosers start before the press that causes
 * them, or the event could be missed.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, loseAnswer, skipGreetings, test } from './flow';
import { button, press, toast } from './page';
import { type DemoUser, game, passwordOf, signInAs } from './people';

// Reading the clipboard needs a permission, which holds for one browser context. The second phone
// below therefore asks for its own.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

/** Opens a page of the drawer from the game. */
async function openFromDrawer(page: Page, name: string): Promise<void> {
  await press(page, 'Open the main pages', 'View more');
  await press(page, name);
}

async function openProfile(page: Page, origin: string, userId: DemoUser): Promise<void> {
  await signInAs(page, origin, userId);
  await openFromDrawer(page, 'Profile');
  await expect(page.getByRole('heading', { name: `@${userId}` })).toBeVisible();
}

async function importKeyFile(page: Page, name: string, buffer: Buffer): Promise<void> {
  // The chooser is caught before it opens a window of the system. The file is made from the
  // buffer, so a flow can give the same content any name.
  const picker = page.waitForEvent('filechooser');
  await press(page, 'Import: Private key');
  await (await picker).setFiles({ name, mimeType: 'application/octet-stream', buffer });
}

test('new keys outlive a lost answer, a lost phone and the end of the session', async ({
  page,
  app,
  browser,
}) => {
  await openProfile(page, app.origin, 'alice');
  await press(page, 'New key file', 'Confirm');
  const password = page.getByTestId('passwordPrompt');
  await password.fill('wrong2026');
  await press(page, 'Submit');
  await expect(page.getByText('Please enter your password correctly')).toBeVisible();
  await password.fill(passwordOf('alice'));
  // Set only after the wrong password has been refused, so that the lost answer is the one to the
  // correct password.
  await loseAnswer(page, '**/keys/re-issue');
  await press(page, 'Submit');
  await expect(page.getByText(/Press “Submit” again/)).toBeVisible();
  // The password is not typed again: the prompt has to keep it for the second try.
  await press(page, 'Submit');

  await expect(page.getByTestId('keys')).toBeVisible();
  const download = page.waitForEvent('download');
  await press(page, 'Share with');
  const file = await readFile(await (await download).path());
  await press(page, 'Close', 'Copy: Private key');
  // Copying ends some time after the press. The toast tells when the clipboard can be read.
  await expect(toast(page)).toHaveText('Copied');
  const privateKey = await copied(page);

  // A page from `browser` has a context of its own with empty storage, so it stands for a phone
  // without any keys.
  const phone = await browser.newPage({ permissions: ['clipboard-read', 'clipboard-write'] });
  await skipGreetings(phone);
  await openProfile(phone, app.origin, 'alice');
  // Both imports have the same content. `bruno.txt` is refused for its name, while `alice
  // (1).vkey`, as a browser names a second download, is accepted.
  await importKeyFile(phone, 'bruno.txt', file);
  await expect(toast(phone)).toHaveText('File incorrect');
  await importKeyFile(phone, 'alice (1).vkey', file);
  // An imported key stays covered until the user asks to see it.
  await expect(phone.getByText(privateKey)).toBeHidden();
  await press(phone, 'View more: Private key');
  await expect(phone.getByText(privateKey)).toBeVisible();
  await press(phone, 'Close', 'Copy: Private key');
  await expect(toast(phone)).toHaveText('Copied');
  expect(await copied(phone)).toBe(privateKey);
  await phone.close();

  // The sign-in on the other phone has ended this session. The new key file begins another one.
  await press(page, 'Update');
  await expect(page.getByText('This token is not valid')).toBeVisible();
  await press(page, 'Ok');
  await expect(game(page)).toBeVisible();
});

test('a language shows at once on open pages, and the settings outlive a restart', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openFromDrawer(page, 'Settings');
  const notice = page.getByRole('switch', { name: 'Attendance' });
  await expect(notice).toBeChecked();
  await expect(button(page, 'Update')).toBeDisabled();
  await notice.click();
  await press(page, 'Update');
  await expect(toast(page)).toHaveText('Change setting successfully.');

  await press(page, 'Language: English');
  await page.getByRole('radio', { name: 'Spanish' }).click();
  await expect(page.getByRole('heading', { name: 'Ajustes' })).toBeVisible();

  await page.reload();
  await expect(game(page)).toBeVisible();
  // The buttons have Spanish names now, so these presses also prove that the language outlived the
  // reload.
  await press(page, 'Abrir las páginas principales', 'Ver más', 'Ajustes');
  // Found by position, since the names of the switches are translated too.
  await expect(page.getByRole('switch').first()).not.toBeChecked();
  await expect(page.getByRole('switch').last()).toBeChecked();
});
