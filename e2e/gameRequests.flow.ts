import type { Page } from '@playwright/test';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { FAILURES, type Failure } from './failures';
import { expect, test } from './flow';
import { button, openFromMenu, press } from './page';
import { signInAs } from './people';

/** Something that the player pays for. */
interface PaidAction {
  path: string;
  open?: (page: Page) => Promise<void>;
  /** Presses the buttons up to the question, which is then confirmed. */
  ask: (page: Page) => Promise<void>;
  /** What shows that it has been done and paid once, and can be followed by the next. */
  expectDone: (page: Page) => Promise<void>;
}

const PAID_ACTIONS: Record<string, PaidAction> = {
  'a workout starts': {
    path: gameRoutes.getActivities.path,
    open: (page) => openFromMenu(page, 'Activity'),
    ask: (page) => press(page, 'START'),
    expectDone: async (page) => {
      const cancel = button(page, /^CANCEL/);
      await expect(cancel).toContainText('9 m');
      await page.getByRole('tab', { name: 'Inventory' }).click();
      await expect(cancel).toBeHidden();
    },
  },
  'the player moves into the next home': {
    path: gameRoutes.upgradeBuilding.path,
    ask: async (page) => {
      await press(page, 'Upgrade your home', 'UPGRADE');
    },
    expectDone: async (page) => {
      await expect(page.getByLabel('Room for 190 energy')).toBeVisible();
      // Of 48.2K, 40K are paid.
      await expect(page.getByText('8.2K', { exact: true })).toBeVisible();
      await press(page, 'Upgrade your home');
      await expect(page.getByText('48,318 Dol to go')).toBeVisible();
    },
  },
};

/** What the player is told, and whether the action is then carried out without another press. */
const OUTCOMES: [Failure, told: string, isDone: boolean][] = [
  ['is answered late', 'SUCCESS', true],
  ['gets no answer', 'network', false],
  ['is carried out, but its answer is lost', 'SUCCESS', true],
  ['meets a service that is down', 'Out of order.', false],
  ['is refused', 'Not now.', false],
  ['is refused with the status of a success', 'Not now.', false],
];

for (const [action, { path, open, ask, expectDone }] of Object.entries(PAID_ACTIONS)) {
  for (const [how, told, isDone] of OUTCOMES) {
    test(`${action} although the request first ${how}`, async ({ page, app }) => {
      const attempt = async () => {
        await ask(page);
        await press(page, 'CONFIRM');
      };
      await signInAs(page, app.origin, 'alice');
      await open?.(page);
      await page.route(`**${path}`, FAILURES[how], { times: 1 });

      await attempt();
      await expect(page.getByText(told)).toBeVisible();
      if (told !== 'network') await press(page, 'CONFIRM');
      if (!isDone) {
        await attempt();
        await expect(page.getByText('SUCCESS')).toBeVisible();
        await press(page, 'CONFIRM');
      }
      await expectDone(page);
    });
  }
}
