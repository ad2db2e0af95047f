import type { Page } from '@playwright/test';
import { expect, loseAnswer, test } from './flow';

type Screen = 'TransferScreen' | 'DorvikTransferScreen' | 'CKovaTransferScreen';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const rows = (page: Page) => page.getByTestId('transactionRow');
const openHistory = (page: Page) => page.getByRole('tab', { name: 'History' }).click();
const balanceOf = async (page: Page) =>
  Number((await page.getByTestId('balance').innerText()).replace(/[^\d.]/g, ''));

async function openScreen(page: Page, origin: string, screen: Screen, user = 'alice') {
  await page.goto(`${origin}/app/?user=${user}#transfers`);
  const answered = page.waitForResponse('**/balance');
  await button(page, new RegExp(`^${screen}$`)).click();
  await answered;
  await expect(page.getByTestId('balance')).not.toHaveText(/^0\D/);
}

/** Fills in the form and confirms it. */
async function send(page: Page, to: string, amount: string, password: string, memo = '') {
  await page.getByTestId('receiverId').fill(to);
  await page.getByTestId('checkReceiver').click();
  await expect(page.getByText('ID available').last()).toBeVisible();
  await page.getByTestId('amount').fill(amount);
  await page.getByTestId('memo').fill(memo);
  await confirm(page, password);
}

async function confirm(page: Page, password: string) {
  await button(page, 'Send').click();
  await expect(page.getByTestId('order')).toBeVisible();
  await button(page, 'Send').last().click();
  await page.getByTestId('passwordPrompt').fill(password);
  await button(page, 'Confirm').dblclick();
}

const SCREENS: [Screen, sign: string][] = [
  ['TransferScreen', 'ϟ'],
  ['DorvikTransferScreen', '₰'],
  ['CKovaTransferScreen', 'ϟ'],
];

for (const [screen, sign] of SCREENS) {
  test(`two users send each other coins on the ${screen}, and both see it`, async ({
    page,
    bench,
    browser,
  }) => {
    await openScreen(page, bench.origin, screen);
    const before = await balanceOf(page);
    await send(page, 'bruno', '0.3', 'alice2026', 'Tea');
    await expect(page.getByText('The transaction has been completed')).toBeVisible();
    await expect(rows(page).filter({ hasText: 'Tea' })).toHaveText(
      new RegExp(`bruno.*-0\\.3${sign}$`),
    );
    await page.getByRole('tab', { name: 'Send' }).click();
    expect(await balanceOf(page)).toBe(Number((before - 1.3).toFixed(6)));

    const other = await browser.newPage();
    await openScreen(other, bench.origin, screen, 'bruno');
    await openHistory(other);
    await button(other, 'Refresh the history').click();
    await expect(rows(other).filter({ hasText: 'Tea' })).toHaveText(
      new RegExp(`alice.*\\+0\\.3${sign}$`),
    );
    await other.getByRole('tab', { name: 'Send' }).click();
    await send(other, 'alice', '2', 'bruno2026', 'Thanks');
    await expect(rows(other).filter({ hasText: 'Thanks' })).toContainText(`-2${sign}`);
  });
}

test('a refused transfer loses nothing, and the same press works again', async ({
  page,
  bench,
}) => {
  // The phone believes in more than there is, as after a payment from another phone.
  const data = { balance: 900_000, reserved: 0 };
  await page.route('**/cKova/balance', (route) => route.fulfill({ json: { success: true, data } }));
  await openScreen(page, bench.origin, 'CKovaTransferScreen');
  await send(page, 'bruno', '800000', 'alice2026');
  await expect(page.getByText('Your balance is too low.')).toBeVisible();
  await expect(page.getByTestId('receiverId')).toHaveValue('bruno');
  await expect(page.getByTestId('amount')).toHaveValue('800,000');

  await page.getByTestId('amount').fill('5');
  await confirm(page, 'alice2025');
  await expect(page.getByRole('alert')).toContainText(/password/i);
  await confirm(page, 'alice2026');
  await expect(rows(page).filter({ hasText: 'bruno' })).toHaveCount(1);
});

for (const screen of ['TransferScreen', 'CKovaTransferScreen'] as const) {
  test(`a transfer on the ${screen} is made once when its answer gets lost`, async ({
    page,
    bench,
  }) => {
    await openScreen(page, bench.origin, screen);
    const before = await balanceOf(page);
    await loseAnswer(page, '**/transfer');
    // The history can't be had either, once the transfer is sent.
    let isDown = false;
    await page.route('**/history', (route) => (isDown ? route.abort() : route.continue()));
    page.on('request', (request) => {
      if (request.url().endsWith('/transfer')) isDown = true;
    });
    await send(page, 'bruno', '10', 'alice2026', 'Lost');
    await expect(page.getByText('This transfer may have been made')).toBeVisible();
    await expect(page.getByTestId('amount')).toHaveValue('10');

    // It is not forgotten when the app is closed.
    await page.reload();
    await button(page, new RegExp(`^${screen}$`)).click();
    await expect(page.getByText('This transfer may have been made')).toBeVisible();
    await expect(page.getByTestId('receiverId')).toHaveValue('bruno');
    await expect(button(page, 'Send')).toBeHidden();

    isDown = false;
    await expect(page.getByText('The transaction has been completed')).toBeVisible();
    await expect(rows(page).filter({ hasText: 'Lost' })).toHaveCount(1);
    await page.getByRole('tab', { name: 'Send' }).click();
    await expect.poll(() => balanceOf(page)).toBe(before - 11);
  });
}

test('a transfer that never arrived can be sent again', async ({ page, bench }) => {
  await openScreen(page, bench.origin, 'DorvikTransferScreen');
  const before = await balanceOf(page);
  await page.route('**/transfer', (route) => route.abort(), { times: 1 });
  await send(page, 'bruno', '10', 'alice2026', 'Again');
  await expect(page.getByText('This transfer may have been made')).toBeVisible();
  await expect(page.getByText('The transfer was not made.')).toBeVisible();

  await confirm(page, 'alice2026');
  await expect(rows(page).filter({ hasText: 'Again' })).toHaveCount(1);
  await page.getByRole('tab', { name: 'Send' }).click();
  await expect.poll(() => balanceOf(page)).toBe(before - 11);
});

test('the full history takes the password and a fee, and has every transfer once', async ({
  page,
  bench,
}) => {
  await openScreen(page, bench.origin, 'TransferScreen');
  await openHistory(page);
  const download = async (password: string) => {
    await button(page, 'Download the full history').click();
    await expect(page.getByText('1ϟ fee to download full transaction history')).toBeVisible();
    await button(page, 'Yes').click();
    await page.getByTestId('passwordPrompt').fill(password);
    await button(page, 'Confirm').click();
  };
  await download('alice2025');
  await expect(page.getByRole('alert')).toContainText(/password/i);
  await expect(rows(page)).toHaveCount(0);

  await download('alice2026');
  await expect(rows(page)).toHaveCount(10);
  await expect(rows(page).first()).toContainText('Full history');
  await button(page, /^Page \d+$/)
    .last()
    .click();
  await expect(rows(page).last()).toContainText('Welcome');

  await button(page, 'Refresh the history').click();
  await expect(page.getByText(/^\d+s$/)).toBeVisible();
  await expect(rows(page).first()).toContainText('Full history');
});
