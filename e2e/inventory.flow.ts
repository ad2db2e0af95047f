import type { Page } from '@playwright/test';
import { storedTexts } from './browser';
import { FAILURES, type Failure, hideOutcomes } from './failures';
import { control, expect, loseAnswer, test } from './flow';
import { button, press, tab, toast } from './page';
import { signInAs } from './people';

const openItems = (page: Page) => page.getByRole('tab', { name: 'Inventory' }).click();

test('the switch for the hat always shows what the service knows', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await openItems(page);
  const hat = page.getByRole('switch', { name: 'Show hat' });
  await expect(hat).toBeChecked();

  await control(page, app.origin, 'faults', { '/api/game/hide-item': { status: 503 } });
  await hat.click();
  await expect(page.getByText('Out of order.')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(hat).toBeChecked();

  await control(page, app.origin, 'faults', { '/api/game/hide-item': { delay: 1000 } });
  await hat.click();
  await expect(hat).not.toBeChecked();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(hat).not.toBeChecked();

  await loseAnswer(page, '**/hide-item');
  await hat.click();
  await expect(hat).toBeChecked();
  await hat.click({ trial: true });
  await expect(hat).toBeChecked();

  await hat.click();
  await expect(hat).not.toBeChecked();
  // The switch can be pressed again once the services have answered. What the phone hasn't crossed out by the next
  // start, it tells of then.
  await hat.click({ trial: true });
  await expect.poll(() => storedTexts(page)).not.toContain('Hat or glove');
  await page.reload();
  await openItems(page);
  await expect(hat).not.toBeChecked();
  await expect(page.getByRole('switch', { name: 'Show glove' })).toBeChecked();
});

test('an item is repaired and upgraded for the price that the question names', async ({
  page,
  app,
}) => {
  // The home, which comes first in the page, shows them too.
  const expectBalances = async (...balances: string[]) => {
    for (const balance of balances) await expect(page.getByText(balance).last()).toBeVisible();
  };
  await signInAs(page, app.origin, 'alice');
  await openItems(page);
  await expectBalances('48.2K', '15K');
  const trousers = button(page, /^trousers, level/);

  await trousers.click();
  await expect(page.getByText('60 %')).toBeVisible();
  await press(page, 'REPAIR');
  await expect(page.getByText('0.4', { exact: true })).toBeVisible();
  await button(page, 'CONFIRM').dblclick();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await press(page, 'CONFIRM');

  await trousers.click();
  await expect(page.getByText('100 %')).toBeVisible();
  await expect(button(page, 'REPAIR')).toBeDisabled();
  await press(page, 'UPGRADE');
  await expect(page.getByText('4,913', { exact: true })).toBeVisible();
  await button(page, 'CONFIRM').dblclick();
  await expect(page.getByText(/The upgrade has (succeeded|failed)/)).toBeVisible();
  await press(page, 'Close');
  await expectBalances('43.3K', '14.9K');

  await page.reload();
  await openItems(page);
  await expectBalances('43.3K', '14.9K');
});

test('a double press opens one beauty box, and the player hears what it held, and wears it', async ({
  page,
  app,
}) => {
  const looks = () =>
    page
      .getByTestId('character')
      .locator('img')
      .evaluateAll((pictures) => pictures.map((picture) => picture.getAttribute('src')));
  let bought = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/buy-beauty') && request.method() === 'POST') bought += 1;
  });
  await signInAs(page, app.origin, 'alice');
  await expect.poll(looks).toHaveLength(8);
  const before = await looks();
  await openItems(page);
  await button(page, 'Beauty box').dblclick();
  await button(page, 'BUY').dblclick();
  await button(page, 'CONFIRM').dblclick();
  await expect(page.getByText('You got a new look')).toBeVisible();
  await press(page, 'CONFIRM');
  await expect(page.getByText('14.9K').last()).toBeVisible();
  expect(bought).toBe(1);
  await tab(page, 'Home').click();
  const worn = async () => (await looks()).filter((picture) => !before.includes(picture)).length;
  await expect.poll(worn).toBe(1);
});

/** What the player is told when a request fails in these ways. Nothing has been paid then. */
const REFUSALS: [Failure, told: string][] = [
  ['gets no answer', 'network'],
  ['meets a service that is down', 'Out of order.'],
  ['is refused', 'Not now.'],
  ['is refused with the status of a success', 'Not now.'],
];

test('however a repair, an upgrade or a beauty box fails, the same press works again', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openItems(page);
  const repair = async () => {
    await press(page, /^trousers, level/, 'REPAIR', 'CONFIRM');
  };
  const upgrade = async () => {
    await press(page, /^trousers, level/, 'UPGRADE', 'CONFIRM');
  };
  const openBox = async () => {
    await press(page, 'Beauty box', 'BUY', 'CONFIRM');
  };
  const actions = [
    { attempt: repair, path: '**/repair-item', success: page.getByText('SUCCESS') },
    { attempt: upgrade, path: '**/upgrade-item', success: page.getByText(/The upgrade has/) },
    { attempt: openBox, path: '**/buy-beauty', success: page.getByText('You got a new look') },
  ];
  for (const { attempt, path, success } of actions) {
    for (const [how, told] of REFUSALS) {
      await page.route(path, FAILURES[how], { times: 1 });
      // The toast of the last failure may still show.
      const sent = page.waitForRequest(path);
      await attempt();
      await sent;
      await expect(page.getByText(told)).toBeVisible();
      if (told !== 'network') await press(page, 'CONFIRM');
    }
    // It is carried out now, and the player is told so although the answer is lost.
    await loseAnswer(page, path);
    await attempt();
    await expect(success).toBeVisible();
    await press(page, /CONFIRM|Close/);
  }
  // The upgrade has been paid once.
  await expect(page.getByText('43.3K').last()).toBeVisible();
});

test('the player hears what a box held as soon as the connection is back', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await openItems(page);
  await loseAnswer(page, '**/buy-beauty');
  const showOutcomes = await hideOutcomes(page);
  await press(page, 'Beauty box', 'BUY', 'CONFIRM');
  await expect(toast(page)).toContainText('network');
  await showOutcomes();
  await expect(page.getByText(/^Your beauty box held a new/)).toBeVisible();
});
