import type { Page } from '@playwright/test';
import { FAILURES } from './failures';
import { control, expect, loseAnswer, test } from './flow';
import { button, press, toast } from './page';
import { agreeToTerms, game, mailedCode, passwordOf, signInAs } from './people';

async function openProfile(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'View more' }).click();
  await page.getByRole('menuitem', { name: 'Profile' }).click();
  await expect(page.getByText('Delete account')).toBeVisible();
}

test('a phone number is confirmed by its code, after a wrong one and lost answers', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openProfile(page);
  await press(page, 'Phone number');
  await page.getByTestId('phoneNumber').fill('0151 12345678');
  await expect(button(page, 'Send')).toBeDisabled();
  await page.getByTestId('phoneCountry').click();
  await page.getByPlaceholder(/country/).fill('germ');
  await page.getByText('Germany (+49)').click();

  const isCaught = FAILURES['is caught by a network’s sign-in page'];
  await page.route('**/phone-number', isCaught, { times: 1 });
  await press(page, 'Send');
  await expect(toast(page)).toContainText('network');
  await page.route('**/phone-number', FAILURES['meets a service that is down'], { times: 1 });
  await press(page, 'Send');
  await expect(toast(page)).toHaveText('Errors, contact admin for support');
  await loseAnswer(page, '**/phone-number');
  await press(page, 'Send');
  await expect(toast(page)).toContainText('network');
  await press(page, 'Send');
  await expect(page.getByText('+4915112345678')).toBeVisible();

  const code = await mailedCode(page, app.origin);
  await page.getByTestId('phoneCodeInput').fill(code === '123456' ? '654321' : '123456');
  await press(page, 'Confirm');
  await expect(toast(page)).toHaveText('Incorrect verification code');
  await page.getByTestId('phoneCodeInput').fill(code);
  await page.route('**/phone-number/confirm', FAILURES['is refused'], { times: 1 });
  await press(page, 'Confirm');
  await expect(toast(page)).toHaveText('Errors, contact admin for support');
  await loseAnswer(page, '**/phone-number/confirm');
  await press(page, 'Confirm');
  const confirmed = button(page, 'Phone number, Completed');
  await expect(confirmed).toBeDisabled();
  await page.reload();
  await openProfile(page);
  await expect(confirmed).toBeDisabled();
});

test('a removed account leaves nothing on the phone, and its ID can be registered anew', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openProfile(page);
  const remove = async (password: string) => {
    await press(page, 'Delete account', 'Confirm');
    await page.getByTestId('passwordPrompt').fill(password);
    await press(page, 'Delete');
  };
  await remove('wrong2026');
  await expect(toast(page)).toHaveText('Please enter your password correctly');
  await control(page, app.origin, 'faults', { '/api/account/remove': { status: 503 } });
  await remove(passwordOf('alice'));
  await expect(toast(page)).toHaveText('Out of order.');
  await control(page, app.origin, 'faults', {});
  await loseAnswer(page, '**/account/remove');
  await remove(passwordOf('alice'));
  await expect(page.getByTestId('signIn')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('signIn')).toBeVisible();

  await agreeToTerms(page, `${app.origin}/app/`);
  await page.getByTestId('registerId').fill('alice');
  await page.getByTestId('registerCheckId').click();
  await page.getByTestId('registerPassword').fill('sunny2026');
  await page.getByTestId('registerPasswordAgain').fill('sunny2026');
  await page.getByTestId('register').click();
  await press(page, 'Later');
  await expect(game(page)).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Girl' })).toBeVisible();
});
