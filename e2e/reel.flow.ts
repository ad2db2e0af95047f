import type { Page, Route } from '@playwright/test';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { HOUR_MS } from '@/rules/dates';
import type { RunningServer } from '../services/server/server';
import { hideOutcomes } from './failures';
import { control, expect, loseAnswer, nextAnswer, test } from './flow';
import { button, hide, press, toast } from './page';
import { signInAs } from './people';

const SPIN = `${SERVICE_PATHS.game}/spin`;

const ribbon = (page: Page) => page.getByTestId('spinResult');

async function openReel(page: Page, { origin }: RunningServer): Promise<void> {
  await signInAs(page, origin, 'alice');
  await page.getByRole('tab', { name: 'Spin' }).click();
  await expect(button(page, 'SPIN')).toBeVisible();
}

const spinAnswer = (page: Page) => nextAnswer(page, `**${SPIN}`);

/** The reel rests when the picture of this cell is in its middle, or the border between two cells. */
async function expectCell(page: Page, number: number, next = number): Promise<void> {
  const middle = async (testId: string) => {
    const { y = 0, height = 0 } = (await page.getByTestId(testId).boundingBox()) ?? {};
    return y + height / 2;
  };
  await expect
    .poll(async () => {
      const rest = ((await middle(`reelCell${number}`)) + (await middle(`reelCell${next}`))) / 2;
      return Math.abs(rest - (await middle('reel')));
    })
    .toBeLessThan(1);
}

test('a spin stops on the prize that the service has drawn', async ({ page, app }) => {
  await openReel(page, app);
  // Before the first spin it rests on a jackpot.
  await expectCell(page, 15);
  const answered = spinAnswer(page);
  await press(page, 'SPIN');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeDisabled();
  await page.keyboard.press('Escape');
  await press(page, 'STOP');
  const { data } = await answered;
  await expect(ribbon(page)).toHaveText(data.result.text);
  await expectCell(page, data.result.number);
  await expect(page.getByText(`${data.spin}/30`)).toBeVisible();
  await expect(page.getByTestId('extraSpins')).toHaveText(`${data.spinItem.extraSpin}`);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeEnabled();
});

test('ten spins that are stopped half-way are played to their end, and no others follow', async ({
  page,
  app,
}) => {
  const requests: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(SPIN)) requests.push(request.postDataJSON().qtySpin);
  });
  await control(page, app.origin, 'faults', { [SPIN]: { delay: 1000 } });
  await openReel(page, app);
  await page.getByRole('radio', { name: 'x10' }).click();
  const answered = spinAnswer(page);
  await press(page, 'SPIN');
  await expect.poll(() => requests).toEqual([10]);
  await press(page, 'STOP');
  await expect(button(page, 'SPIN')).toBeDisabled();

  const { data } = await answered;
  await expect(ribbon(page)).toHaveText(data.result.text);
  await expect(button(page, 'SPIN')).toBeEnabled();
  // Longer than it takes until the next request would leave.
  await page.waitForTimeout(2500);
  expect(requests).toEqual([10]);
});

/** The services carry out the next spin, but its answer ends in this way. Gives what it has won. */
const loseSpin = (page: Page, end: (route: Route) => Promise<void>) =>
  new Promise<{ number: number; text: string }>((resolve) => {
    const spin = async (route: Route) => {
      resolve((await (await route.fetch()).json()).data.result);
      await end(route);
    };
    page.route(`**${SPIN}`, spin, { times: 1 });
  });

test('a spin whose answer is lost or late names its prize all the same', async ({ page, app }) => {
  await page.clock.install();
  await openReel(page, app);
  const lost = loseSpin(page, (route) => route.abort());
  await press(page, 'SPIN', 'STOP');
  const { number, text } = await lost;
  await expect(ribbon(page)).toHaveText(text);
  await expectCell(page, number);

  const late = loseSpin(page, () => new Promise(() => {}));
  await page.clock.fastForward(5000);
  await press(page, 'SPIN', 'STOP');
  const prize = await late;
  await page.clock.fastForward(15_000);
  await expect(ribbon(page)).toHaveText(prize.text);
  await expectCell(page, prize.number);
});

test('while nobody can tell what a spin has won, no other is played, and the prize is told later', async ({
  page,
  app,
}) => {
  await openReel(page, app);
  const showOutcomes = await hideOutcomes(page);
  await loseAnswer(page, `**${SPIN}`);
  await press(page, 'SPIN');
  await expect(toast(page)).toContainText('network');
  // Neither a prize nor the cell without one.
  await expectCell(page, 1, 2);
  await press(page, 'SPIN');
  await expect(toast(page)).toContainText('network');
  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'Open the main pages');
  await showOutcomes();
  await expect(page.getByText(/^Your last spin: /)).toBeVisible();
});

test('who presses again after a lost answer sees what that spin has won, and pays once', async ({
  page,
  app,
}) => {
  await page.clock.install();
  await openReel(page, app);
  await expect(page.getByText('18/30')).toBeVisible();
  const showOutcomes = await hideOutcomes(page);
  const spun = loseSpin(page, (route) => route.abort());
  await press(page, 'SPIN', 'STOP');
  await expect(button(page, 'SPIN')).toBeEnabled();
  // Otherwise the app might ask by itself before the press does.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 500));
  await showOutcomes();
  await press(page, 'SPIN', 'STOP');
  await page.clock.runFor(1500);
  await page.clock.resume();
  const { number, text } = await spun;
  await expect(ribbon(page)).toHaveText(text);
  await expectCell(page, number);
  await expect(page.getByText('17/30')).toBeVisible();
});

test('after each kind of failure the reel stops, says so, and spins again', async ({
  page,
  app,
}) => {
  await openReel(page, app);
  await page.route(`**${SPIN}`, (route) => route.abort(), { times: 1 });
  await press(page, 'SPIN');
  await expect(toast(page)).toContainText('network');
  await expect(button(page, 'SPIN')).toBeEnabled();
  await expectCell(page, 1, 2);

  await control(page, app.origin, 'faults', { [SPIN]: { status: 503 } });
  await press(page, 'SPIN');
  await expect(page.getByText('Out of order.')).toBeVisible();
  await press(page, 'CONFIRM');
  await expectCell(page, 1);

  await control(page, app.origin, 'faults', {});
  const answered = spinAnswer(page);
  await press(page, 'SPIN', 'STOP');
  const { data } = await answered;
  await expect(ribbon(page)).toHaveText(data.result.text);
});

test('spins that come back by the hour show in the open app, and when the player returns to it', async ({
  page,
  app,
}) => {
  await page.clock.install();
  await openReel(page, app);
  const pass = async (hours: number) => {
    await control(page, app.origin, 'clock', { forward: hours * HOUR_MS });
    await page.clock.fastForward(hours * HOUR_MS);
  };
  await expect(page.getByText('18/30')).toBeVisible();
  await expect(page.getByText(/^More in 59 m/)).toBeVisible();
  await pass(1);
  await expect(page.getByText('19/30')).toBeVisible();
  await expect(page.getByText(/^More in 59 m/)).toBeVisible();

  const records: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(gameRoutes.getUser.path)) records.push(request.url());
  });
  await hide(page, true);
  await pass(3);
  expect(records).toEqual([]);
  await hide(page, false);
  await expect(page.getByText('22/30')).toBeVisible();
  expect(records).toHaveLength(1);
});
