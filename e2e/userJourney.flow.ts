import type { Page } from '@playwright/test';
import { expect, skipGreetings, test } from './flow';
import { button, mainTab, openFromMenu, openWallet, press } from './page';
import {
  agreeToTerms,
  chooseCharacter,
  NEW_PASSWORD,
  passwordOf,
  signInAs,
  typeNewUser,
} from './people';
import { send } from './transfer';

async function acceptInvitation(page: Page, link: string): Promise<void> {
  await page.goto(link);
  await page.getByRole('link', { name: 'Open the app' }).click();
  await page.waitForURL('**/app/');
  await agreeToTerms(page, page.url());
  await typeNewUser(page, 'newfriend');
  await page.getByTestId('register').click();
  await press(page, 'Later');
}

async function saveKeyFile(page: Page): Promise<void> {
  const download = page.waitForEvent('download');
  await press(page, 'Share with');
  await download;
  await press(page, 'Yes');
}

test('an invited friend plays, gets coins, exchanges them, and leaves again', async ({
  page,
  app,
  browser,
}) => {
  test.slow();
  await acceptInvitation(page, `${app.origin}/website/alice`);
  await chooseCharacter(page);
  await openFromMenu(page, 'Activity');
  await press(page, 'START', 'CONFIRM');
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'Open the main pages');
  await saveKeyFile(page);

  const phone = await browser.newPage();
  await skipGreetings(phone);
  await signInAs(phone, app.origin, 'alice');
  await openWallet(phone, 'cKova');
  await send(phone, 'newfriend', '40', passwordOf('alice'));
  await expect(phone.getByText('The transaction has been completed')).toBeVisible();
  await phone.close();

  await mainTab(page, 'Assets').click();
  await press(page, 'Exchange');
  const left = page.getByTestId('fromAfter');
  await expect(left).toHaveText('40ϟ');
  await page.getByTestId('amount').fill('25');
  await expect(left).toHaveText('15ϟ');
  await page.getByTestId('exchange').click();
  await button(page, 'Exchange').last().click();
  await expect(page.getByTestId('transactionRow')).toContainText('+24ϟ');
  await press(page, 'Back', 'Home');

  await page.getByRole('link', { name: 'Settings' }).click();
  await press(page, 'Language: English');
  await page.getByRole('radio', { name: 'Spanish' }).click();
  await expect(page.getByRole('heading', { name: 'Ajustes' })).toBeVisible();
  await press(page, /Español/);
  await page.getByRole('radio', { name: 'English' }).click();

  await press(page, 'Back', 'Profile', 'Delete account', 'Confirm');
  await page.getByTestId('passwordPrompt').fill(NEW_PASSWORD);
  await press(page, 'Delete');
  await expect(page.getByTestId('signInId')).toHaveValue('');
});
