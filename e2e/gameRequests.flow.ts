import type { Page } from '@playwright/test';
import { FAILURES, type Failure } from './failures';
import { expect, test } from './flow';
import { openFromMenu, signInAs } from './people';

const button = (page: Page, name: string) => page.getByRole('button', { name });

/** Presses START, and confirms the question. */
async function start(page: Page): Promise<void> {
  await button(page, 'START').click();
  await button(page, 'CONFIRM').click();
}

/** What the player is told, and whether the workout then runs without another press. */
const ENDS: [Failure, told: string, isRunning: boolean][] = [
  ['is answered late', 'SUCCESS', true],
  ['gets no answer', 'network', false],
  ['is carried out, but its answer is lost', 'network', true],
  ['meets a service that is down', 'Out of order.', false],
  ['is refused', 'Not now.', false],
  ['is refused with the status of a success', 'Not now.', false],
];

for (const [how, told, isRunning] of ENDS) {
  test(`a workout can be started although the request first ${how}`, async ({ page, app }) => {
    await signInAs(page, app.origin, 'alice');
    await openFromMenu(page, 'Activity');
    await page.route('**/start-activity', FAILURES[how], { times: 1 });

    await start(page);
    await expect(page.getByText(told)).toBeVisible();
    if (told !== 'network') await button(page, 'CONFIRM').click();
    if (!isRunning) {
      await start(page);
      await expect(page.getByText('SUCCESS')).toBeVisible();
      await button(page, 'CONFIRM').click();
    }
    await expect(button(page, 'CANCEL')).toContainText('9 m');
    // Nothing covers or locks the game.
    await page.getByRole('tab', { name: 'Inventory' }).click();
    await expect(button(page, 'CANCEL')).toBeHidden();
  });
}
