import type { Page } from '@playwright/test';
import { DAY_MS } from '@/rules/dates';
import { demoState } from '../services/demo/state';
import { startServices } from '../services/start';
import { APP_BUILD } from '../tools/webBuild';
import { FAILURES, type Failure, holdRequests } from './failures';
import { test as base, control, expect, loseAnswer } from './flow';
import { button, press, startFight, tab } from './page';
import { signInAs } from './people';

interface Options {
  /** Between 0 and 1. The rival has what is left of it. */
  luck: number;
  /** Whether all of alice's items are worn out. */
  isWornOut: boolean;
}

const test = base.extend<Options>({
  luck: [0.99, { option: true }],
  isWornOut: [false, { option: true }],
  app: async ({ luck, isWornOut }, use) => {
    let draws = 0;
    const random = () => {
      draws += 1;
      // The first draw picks the rival. After that, the luck of both is drawn in turns.
      return draws % 2 ? 1 - luck : luck;
    };
    const state = demoState(Date.now());
    if (isWornOut) for (const item of state.game.alice?.items ?? []) item.fightValue = 0;
    const server = await startServices({
      port: 0,
      webFolder: APP_BUILD.folder,
      testControls: true,
      random,
      state,
    });
    await use(server);
    await server.close();
  },
});

/** How often the browser has got the page ready for another frame within half a second. */
async function framesOf(page: Page): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const counted = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'RecalcStyleCount')?.value ?? Number.NaN;
  };
  const before = await counted();
  await page.waitForTimeout(500);
  const frames = (await counted()) - before;
  await devtools.detach();
  return frames;
}

test('a won fight pays once, also when the app is closed in the middle of the next', async ({
  page,
  app,
}) => {
  /** No part of a fight can be left by the back key. */
  const pressBack = () => page.keyboard.press('Escape');
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Fight').click();
  await expect(page.getByText('48.2K').last()).toBeVisible();
  await startFight(page);
  await expect(page.getByText('Get ready!')).toBeVisible();
  await pressBack();
  await expect(tab(page, 'Home')).toBeDisabled();
  await expect(page.getByText('48.2K').last()).toBeVisible();

  await expect(page.getByText('You won')).toHaveCount(3);
  await pressBack();
  await expect(page.getByText('2,160/4,676 (+10)')).toBeVisible();
  await pressBack();
  await expect(page.getByText('+400')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByText('48.6K').last()).toBeVisible();
  await expect(tab(page, 'Home')).toBeEnabled();

  await startFight(page);
  await expect(page.getByText('You won').or(page.getByText('You lost')).first()).toBeVisible();
  await page.reload();
  await tab(page, 'Fight').click();
  // The energy for two fights is gone.
  await expect(page.getByText('70', { exact: true }).last()).toBeVisible();
  await startFight(page);
  await expect(page.getByText('Get ready!')).toBeVisible();
});

test('on a slow line a rival appears whole', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Fight').click();
  const layers = (which: number) => page.getByTestId('character').nth(which).locator('img');
  await expect(layers(-1)).toHaveCount(8);
  const picture = /skin.*\.png/;
  const asked = page.waitForRequest(picture);
  const release = await holdRequests(page, picture);
  await startFight(page);
  await asked;
  await expect(page.getByText('Get ready!')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(layers(-1)).toHaveCount(0);
  release();
  await expect(layers(-1)).toHaveCount(8);
});

test.describe('without luck', () => {
  test.use({ luck: 0.01 });

  test('a lost fight damages an item, and nothing moves after it', async ({ page, app }) => {
    await signInAs(page, app.origin, 'bruno');
    await press(page, 'Later');
    await tab(page, 'Fight').click();
    await startFight(page);
    await expect(page.getByText('You lost')).toHaveCount(3);
    await expect(page.getByText('80% left')).toBeVisible();
    await press(page, 'Close');
    await expect(button(page, 'FIGHT')).toBeEnabled();
    await expect.poll(() => framesOf(page)).toBe(0);
  });
});

test.describe('with worn-out items', () => {
  test.use({ isWornOut: true });

  test('a player without Zibu can fight again on the next day', async ({ page, app }) => {
    await page.clock.install();
    await signInAs(page, app.origin, 'alice');
    await tab(page, 'Fight').click();
    await expect(page.getByText('All your items are worn out.')).toBeVisible();
    await expect(button(page, 'FIGHT')).toBeDisabled();

    await control(page, app.origin, 'clock', { forward: DAY_MS });
    await page.clock.fastForward(DAY_MS);
    await startFight(page);
    await expect(page.getByText('You won')).toHaveCount(3);
  });
});

test.describe('in a browser that asks for less motion', () => {
  test.use({ contextOptions: { reducedMotion: 'reduce' } });

  test('all rounds are over at once, and the scene keeps still', async ({ page, app }) => {
    await signInAs(page, app.origin, 'alice');
    await tab(page, 'Fight').click();
    const answered = page.waitForResponse('**/match');
    await startFight(page);
    await answered;
    // The first round alone would take longer.
    await expect(page.getByText('You won')).toHaveCount(3, { timeout: 2000 });
    const moving = () =>
      document.getAnimations().filter(({ playState }) => playState === 'running').length;
    await expect.poll(() => page.evaluate(moving)).toBe(0);
    await expect(page.getByText('You won')).toHaveCount(3);
  });
});

/** What the player is told of each failure. A late answer is as good as any other. */
const TOLD: [Failure, told: string][] = [
  ['gets no answer', 'network'],
  ['meets a service that is down', 'Out of order.'],
  ['is refused', 'Not now.'],
  ['is refused with the status of a success', 'Not now.'],
  ['is answered late', 'Get ready!'],
];

test('a fight whose answer is lost shows its rounds all the same', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Fight').click();
  await loseAnswer(page, '**/match');
  await startFight(page);
  await expect(page.getByText('Get ready!')).toBeVisible();
  await expect(page.getByText('You won')).toHaveCount(3);
});

test('however a match fails, the player is told, and the same press works again', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'alice');
  await tab(page, 'Fight').click();
  for (const [how, told] of TOLD) {
    await page.route('**/match', FAILURES[how], { times: 1 });
    await startFight(page);
    await expect(page.getByText(told)).toBeVisible();
    if (told.endsWith('.')) await press(page, 'CONFIRM');
    if (told !== 'Get ready!') await expect(tab(page, 'Home')).toBeEnabled();
  }
});
