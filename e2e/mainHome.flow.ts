import type { Page, Route } from '@playwright/test';
import { FAILURES, holdRequests } from './failures';
import { ATTENDANCE, expect, test } from './flow';
import { button, mainTab, press, toast } from './page';
import { chooseCharacter, type DemoUser, signInAs } from './people';

const drawer = (page: Page) => page.getByTestId('drawer');
const atHome = (page: Page) => expect(button(page, 'Back to the game')).toBeVisible();

async function openHome(page: Page, origin: string, userId: DemoUser): Promise<void> {
  await signInAs(page, origin, userId);
  if (userId === 'carol') await chooseCharacter(page);
  await press(page, 'Open the main pages');
  await atHome(page);
}

test('the invitation leads to the website with the user’s own code', async ({ page, app }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openHome(page, app.origin, 'julia');
  await press(page, 'Share');
  await expect(toast(page)).toHaveText('Copied');
  const invitation = await page.evaluate(() => navigator.clipboard.readText());
  expect(invitation).toContain(`${app.origin}/website/julia\n`);
});

test('the drawer closes by key and by a press beside it, and its pages lead back', async ({
  page,
  app,
}) => {
  await openHome(page, app.origin, 'alice');
  const open = () => press(page, 'View more');
  await open();
  await expect(drawer(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(drawer(page)).toBeHidden();
  await open();
  await page.mouse.click(350, 300);
  await expect(drawer(page)).toBeHidden();

  for (const name of ['Profile', 'WhitePaper', 'FAQ', 'Settings']) {
    await open();
    await drawer(page).getByRole('button', { name }).click();
    await expect(drawer(page)).toBeHidden();
    await expect(button(page, 'Back to the game')).toBeHidden();
    await press(page, 'Back');
    await atHome(page);
  }
  await open();
  await mainTab(page, 'Assets').click();
  await press(page, 'Home');
  await atHome(page);
  await expect(drawer(page)).toBeHidden();

  // The home button opens the home page, not the page that the user has left open in its tab.
  await open();
  await drawer(page).getByRole('button', { name: 'FAQ' }).click();
  await mainTab(page, 'Assets').click();
  await press(page, 'Home');
  await atHome(page);

  await open();
  await drawer(page).getByRole('link', { name: 'About KYC' }).click();
  await expect(page.getByText('Notes on KYC')).toBeVisible();
  await page.keyboard.press('Escape');
  await atHome(page);
  // The home page is where the back key stops.
  await page.keyboard.press('Escape');
  await atHome(page);
  await press(page, 'Back to the game');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('the reminder to check in leads to the attendance', async ({ page, app }) => {
  await page.unroute(ATTENDANCE);
  const reminder = page.getByText('Check attendance now.');
  await signInAs(page, app.origin, 'alice');
  await press(page, 'Open the main pages');
  await expect(reminder).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Attendance' }).click();
  await expect(page.getByRole('heading', { name: 'Attendance score' })).toBeVisible();
  await expect(reminder).toBeHidden();
});

test('the reminder to check in waits until the drawer is closed, and comes once', async ({
  page,
  app,
}) => {
  await page.unroute(ATTENDANCE);
  const release = await holdRequests(page, ATTENDANCE);
  await openHome(page, app.origin, 'alice');
  await press(page, 'View more');
  await expect(drawer(page)).toBeVisible();
  const answered = page.waitForResponse(ATTENDANCE);
  release();
  await answered;
  await page.waitForTimeout(500);
  await expect(page.getByText('Check attendance now.')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Check attendance now.')).toBeVisible();

  await page.keyboard.press('Escape');
  await press(page, 'Back to the game', 'Open the main pages');
  await atHome(page);
  await page.waitForTimeout(700);
  await expect(page.getByText('Check attendance now.')).toBeHidden();
});

test('five jewels open the identity verification', async ({ page, app }) => {
  // The operators could switch the jewels off, but their answer gets lost.
  await page.route('**/api/version/check', FAILURES['gets no answer']);
  await openHome(page, app.origin, 'julia');
  await expect(page.getByTestId('jewel5')).toBeVisible();
  await page.getByTestId('jewels').click();
  await press(page, 'KYC Action');
  await expect(page.getByText('Terms of Use(Gestaro)')).toBeVisible();
  await press(page, 'Back');
  await atHome(page);
});

test('whoever waits for the verification can take the photos back', async ({ page, app }) => {
  await openHome(page, app.origin, 'kevin');
  await expect(page.getByTestId('jewels')).toBeHidden();
  await press(page, 'Processing');
  await expect(page.getByText('Your photos have arrived')).toBeVisible();
  await press(page, 'Back');
  await atHome(page);

  await press(page, 'Processing');
  await page.route('**/api/kyc/withdraw', FAILURES['gets no answer'], { times: 1 });
  for (const ending of [toast(page), page.getByTestId('jewels')]) {
    await press(page, 'Withdraw photos', 'Confirm');
    await expect(ending).toBeVisible();
  }
  await atHome(page);
});

test('a user without verification gets to all of their pages and back', async ({ page, app }) => {
  await openHome(page, app.origin, 'carol');
  await expect(button(page, 'View more')).toBeHidden();
  const links = [
    button(page, 'Profile'),
    ...['KYC Action', 'Settings'].map((name) => page.getByRole('link', { name })),
  ];
  for (const link of links) {
    await link.click();
    await expect(link).toBeHidden();
    await press(page, 'Back');
    await atHome(page);
  }
});

for (const how of ['gets no answer', 'is refused'] as const) {
  /** Lets requests to this path fail, the first one or all. Gives how many have failed. */
  const fail = async (page: Page, path: string, times?: number) => {
    const failed = { count: 0 };
    const failOne = (route: Route) => {
      failed.count += 1;
      return FAILURES[how](route);
    };
    await page.route(`**/api/main/${path}`, failOne, { times });
    return failed;
  };
  const expectReport = (page: Page) =>
    expect(toast(page)).toHaveText(how === 'is refused' ? 'Not now.' : /network/);

  test(`the page can be used when its request for jewels or coin data ${how}`, async ({
    page,
    app,
  }) => {
    await fail(page, 'jewel-count');
    const coinData = await fail(page, 'coin-data');
    await openHome(page, app.origin, 'julia');
    await expectReport(page);
    await expect.poll(() => coinData.count).toBeGreaterThan(0);
    await press(page, 'View more');
    await expect(drawer(page)).toBeVisible();
  });

  test(`the next visit refreshes the class when a request for it ${how}`, async ({ page, app }) => {
    const index = await fail(page, 'class-index', 1);
    await fail(page, 'class', 1);
    await openHome(page, app.origin, 'kevin');
    await expect.poll(() => index.count).toBe(1);
    const visitAgain = async () => {
      await press(page, 'Back to the game', 'Open the main pages');
    };
    await visitAgain();
    await expectReport(page);
    const refreshed = page.waitForResponse('**/api/main/class');
    await visitAgain();
    expect((await refreshed).ok()).toBe(true);
  });
}
