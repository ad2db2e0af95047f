/*
 * Sends purchases and payments over lines that fail in different ways, then reads in the app what
 * became of them. Each flow signs alice in, spoils the line with a route or a helper such as
 * `loseAnswer`, and places the order through the same buttons a user would press. It then lets the
 * app learn the outcome and checks the notice, and in some flows the balance or the history too.
 * Routes and waiters have to be in place before the order is sent, because they don't see requests
 * that have already gone.
 */
import type { Page, Route } from '@playwright/test';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { hideOutcomes, holdRequests } from './failures';
import { expect, loseAnswer, test } from './flow';
import { button, figureIn, hide, mainTab, openWallet, press, toast } from './page';
import { passwordOf, signInAs } from './people';
import { send } from './transfer';

const SERVICES = '**/api/**';

/** A line of 60 KB a second, on which an answer takes its time. */
async function useSlowLine(page: Page): Promise<void> {
  // Throttling goes through the DevTools protocol, so these flows need Chromium. Nothing turns it
  // off again: the page stays slow for the rest of its flow.
  const network = await page.context().newCDPSession(page);
  // Latency is in milliseconds and throughput in bytes a second. An answer of 6,000 bytes takes
  // about 1.5 s plus 0.1 s, long enough to see what the app shows while it waits.
  await network.send('Network.emulateNetworkConditions', {
    ...{ offline: false, latency: 1500 },
    ...{ downloadThroughput: 60_000, uploadThroughput: 60_000 },
  });
}

test('who buys spins without a connection, and again on a slow line, has them once', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await page.getByRole('tab', { name: 'Spin' }).click();
  const spins = page.getByTestId('extraSpins');
  const before = Number(await spins.textContent());
  const buy = () => press(page, 'Get more spins', 'BUY SPINS', 'BUY', 'CONFIRM');
  // Has a name because `unroute` below must be given the same function to remove it.
  const isOffline = (route: Route) => route.abort();
  await page.route(SERVICES, isOffline);
  await buy();
  await expect(toast(page)).toContainText('network');

  // The line is slowed before the route is lifted, so that the first requests to get through are
  // slow already.
  await useSlowLine(page);
  await page.unroute(SERVICES, isOffline);
  // The app tells by itself that nothing was bought.
  await expect(toast(page)).toContainText(/^That didn’t go through.*Purchase/s);
  // Waits from before the press, since a request that leaves earlier would be missed.
  const sent = page.waitForRequest(`**${gameRoutes.buyItem.path}`);
  await buy();
  const processing = page.getByText('Processing');
  await expect(processing).toBeVisible();
  await sent;
  await expect(processing).toBeVisible();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');
  // With 3 spins before, this expects 8. Had the attempt without a connection been carried out as
  // well, there would be 13.
  await expect(spins).toHaveText(String(before + 5));
});

const openForm = (page: Page) => openWallet(page, 'cKova');
const rows = (page: Page) => page.getByTestId('transactionRow');

test('a payment that a router answers in place of the services is made, and paid once', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openForm(page);
  const before = await figureIn(page.getByTestId('balance'));
  const answerForOthers = async (route: Route) => {
    // The request does reach the services, which can carry out the payment. Their answer is
    // dropped, and the page gets a sign-in page in HTML instead.
    await route.fetch();
    await route.fulfill({ status: 403, contentType: 'text/html', body: '<h1>Sign in</h1>' });
  };
  await page.route('**/transfer', answerForOthers, { times: 1 });
  await useSlowLine(page);
  await send(page, 'bruno', '10', passwordOf('alice'), 'Once');
  await expect(page.getByText('The transaction has been completed')).toBeVisible();
  await expect(rows(page).filter({ hasText: 'Once' })).toHaveCount(1);
  await page.getByRole('tab', { name: 'Send' }).click();
  // 10 are sent and 1 more is taken, so 100 would become 89. A second payment would take 22.
  // Polled, because the page may still show the old figure at first.
  await expect.poll(() => figureIn(page.getByTestId('balance'))).toBe(before - 11);
});

for (const isMade of [true, false]) {
  test(`a user who has left the page hears that the payment was made: ${isMade}`, async ({
    page,
    app,
  }) => {
    await signInAs(page, app.origin, 'alice');
    await openForm(page);
    // Either way the page gets no answer. In one case the services have received the payment, in
    // the other it is aborted before it leaves.
    if (isMade) await loseAnswer(page, '**/transfer');
    else await page.route('**/transfer', (route) => route.abort(), { times: 1 });
    // Has to come before the payment, or the app could find out how it ended before the user has
    // left the page.
    const showOutcomes = await hideOutcomes(page);
    await send(page, 'bruno', '10', passwordOf('alice'), 'Tea');
    await expect(page.getByText('This transaction may have been made')).toBeVisible();
    await expect(button(page, 'Send')).toBeHidden();
    await press(page, 'Back');
    await mainTab(page, 'Attendance').click();
    await useSlowLine(page);
    await showOutcomes();
    // The `s` flag lets the dot match line breaks, as the outcome and the order may stand on
    // different lines of the notice.
    const told = new RegExp(
      `${isMade ? 'has been completed' : 'was not made'}.*10 cKova → bruno`,
      's',
    );
    await expect(page.getByText(told)).toBeVisible();
    await press(page, 'Ok');

    await mainTab(page, 'Assets').click();
    await press(page, 'cKova');
    await expect(page.getByTestId('receiverId')).toHaveValue('');
    await page.getByRole('tab', { name: 'History' }).click();
    if (isMade) await expect(rows(page).filter({ hasText: 'Tea' })).toHaveCount(1);
    else await expect(page.getByText('from now on')).toBeVisible();
  });
}

test('a payment that was answered while another app was in front is told after a restart', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openForm(page);
  const answer = await holdRequests(page, '**/transfer');
  await send(page, 'bruno', '10', passwordOf('alice'), 'Tea');
  // The app is put in the background before the answer is let through, so that the answer arrives
  // while nobody can read a notice.
  await hide(page, true);
  const isAnswered = page.waitForResponse('**/transfer');
  await answer();
  await isAnswered;
  // Long enough for the app to deal with the answer. Then Android ends it.
  await page.waitForTimeout(1000);
  // A reload drops what the page held in memory, so the notice can only come from what was stored
  // or is asked for again.
  await page.reload();
  await expect(page.getByText(/has been completed.*10 cKova → bruno/s)).toBeVisible();
});

test('after a dead line the user reads of all orders in one window', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  const showOutcomes = await hideOutcomes(page);
  await press(page, 'Open the main pages');
  // Each entry lists the buttons that lead from the Assets tab to a form. The third coin takes two
  // presses.
  for (const way of [['cKova'], ['sKova'], ['Assets', /^Dorvik/]]) {
    await mainTab(page, 'Assets').click();
    await press(page, ...way);
    await loseAnswer(page, '**/transfer');
    await send(page, 'bruno', '10', passwordOf('alice'), 'Tea');
    await expect(page.getByText('This transaction may have been made')).toBeVisible();
    await press(page, 'Back');
  }
  await showOutcomes();
  const news = page.getByText(/has been completed/);
  // The locator must match a single element, so this fails if each order gets a window of its own.
  for (const coin of ['cKova', 'sKova', 'Dorvik']) await expect(news).toContainText(`10 ${coin} →`);
  await expect(news).toBeInViewport({ ratio: 1 });
  await page.waitForTimeout(500);
  await press(page, 'Ok');
  await expect(news).toBeHidden();
});
