import type { Page } from '@playwright/test';
import { FAILURES, hideOutcomes, holdRequests } from './failures';
import { control, expect, loseAnswer, skipGreetings, test } from './flow';
import { button, figureIn, openWallet, press, toast } from './page';
import { type DemoUser, passwordOf, signInAs } from './people';
import { confirmTransfer, send } from './transfer';

type Coin = 'sKova' | 'Dorvik' | 'cKova';

const rows = (page: Page) => page.getByTestId('transactionRow');
const openHistory = (page: Page) => page.getByRole('tab', { name: 'History' }).click();
const balanceOf = (page: Page) => figureIn(page.getByTestId('balance'));

/** Signs in and opens the coin's page from the wallet. */
async function openScreen(page: Page, origin: string, coin: Coin, user: DemoUser = 'alice') {
  await signInAs(page, origin, user);
  await openFromWallet(page, coin);
}

async function openFromWallet(page: Page, coin: Coin) {
  await openWallet(page);
  const answered = page.waitForResponse('**/balance');
  if (coin === 'Dorvik') {
    await press(page, 'Assets', /^Dorvik/);
  } else await press(page, coin);
  await answered;
}

async function download(page: Page, password: string) {
  await press(page, 'All: Download the full history');
  await expect(page.getByText('1ϟ fee to download full transaction history')).toBeVisible();
  await press(page, 'Yes');
  await page.getByTestId('passwordPrompt').fill(password);
  await press(page, 'Confirm');
}

const COINS: [Coin, sign: string][] = [
  ['sKova', 'ϟ'],
  ['Dorvik', '₰'],
  ['cKova', 'ϟ'],
];

for (const [coin, sign] of COINS) {
  test(`two users send each other ${coin}, and both see it`, async ({ page, app, browser }) => {
    await openScreen(page, app.origin, coin);
    const before = await balanceOf(page);
    await send(page, 'julia', '5.3', passwordOf('alice'), 'Tea');
    await expect(page.getByText('The transaction has been completed')).toBeVisible();
    const sent = rows(page).filter({ hasText: 'Tea' });
    await expect(sent).toHaveText(new RegExp(`julia.*-5\\.3${sign}\\d{4}-`));
    await page.getByRole('tab', { name: 'Send' }).click();
    expect(await balanceOf(page)).toBe(Number((before - 6.3).toFixed(6)));

    const phone = await browser.newPage();
    await skipGreetings(phone);
    await openScreen(phone, app.origin, coin, 'julia');
    await openHistory(phone);
    const received = rows(phone).filter({ hasText: 'Tea' });
    await expect(received).toHaveText(new RegExp(`alice.*\\+5\\.3${sign}\\d{4}-`));
    await phone.getByRole('tab', { name: 'Send' }).click();
    await send(phone, 'alice', '2', passwordOf('julia'), 'Thanks');
    await expect(rows(phone).filter({ hasText: 'Thanks' })).toContainText(`-2${sign}`);
    await phone.close();

    await openHistory(page);
    await press(page, 'Refresh the history');
    await expect(rows(page).first()).toContainText(`+2${sign}`);
  });
}

test('a press on a balance opens its page, also when the balance arrives under the finger', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  const release = await holdRequests(page, '**/balance');
  await openWallet(page, 'Assets');
  const row = page.getByTestId('assetDorvik');
  await row.getByText('-', { exact: true }).hover();
  await page.mouse.down();
  release();
  await expect(row).toContainText(/\d₰/);
  await page.mouse.up();
  await expect(page.getByTestId('receiverId')).toBeVisible();
});

test('a receiver can be checked again after any failure, and a late answer is for nobody else', async ({
  page,
  app,
}) => {
  await openScreen(page, app.origin, 'cKova');
  const receiver = page.getByTestId('receiverId');
  const check = page.getByTestId('checkReceiver');
  const { 'is answered late': late, ...failures } = FAILURES;
  for (const fail of Object.values(failures)) {
    await page.route('**/find-receiver', fail, { times: 1 });
    await receiver.fill('bruno');
    await check.click();
    await expect(toast(page)).toContainText(/network|Out of order|Not now/);
    await check.click();
    await expect(check).toBeHidden();
    await expect(page.getByText('ID available')).toBeVisible();
    await receiver.fill('');
  }

  await page.route('**/find-receiver', late, { times: 1 });
  await receiver.fill('bruno');
  const answered = page.waitForResponse('**/find-receiver');
  await check.click();
  await receiver.fill('nobody');
  await answered;
  await check.click();
  await expect(page.getByText('The ID is not found!')).toBeVisible();
  await expect(check).toBeEnabled();
});

test('a refused transfer loses nothing, and the same press works again', async ({ page, app }) => {
  // The phone believes in more than there is, as after a payment from another phone.
  const data = { balance: 900_000, reserved: 0 };
  await page.route('**/cKova/balance', (route) => route.fulfill({ json: { success: true, data } }));
  await openScreen(page, app.origin, 'cKova');
  await send(page, 'bruno', '800000', passwordOf('alice'));
  await expect(page.getByText('Your balance is too low.')).toBeVisible();
  await expect(page.getByTestId('receiverId')).toHaveValue('bruno');
  await expect(page.getByTestId('amount')).toHaveValue('800,000');

  // Keys in the middle of the amount count there, though its commas move.
  const amount = page.getByTestId('amount');
  await amount.fill('123456');
  for (const key of ['ArrowLeft', 'ArrowLeft', 'Backspace', 'Backspace', '9'])
    await amount.press(key);
  await expect(amount).toHaveValue('12,956');

  await amount.fill('5');
  await confirmTransfer(page, 'alice2025');
  await expect(toast(page)).toContainText(/password/i);
  await confirmTransfer(page, passwordOf('alice'));
  await expect(rows(page).filter({ hasText: 'bruno' })).toHaveCount(1);
});

for (const coin of ['sKova', 'cKova'] as const) {
  test(`a transfer of ${coin} is made once when its answer gets lost`, async ({ page, app }) => {
    await openScreen(page, app.origin, coin);
    const before = await balanceOf(page);
    await loseAnswer(page, '**/transfer');
    const showOutcomes = await hideOutcomes(page);
    await send(page, 'bruno', '10', passwordOf('alice'), 'Lost');
    await expect(page.getByText('This transaction may have been made')).toBeVisible();
    await expect(page.getByTestId('amount')).toHaveValue('10');

    // It is not forgotten when the app is closed.
    await page.reload();
    await openFromWallet(page, coin);
    await expect(page.getByText('This transaction may have been made')).toBeVisible();
    await expect(page.getByTestId('receiverId')).toHaveValue('bruno');
    await expect(button(page, 'Send')).toBeHidden();

    await showOutcomes();
    await expect(page.getByText('The transaction has been completed')).toBeVisible();
    await expect(rows(page).filter({ hasText: 'Lost' })).toHaveCount(1);
    await page.getByRole('tab', { name: 'Send' }).click();
    await expect.poll(() => balanceOf(page)).toBe(before - 11);

    // An equal transfer later is another one.
    await send(page, 'bruno', '10', passwordOf('alice'), 'Lost');
    await expect(rows(page).filter({ hasText: 'Lost' })).toHaveCount(2);
    await page.getByRole('tab', { name: 'Send' }).click();
    await expect.poll(() => balanceOf(page)).toBe(before - 22);
  });
}

test('a transfer that has yet to arrive can be sent again, and is made once', async ({
  page,
  app,
}) => {
  await openScreen(page, app.origin, 'Dorvik');
  const before = await balanceOf(page);
  const onItsWay = page.waitForRequest('**/transfer');
  await page.route('**/transfer', (route) => route.abort(), { times: 1 });
  await send(page, 'bruno', '10', passwordOf('alice'), 'Again');
  await expect(page.getByText('The transaction was not made.')).toBeVisible();
  expect((await page.request.fetch(await onItsWay)).status()).toBe(409);

  await confirmTransfer(page, passwordOf('alice'));
  await expect(rows(page).filter({ hasText: 'Again' })).toHaveCount(1);
  await page.getByRole('tab', { name: 'Send' }).click();
  await expect.poll(() => balanceOf(page)).toBe(before - 11);
});

test('a settlement shows the days that it has paid for', async ({ page, app }) => {
  await openScreen(page, app.origin, 'cKova');
  await openHistory(page);
  await download(page, passwordOf('alice'));
  const settlement = rows(page).filter({ hasText: 'Orbisfeld' }).first();
  await expect(rows(page)).toHaveCount(10);
  for (let next = 2; !(await settlement.isVisible()); next++) {
    await press(page, `Page ${next}`);
    await expect(button(page, `Page ${next}`)).toBeDisabled();
  }
  await page.route('**/settlement', (route) => route.abort(), { times: 1 });
  await settlement.click();
  await expect(toast(page)).toContainText('network');
  await settlement.click();
  await expect(page.getByTestId('settlement')).toContainText(/1\+3\.6ϟ10 land\d{4}-\d\d-\d\d/);
  await press(page, 'Close');
  await expect(page.getByTestId('settlement')).toBeHidden();
});

test('the full history takes the password and a fee, and has every transfer once', async ({
  page,
  app,
}) => {
  await openScreen(page, app.origin, 'sKova');
  await openHistory(page);
  await download(page, 'alice2025');
  await expect(toast(page)).toContainText(/password/i);
  await expect(rows(page)).toHaveCount(0);

  await loseAnswer(page, '**/full-history');
  await download(page, passwordOf('alice'));
  await expect(toast(page)).toContainText('network');
  await control(page, app.origin, 'clock', { forward: 3_600_000 });

  await download(page, passwordOf('alice'));
  await expect(rows(page)).toHaveCount(10);
  await expect(rows(page).first()).toContainText('Full history');
  await expect(rows(page).filter({ hasText: 'Full history' })).toHaveCount(1);
  await button(page, /^Page \d+$/)
    .last()
    .click();
  await expect(rows(page).last()).toContainText('Welcome');

  await press(page, 'Refresh the history');
  await expect(page.getByText(/^\d+s$/)).toBeVisible();
  await expect(rows(page).first()).toContainText('Full history');
});
