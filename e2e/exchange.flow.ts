import type { Page } from '@playwright/test';
import { FAILURES, hideOutcomes } from './failures';
import { expect, loseAnswer, test } from './flow';
import { button, openWallet, press, toast } from './page';
import { chooseCharacter, type DemoUser, signInAs } from './people';

const rows = (page: Page) => page.getByTestId('transactionRow');
const entries = (page: Page) => page.getByRole('menuitem');

type Side = 'FROM' | 'TO';
const chooser = (page: Page, side: Side) => button(page, new RegExp(`^${side}: `));
const chosen = async (page: Page, side: Side) =>
  ((await chooser(page, side).getAttribute('aria-label')) ?? '').replace(/^.*: /, '');

async function openExchange(page: Page): Promise<void> {
  await openWallet(page, 'Exchange');
  await expect(chooser(page, 'FROM')).toBeVisible();
}

async function signInToExchange(page: Page, origin: string, userId: DemoUser): Promise<void> {
  await signInAs(page, origin, userId);
  if (userId === 'carol') await chooseCharacter(page);
  await openExchange(page);
}

async function choose(page: Page, side: Side, kind: string): Promise<void> {
  if ((await chosen(page, side)) === kind) return;
  await chooser(page, side).click();
  await entries(page).filter({ hasText: kind }).click();
  await expect(chooser(page, side)).toHaveAccessibleName(`${side}: ${kind}`);
}

/** The kind that is chosen, and those in the list. A chooser without a choice can't be pressed. */
async function offered(page: Page, side: Side): Promise<string[]> {
  if (await chooser(page, side).isDisabled()) return [await chosen(page, side)];
  await chooser(page, side).click();
  await expect(entries(page)).not.toHaveCount(0);
  const others = await entries(page).allInnerTexts();
  await page.keyboard.press('Escape');
  await expect(entries(page)).toHaveCount(0);
  return [await chosen(page, side), ...others];
}

async function offeredPairs(page: Page): Promise<string[]> {
  const pairs: string[] = [];
  for (const from of await offered(page, 'FROM')) {
    await choose(page, 'FROM', from);
    for (const to of await offered(page, 'TO')) pairs.push(`${from} to ${to}`);
  }
  return pairs.sort();
}

const FOR_ALL = ['gKova to cKova', 'gKova to zibu', 'cKova to gKova', 'zibu to gKova'];
const FOR_VERIFIED = ['sKova to lKova', 'sKova to cKova'].concat(
  ['lKova', 'aKova', 'rKova'].map((kind) => `${kind} to sKova`),
);

test('a user without verification can exchange three kinds, and all that there is of each', async ({
  page,
  app,
}) => {
  await signInToExchange(page, app.origin, 'carol');
  expect(await offeredPairs(page)).toEqual([...FOR_ALL].sort());

  // She has 900 of the one and 75 of the other.
  await choose(page, 'FROM', 'zibu');
  await press(page, 'MAX');
  await expect(page.getByTestId('amount')).toHaveValue('900');
  await page.getByTestId('amount').fill('100');
  await expect(page.getByTestId('amount')).toHaveValue('100');
});

/** The two balances that the form shows for after the exchange, once the services have told them. */
async function shownBalances(page: Page): Promise<string[]> {
  const balances = [page.getByTestId('fromAfter'), page.getByTestId('toAfter')];
  for (const balance of balances) await expect(balance).not.toHaveAttribute('aria-busy', 'true');
  return Promise.all(balances.map((balance) => balance.innerText()));
}

async function confirm(page: Page): Promise<void> {
  await page.getByTestId('exchange').click();
  await expect(page.getByTestId('order')).toBeVisible();
  await button(page, 'Exchange').last().dblclick();
}

test('a verified user gets exactly what the form has shown', async ({ page, app }) => {
  await signInToExchange(page, app.origin, 'alice');
  expect(await offeredPairs(page)).toEqual([...FOR_ALL, ...FOR_VERIFIED].sort());

  const exchanges = [
    ['gKova', 'zibu', '10.3'],
    ['rKova', 'sKova', '2.7'],
    ['sKova', 'cKova', '100.1'],
  ] as const;
  for (const [from, to, amount] of exchanges) {
    await choose(page, 'FROM', from);
    await choose(page, 'TO', to);
    await page.getByTestId('amount').fill(amount);
    const promised = await shownBalances(page);
    await confirm(page);
    await expect(page.getByText('Exchange successfully.')).toBeVisible();
    await expect(chooser(page, 'FROM')).toBeHidden();

    // A new form asks the services.
    await press(page, 'Back');
    if (to === 'cKova') await press(page, 'Back');
    await press(page, 'Exchange');
    await choose(page, 'FROM', from);
    await choose(page, 'TO', to);
    await expect.poll(() => shownBalances(page)).toEqual(promised);
  }
});

for (const how of ['is refused', 'is refused with the status of a success'] as const) {
  test(`an exchange that ${how} loses nothing, and the same press works again`, async ({
    page,
    app,
  }) => {
    await signInToExchange(page, app.origin, 'alice');
    await page.route('**/from-skova', FAILURES[how], { times: 1 });
    await page.getByTestId('amount').fill('20');
    await confirm(page);
    await expect(toast(page)).toHaveText('Not now.');
    await expect(page.getByTestId('amount')).toHaveValue('20');
    await confirm(page);
    await expect(rows(page)).toHaveText([/From sKova.*\+19ϟ\d{4}-/]);
  });
}

test('an exchange is made once when its answer gets lost', async ({ page, app }) => {
  await signInToExchange(page, app.origin, 'alice');
  await page.getByTestId('amount').fill('20');
  const promised = await shownBalances(page);
  await loseAnswer(page, '**/from-skova');
  const showOutcomes = await hideOutcomes(page);
  await confirm(page);
  const notice = page.getByText('This transaction may have been made');
  await expect(notice).toBeVisible();

  // It is not forgotten when the app is closed.
  await page.reload();
  await openExchange(page);
  await expect(notice).toBeVisible();
  await expect(page.getByTestId('amount')).toHaveValue('20');
  await expect(page.getByTestId('exchange')).toBeHidden();

  await showOutcomes();
  await expect(rows(page)).toHaveText([/From sKova.*\+19ϟ\d{4}-/]);
  await page.getByRole('tab', { name: 'Exchange' }).click();
  await expect(page.getByTestId('amount')).toHaveValue('');
  await expect.poll(() => shownBalances(page)).toEqual(promised);
});

test('an exchange that never arrived can be sent again', async ({ page, app }) => {
  await signInToExchange(page, app.origin, 'alice');
  await page.route('**/from-skova', (route) => route.abort(), { times: 1 });
  await page.getByTestId('amount').fill('20');
  await confirm(page);
  await expect(page.getByText('The transaction was not made.')).toBeVisible();
  await confirm(page);
  await expect(rows(page)).toHaveText([/From sKova.*\+19ϟ\d{4}-/]);
});

test('a settlement in a history shows its days, later without a connection too', async ({
  page,
  app,
}) => {
  await signInToExchange(page, app.origin, 'alice');
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByText('This phone shows transactions from now on.')).toBeVisible();
  await press(page, 'All: Download the full history', 'Yes');
  await expect(rows(page)).toHaveCount(10);
  await expect(rows(page).first()).toContainText('Full history');

  const settlement = page.getByTestId('settlement');
  for (const isOffline of [false, true]) {
    if (isOffline) await page.route('**/api/**', (route) => route.abort());
    await press(page, /Orbisfeld/);
    await expect(settlement.getByText(/^\d{4}-\d\d-\d\d$/)).toHaveCount(5);
    await expect(settlement).toContainText('6.9ϟ');
    await settlement.getByRole('button', { name: 'Close' }).click();
    await expect(settlement).toBeHidden();
  }

  await press(page, 'History: gKova');
  await entries(page).filter({ hasText: 'zibu' }).click();
  // Nobody knows yet whether there is any of this coin.
  await expect(page.getByText(/check time or network/)).toBeVisible();
});
