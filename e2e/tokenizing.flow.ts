import type { Page } from '@playwright/test';
import { tokenizingRoutes } from '@/api/contract/tokenizingRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { withChecksum } from '@/rules/walletAddress';
import { FAILURES, hideOutcomes } from './failures';
import { expect, loseAnswer, test } from './flow';
import { button, figureIn, openWallet, press, toast } from './page';
import { passwordOf, signInAs } from './people';

const ADDRESS = '0x52908400098527886e0f7030069857d2e4169ee7';
const TOKENIZE_KOVA = `**${SERVICE_PATHS.tokenizing}${tokenizingRoutes.tokenize.KOVA.path}`;

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

async function openFromGame(page: Page): Promise<void> {
  await openWallet(page, 'Tokenizing');
}

async function openTokenizing(page: Page, origin: string, user: 'alice' | 'bruno'): Promise<void> {
  await signInAs(page, origin, user);
  // Bruno has yet to register an e-mail address.
  if (user === 'bruno') await press(page, 'Later');
  await openFromGame(page);
}

/** The one on top. An earlier one may still fade out. */
const prompt = (page: Page) => page.getByTestId('passwordPrompt').last();

async function enterPassword(page: Page, password: string): Promise<void> {
  await prompt(page).fill(password);
  await button(page, 'Confirm').last().dblclick();
}

/** Answers the question on view, and then the one for the password. */
async function confirm(page: Page, password: string): Promise<void> {
  await press(page, 'Confirm');
  await enterPassword(page, password);
}

/** A line of the form or of a window, such as "Balance". */
const figure = (page: Page, list: string, label: string): Promise<number> =>
  figureIn(page.getByTestId(list).locator('> div').filter({ hasText: label }).first());

test('an address is registered, confirmed, given up and registered again, and opens tokenizing', async ({
  page,
  app,
}) => {
  await openTokenizing(page, app.origin, 'bruno');
  const field = page.getByTestId('walletAddress');
  const register = async (address: string) => {
    await field.fill(address);
    await page.getByTestId('registerAddress').click();
  };
  const state = page.getByTestId('addressState');

  // One letter in the wrong case breaks the checksum.
  const checked = withChecksum(ADDRESS);
  await register(checked.replace('E', 'e'));
  await expect(page.getByText('not a valid wallet address')).toBeVisible();

  await register(checked);
  await confirm(page, 'wrong2026');
  await expect(toast(page)).toContainText('password');
  await expect(prompt(page)).toHaveValue('');
  await enterPassword(page, passwordOf('bruno'));
  await expect(state).toContainText('Waiting for confirmation');

  await page.request.post(`${app.origin}/outbox/carry-out`);
  await expect(state).toContainText('Confirmed', { timeout: 15_000 });

  await press(page, 'Reset', 'Confirm');
  await register(ADDRESS);
  await confirm(page, passwordOf('bruno'));
  await expect(state).toContainText('Waiting for confirmation');

  // The service confirms the address, registers it and then opens tokenizing. The next visit shows that.
  for (let stage = 0; stage < 3; stage++) {
    await page.request.post(`${app.origin}/outbox/carry-out`);
  }
  await openTab(page, 'History');
  await openTab(page, 'Tokenizing');
  await expect(button(page, 'Tokenize')).toBeVisible();
});

test('a tokenized amount shows in the history, and the balance is the one that was promised', async ({
  page,
  app,
}) => {
  await openTokenizing(page, app.origin, 'alice');
  const before = await figure(page, 'figures', 'Balance');
  await page.getByTestId('amount').fill('300,00');
  await page.route(TOKENIZE_KOVA, FAILURES['is refused with the status of a success'], {
    times: 1,
  });
  await press(page, 'Tokenize');
  const promised = await figure(page, 'request', 'Balance afterwards');
  expect(promised).toBeCloseTo(before - 300, 6);
  await confirm(page, passwordOf('alice'));
  await expect(toast(page)).toHaveText('Not now.');
  await enterPassword(page, passwordOf('alice'));

  const row = page.getByTestId('transactionRow');
  await expect(row).toHaveCount(1);
  await expect(row).toContainText('-300');
  await openTab(page, 'Tokenizing');
  await expect(page.getByTestId('figures')).toContainText('700');
  expect(await figure(page, 'figures', 'Balance')).toBe(promised);
});

test('a request whose answer is lost is found in the history, and made once', async ({
  page,
  app,
}) => {
  await openTokenizing(page, app.origin, 'alice');
  const before = await figure(page, 'figures', 'Balance');
  await loseAnswer(page, TOKENIZE_KOVA);
  await press(page, 'Tokenize');
  await confirm(page, passwordOf('alice'));
  await expect(page.getByTestId('transactionRow')).toHaveCount(1);
  await openTab(page, 'Tokenizing');
  await expect(button(page, 'Tokenize')).toBeVisible();
  await expect.poll(() => figure(page, 'figures', 'Balance')).toBeCloseTo(before - 100, 6);
});

test('a request that never arrived can be sent again, also after a restart', async ({
  page,
  app,
}) => {
  await openTokenizing(page, app.origin, 'alice');
  await page.route(TOKENIZE_KOVA, (route) => route.abort(), { times: 1 });
  const showOutcomes = await hideOutcomes(page);
  await press(page, 'Tokenize');
  await confirm(page, passwordOf('alice'));
  const notice = page.getByText('This transaction may have been made');
  await expect(notice).toBeVisible();
  await page.reload();
  await openFromGame(page);
  await expect(notice).toBeVisible();
  await showOutcomes();
  await expect(toast(page)).toContainText('The transaction was not made');
  await press(page, 'Tokenize');
  await confirm(page, passwordOf('alice'));
  await expect(page.getByTestId('transactionRow')).toHaveCount(1);
});
